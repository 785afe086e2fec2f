import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { SystemBar } from '@/components/screen/bars/SystemBar';
import { DialogButtons } from '@/components/ui/DialogButtons';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text } from '@/components/ui/Text';
import { ColorInfo } from '@/theme/hkColors';
import type { HKDeliveryCoupon } from '../../store/order/types';
import { textOr } from '../../utils/notices';

interface Props {
  /** The modal is open while this is set. */
  coupon?: HKDeliveryCoupon | null;
  onClose: () => void;
  onUse: () => void;
}

/** Presents the coupon that a collection has earned. */
export const CommonCouponModal = ({ coupon, onClose, onUse }: Props) => {
  const box = useRef<ModalBoxHandle>(null);
  useEffect(() => {
    if (coupon) box.current?.open();
  }, [coupon]);
  if (!coupon) return null;

  const { fullReduction, content } = coupon;
  const condition = `满${coupon.maxFullReduction ?? 0}港元可用`;
  const subContent = textOr(coupon.subContent, '');
  return (
    <ModalBox ref={box} duration={0} backdropPressToClose={false} style={styles.box} onClosed={onClose}>
      <SystemBar content="light-content" />
      <View style={styles.content}>
        {!!fullReduction && (
          <View style={styles.card}>
            <Text style={styles.onCard}>
              HK$ <Text style={[styles.onCard, styles.figure]}>{fullReduction}</Text>
            </Text>
            <Text style={styles.onCard}>{textOr(content, condition)}</Text>
            <View style={[styles.notch, { left: -8 }]} />
            <View style={[styles.notch, { right: -8 }]} />
          </View>
        )}
        <Text style={styles.title}>
          {textOr(coupon.title, `恭喜您获得一张${fullReduction ? `${fullReduction}港元` : ''}代金券`)}
        </Text>
        <Text style={styles.text}>{textOr(content, `(${condition})`)}</Text>
        {!!subContent && <Text style={styles.text}>{subContent}</Text>}
      </View>
      <DialogButtons
        cancelText="关闭"
        confirmText="去使用"
        onCancel={onClose}
        onConfirm={() => {
          onClose();
          onUse();
        }}
      />
    </ModalBox>
  );
};

const styles = StyleSheet.create({
  box: { width: '83%', borderRadius: 8, overflow: 'hidden', backgroundColor: ColorInfo.white },
  content: { alignItems: 'center', gap: 8, padding: 24 },
  card: {
    width: 200,
    height: 96,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 10,
    borderRadius: 6,
    backgroundColor: ColorInfo.bgred,
  },
  onCard: { fontSize: 14, color: ColorInfo.white },
  figure: { fontSize: 36 },
  notch: {
    position: 'absolute',
    top: 40,
    width: 16,
    height: 16,
    borderRadius: 8,
    backgroundColor: ColorInfo.white,
  },
  title: { fontSize: 16, fontWeight: 'bold', color: ColorInfo.black3, textAlign: 'center' },
  text: { fontSize: 13, color: ColorInfo.gray6, textAlign: 'center' },
});
