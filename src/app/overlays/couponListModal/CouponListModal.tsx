import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { SystemBar } from '@/components/screen/bars/SystemBar';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import { isBrowser } from '@/platform/os';
import type {
  AdvertImageAd,
  CouponGuideModal,
  PopupAdvert,
  PopupCouponItem,
  RecommendProductAd,
} from '@/store/popup/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { AdvertPicture } from './AdvertPicture';
import { CouponList } from './CouponList';
import { CouponModalTypes } from './CouponModalTypes';
import { BirthdayGuide, PlusFeeGuide } from './guides';
import { RecommendedProduct } from './RecommendedProduct';

/**
 * Called for a press on a coupon, an advert or a product; a guide's button has no item. The overlay stays open:
 * the callback decides.
 */
export type OnUse = (
  item: PopupCouponItem | AdvertImageAd | RecommendProductAd | undefined,
  kind: string,
  modalUrl: string | undefined,
  model: PopupAdvert | CouponGuideModal | undefined,
) => void;

export interface CouponListModalHandle {
  /** Shows coupons under the previous content's header; an empty list does nothing. */
  open(coupons: PopupCouponItem[] | undefined, onUse?: OnUse, onClosed?: () => void): void;
  /** `onManualClose` is called only for the close button. */
  openWithCouponModel(
    model: PopupAdvert | CouponGuideModal,
    onUse?: OnUse,
    onClosed?: () => void,
    onManualClose?: (kind: string) => void,
  ): void;
  close(): void;
}

interface Callbacks {
  onUse?: OnUse;
  onClosed?: () => void;
  onManualClose?: (kind: string) => void;
}

interface Content {
  kind: string;
  coupons: PopupCouponItem[];
  model?: PopupAdvert | CouponGuideModal;
}

/** Coupons, adverts and guides above a dimmed page, one at a time. */
export default function CouponListModal({ ref }: { ref?: Ref<CouponListModalHandle> }) {
  const box = useRef<ModalBoxHandle>(null);
  const [content, setContent] = useState<Content>({ kind: CouponModalTypes.Common, coupons: [] });
  const [opacity] = useState(() => new Animated.Value(0));
  const isOpen = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const listeners = useRef<Callbacks>({});

  const fade = (toValue: number, duration: number, done?: () => void) =>
    Animated.timing(opacity, { toValue, duration, useNativeDriver: !isBrowser }).start(
      ({ finished }) => finished && done?.(),
    );

  const show = (next: Partial<Content>, given: Callbacks) => {
    const before = listeners.current;
    listeners.current = {
      onUse: given.onUse ?? before.onUse,
      onClosed: given.onClosed ?? before.onClosed,
      onManualClose: given.onManualClose ?? before.onManualClose,
    };
    setContent(({ kind }) => ({ kind, coupons: [], ...next }));
    if (isOpen.current) return;
    isOpen.current = true;
    opacity.setValue(0);
    box.current?.open();
    timer.current = setTimeout(() => fade(1, 100), 150);
  };
  const close = () => {
    if (!isOpen.current) return;
    isOpen.current = false;
    clearTimeout(timer.current);
    fade(0, 50, () => box.current?.close());
  };
  const onClosed = () => {
    isOpen.current = false;
    clearTimeout(timer.current);
    const { onClosed, onManualClose } = listeners.current;
    listeners.current = { onManualClose };
    onClosed?.();
  };

  useImperativeHandle(ref, () => ({
    open(coupons, onUse, onClosed) {
      if (coupons?.length) show({ coupons }, { onUse, onClosed });
    },
    openWithCouponModel(model, onUse, onClosed, onManualClose) {
      const next = contentOf(model);
      if (next) show(next, { onUse, onClosed, onManualClose });
    },
    close,
  }));
  useEffect(() => () => clearTimeout(timer.current), []);

  const { kind, coupons, model } = content;
  const modalUrl = model && 'modalUrl' in model ? model.modalUrl : undefined;
  const use = (item?: Parameters<OnUse>[0]) => listeners.current.onUse?.(item, kind, modalUrl, model);
  const renderContent = () => {
    if (model?.AdType === 2)
      return (
        <AdvertPicture
          key={model.Data.ImageUrl}
          advert={model.Data}
          onUse={() => use(model.Data)}
          onExpired={close}
        />
      );
    if (model?.AdType === 1) return <RecommendedProduct product={model.Data} onUse={() => use(model.Data)} />;
    if (kind === CouponModalTypes.UnBirthdayGuide)
      return <BirthdayGuide coupons={coupons} onUse={() => use()} />;
    if (kind === CouponModalTypes.UnPlusFeeGuide)
      return <PlusFeeGuide coupons={coupons} onUse={() => use()} />;
    return <CouponList kind={kind} coupons={coupons} onUse={use} />;
  };

  return (
    <ModalBox ref={box} duration={0} backdropPressToClose={false} style={styles.place} onClosed={onClosed}>
      <SystemBar content="light-content" />
      <Animated.View style={[styles.content, { opacity }]}>
        <Button
          activeOpacity={1}
          label="关闭"
          style={styles.close}
          hitSlop={8}
          onPress={() => {
            listeners.current.onManualClose?.(kind);
            close();
          }}
        >
          <Iconfont name="icon-fail" size={35} color={CommonStyle.white} />
        </Button>
        {renderContent()}
        <View style={styles.below} />
      </Animated.View>
    </ModalBox>
  );
}

/** Undefined for a model without content. */
const contentOf = (model: PopupAdvert | CouponGuideModal): Content | undefined => {
  if (model.AdType && !model.Data) return undefined;
  if (model.AdType === 1) return { kind: CouponModalTypes.PersonalRecommendProduct, coupons: [], model };
  if (model.AdType === 2) return { kind: CouponModalTypes.AdvertImg, coupons: [], model };
  const { CouponList: coupons, modalType } = model;
  return coupons?.length ? { kind: modalType || CouponModalTypes.Register, coupons, model } : undefined;
};

const styles = StyleSheet.create({
  place: { maxHeight: '96%' },
  content: { flexShrink: 1 },
  close: { alignSelf: 'flex-end', marginBottom: 5 },
  below: { height: 40 },
});
