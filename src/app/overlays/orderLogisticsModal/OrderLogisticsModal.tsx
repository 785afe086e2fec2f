import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SystemBar } from '@/components/screen/bars/SystemBar';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { IgnoreBackButton } from '@/components/ui/IgnoreBackButton';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { UrlUtil } from '@/config/UrlUtil';
import closeIcon from '@/img/closed-bold.png';
import type { accountIndexActions } from '@/store/accountIndex/actions';
import type { WuliuInfo } from '@/store/accountIndex/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { Colors } from '@/theme/colors';
import { NoticeUtil, type WuLiuModalParams } from '@/utils/NoticeUtil';

export interface OrderLogisticsModalHandle {
  open(params: WuLiuModalParams): void;
  close(): void;
}

interface Props {
  ref?: Ref<OrderLogisticsModalHandle>;
  /** Bound to the store. */
  accountIndexActions: Pick<
    typeof accountIndexActions,
    | 'getWuliuInfo_requestStart'
    | 'confirmOrderGoods_requestStart'
    | 'accountIndex_getAccountDataNum_requestStart'
  >;
}

interface Shown extends Partial<WuLiuModalParams> {
  tracking: WuliuInfo;
  isRequesting?: boolean;
  isConfirming?: boolean;
}

const nothing: Shown = { tracking: { ExpName: '', Status: [] } };

/** Tracks an order's delivery, and lets the buyer confirm its receipt. */
export default function OrderLogisticsModal({ ref, accountIndexActions: actions }: Props) {
  const window = useWindowDimensions();
  const box = useRef<ModalBoxHandle>(null);
  const [shown, setShown] = useState(nothing);
  // Ignore a response that arrives after the modal was closed or opened for another order.
  const showing = useRef(0);
  const changeOf = (own: number) => (change: Partial<Shown>) => {
    if (own === showing.current) setShown(before => ({ ...before, ...change }));
  };

  const open = (params: WuLiuModalParams) => {
    const own = ++showing.current;
    const change = changeOf(own);
    setShown({ ...nothing, ...params, isRequesting: true });
    box.current?.open();
    actions.getWuliuInfo_requestStart({
      no: params.order.No,
      type: params.order.Type,
      callBackSuccessFn: tracking => change({ isRequesting: false, tracking }),
      callBackFailFn(text = '') {
        change({ isRequesting: false });
        if (own === showing.current) NoticeUtil.showToast({ text });
      },
    });
  };
  const close = () => {
    showing.current++;
    setShown(nothing);
    box.current?.close();
  };
  useImperativeHandle(ref, () => ({ open, close }));

  const { order, currentNavigation, tracking, isRequesting, isConfirming } = shown;
  const confirm = () => {
    if (!order || isConfirming) return;
    const own = showing.current;
    const change = changeOf(own);
    change({ isConfirming: true });
    actions.confirmOrderGoods_requestStart({
      Id: order.OrderId,
      callBackSuccessFn() {
        NoticeUtil.showToast({ text: '确认收货成功' });
        actions.accountIndex_getAccountDataNum_requestStart();
        if (own === showing.current) close();
      },
      callBackFailFn(text = '') {
        change({ isConfirming: false });
        NoticeUtil.showToast({ text });
      },
    });
  };
  const openOrder = () => {
    if (!order || !currentNavigation) return;
    close();
    const url = `${UrlUtil.getAppBaseUrl()}/account/orderinfo/${order.OrderId}`;
    currentNavigation.navigate('WebViewPage', { url, title: '', showNavBar: true });
  };

  // Empty until the carrier has the parcel.
  const steps = tracking.Status ?? [];
  return (
    <ModalBox
      ref={box}
      duration={0}
      backdropPressToClose={false}
      backButtonClose={false}
      style={styles.place}
    >
      <IgnoreBackButton />
      <SystemBar content="light-content" />
      <View style={[styles.card, { width: window.width * 0.83 }]}>
        <View style={styles.header}>
          <Picture source={order?.FirstProductPictureUrl ?? ''} style={styles.picture} />
          <View style={styles.titles}>
            <Text style={styles.title}>待收货</Text>
            {!!tracking.ExpName && (
              <Text style={styles.carrier} numberOfLines={2}>{`物流公司 : ${tracking.ExpName}`}</Text>
            )}
          </View>
          {steps.length > 1 && (
            <Button guard="main" style={styles.confirm} hitSlop={8} onPress={confirm}>
              <Text style={[styles.confirmText, isConfirming && styles.hidden]}>确认收货</Text>
              {isConfirming && (
                <ActivityIndicator size="small" color={CommonStyle.white} style={StyleSheet.absoluteFill} />
              )}
            </Button>
          )}
        </View>

        <ScrollView style={{ height: window.height * 0.55 }} contentContainerStyle={styles.steps}>
          {isRequesting && (
            <ActivityIndicator size="small" color={Colors.PrimaryRed} style={styles.loading} />
          )}
          {steps.map(({ status, time }, index) => (
            <Step key={index} isCurrent={index === 0} isLast={index === steps.length - 1}>
              <Text style={styles.status}>{status}</Text>
              <Text style={styles.time} numberOfLines={1}>
                {time}
              </Text>
            </Step>
          ))}
          {steps.length === 0 && !isRequesting && (
            <View style={styles.empty}>
              <Step isCurrent isLast>
                <Text style={styles.status}>物流信息等待更新中,请稍后再次查询</Text>
              </Step>
            </View>
          )}
        </ScrollView>

        <Button guard="main" role="link" style={styles.footer} onPress={openOrder}>
          <Text style={styles.footerText}>查看订单详情</Text>
          <Iconfont name="icon-arrow-right" size={16} color={Colors.Black3} />
        </Button>
      </View>
      <Button activeOpacity={1} label="关闭" style={styles.close} hitSlop={8} onPress={close}>
        <Image source={closeIcon} style={styles.closeIcon} />
      </Button>
    </ModalBox>
  );
}

interface StepProps {
  isCurrent: boolean;
  isLast: boolean;
  children: React.ReactNode;
}

const Step = ({ isCurrent, isLast, children }: StepProps) => (
  <View style={styles.step}>
    <View style={styles.track}>
      <View style={[styles.dot, isCurrent && styles.currentDot]} />
      <View style={[styles.line, isLast && styles.noLine]} />
    </View>
    <View style={styles.stepText}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  place: { alignItems: 'center' },
  card: { borderRadius: 10, overflow: 'hidden', backgroundColor: Colors.White },
  header: { flexDirection: 'row', alignItems: 'center', padding: 15, backgroundColor: Colors.PrimaryRed },
  picture: { width: 50, height: 50, borderRadius: 8 },
  titles: { flex: 1, marginHorizontal: 10 },
  title: { fontSize: 16, color: Colors.White },
  carrier: { marginTop: 5, fontSize: 12, color: Colors.White },
  confirm: {
    paddingVertical: 5,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: Colors.White,
    borderRadius: 3,
    backgroundColor: Colors.PrimaryRed,
  },
  confirmText: { fontSize: 13, color: Colors.White },
  // Keeps the button's size while it is loading.
  hidden: { opacity: 0 },

  steps: { padding: 15 },
  loading: { marginTop: 10 },
  empty: { marginTop: 15 },
  step: { flexDirection: 'row' },
  track: { width: 12, alignItems: 'center' },
  dot: { width: 8, height: 8, marginTop: 4, borderRadius: 4, backgroundColor: CommonStyle.lineColor },
  currentDot: { width: 12, height: 12, borderRadius: 6, backgroundColor: Colors.PrimaryRed },
  line: { flex: 1, width: 1, backgroundColor: CommonStyle.lineColor },
  noLine: { backgroundColor: Colors.White },
  stepText: { flex: 1, marginLeft: 15, paddingRight: 15, paddingBottom: 25 },
  status: { fontSize: 13, lineHeight: 18, color: CommonStyle.black3 },
  time: { marginTop: 5, fontSize: 12, color: CommonStyle.black9 },

  footer: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderTopColor: Colors.GrayEF,
  },
  footerText: { fontSize: 14, color: Colors.Black3 },
  close: {
    width: 32,
    height: 32,
    marginTop: 15,
    borderWidth: 2,
    borderColor: Colors.White,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
  },
  closeIcon: { width: 12, height: 12 },
});
