import { ActivityIndicator, ScrollView, StyleSheet } from 'react-native';
import { type ConnectedProps, connect } from 'react-redux';
import { hkServiceHotline } from '@/config/settings';
import { UrlUtil } from '@/config/UrlUtil';
import { listener_EventEmitter as events } from '@/constants/hkEvents';
import { appState } from '@/platform/appState';
import { ColorInfo } from '@/theme/hkColors';
import { eventBus } from '@/utils/eventBus';
import { AndroidBackComponent, HKPage, OrderState, type PaymentResultState } from '../../hkKitBarrel';
import { filled, objectOf } from '../../store/kit/replies';
import {
  getJFShopRecommendProductListForHKPaySuccessStartCreater,
  getOrderStateStartCreater,
  getPaySuccessInfoStartCreater,
} from '../../store/order/actions';
import type {
  HKDeliveryCoupon,
  HKDepositPayState,
  HKPaySuccessInfo,
  JFShopAdvertise,
} from '../../store/order/types';
import { showToast } from '../../utils/notices';
import type { CheckoutPageProps } from '../checkout/checkoutParams';
import { CommonCouponModal } from '../order/CommonCouponModal';
import { exitsToOrder, firstOrderId, leaveCheckout } from './paymentExits';
import { PaidDetails, PointsRow, Recommendations, ResultBand, ResultButtons } from './resultParts';

const POLL_INTERVAL_MS = 1000;
const POLLS = 8;
const titles = { success: '付款成功', dealing: '订单支付查询中', fail: '付款失败' };

const connector = connect(null, {
  getOrderStateStart: getOrderStateStartCreater,
  getPaySuccessInfoStart: getPaySuccessInfoStartCreater,
  getRecommendationsStart: getJFShopRecommendProductListForHKPaySuccessStartCreater,
});

type Props = CheckoutPageProps<'PaymentResult'> & ConnectedProps<typeof connector>;

interface State {
  paymentResult: keyof typeof PaymentResultState;
  /** One more than the polls that are left. */
  time: number;
  isRequesting: boolean;
  paySuccessOrderInfo?: HKPaySuccessInfo;
  jfShopAdvertiseLists?: JFShopAdvertise[];
  coupon?: HKDeliveryCoupon | null;
}

class PaymentResult extends AndroidBackComponent<Props, State> {
  override state: State = {
    paymentResult: this.props.params.initialPaymentResult ?? 'success',
    time: POLLS + 1,
    isRequesting: false,
  };
  private readonly orderId = firstOrderId(this.props.params.orderIds);
  private readonly isFee = !!this.props.params.orderInfo?.isDepositOrderPay;
  private hasReloadedOrders = false;

  override render() {
    const { paymentResult, time, coupon } = this.state;
    return (
      <HKPage
        title={titles[paymentResult]}
        onBack={() => this.onBack()}
        overlay={
          <CommonCouponModal
            coupon={coupon}
            onClose={() => this.setState({ coupon: null })}
            onUse={() => this.props.screenProps.hkNavigation.replace('CouponPage')}
          />
        }
      >
        <ScrollView>
          {paymentResult === 'success' && this.renderSuccess()}
          {paymentResult === 'dealing' && (
            <>
              <ResultBand
                icon="icon-ok-line"
                title="订单支付查询中..."
                text="请稍后，我们正在查询该订单是否支付成功。"
              />
              <ResultButtons buttons={[[`订单处理中 ${time}`]]} />
            </>
          )}
          {paymentResult === 'fail' && (
            <>
              <ResultBand
                icon="icon-fail"
                title="付款失败!"
                text={`未检测到订单支付成功，如确实已支付，请联系客服（${hkServiceHotline}）或稍后查看订单！`}
              />
              <ResultButtons
                buttons={[
                  ['查看订单', this.toOrderDetail],
                  ['重新支付', () => this.onBack()],
                ]}
              />
            </>
          )}
        </ScrollView>
      </HKPage>
    );
  }

  private renderSuccess() {
    const { paySuccessOrderInfo: info, isRequesting, jfShopAdvertiseLists } = this.state;
    const { orderIds } = this.props.params;
    const isOneOrder = !Array.isArray(orderIds) || orderIds.length === 1;
    const points = info?.loginSubject?.account?.point ?? 0;
    const toJFShop = () => this.openWebPage(UrlUtil.getJFShopAppBaseUrl());
    return (
      <>
        <ResultBand icon="icon-ok-line" title="支付成功!" text="我们将尽快为您发货，欢迎您继续购物。" />
        {info?.payOrders && isOneOrder ? (
          <PaidDetails info={info} />
        ) : (
          isRequesting && <ActivityIndicator style={styles.spinner} color={ColorInfo.bgred} />
        )}
        {points > 0 && !info?.hideJFTipRow && <PointsRow points={points} onOpenMall={toJFShop} />}
        <ResultButtons
          buttons={[
            ['继续购物', () => this.onBack()],
            ['查看订单', this.toOrderDetail],
          ]}
        />
        {jfShopAdvertiseLists && (
          <Recommendations
            goods={jfShopAdvertiseLists}
            points={points}
            onOpenMall={toJFShop}
            onOpen={this.openWebPage}
          />
        )}
      </>
    );
  }

  override doSomeThingBeforeDidMount() {
    this.listen('hkLatePaySuccess', serialNumber => {
      const { paymentResult } = this.state;
      if (serialNumber !== this.props.params.orderInfo?.encryptSeriaNumber || paymentResult === 'success')
        return;
      this.showSuccess();
      if (paymentResult === 'fail') this.setState(null, this.checkOrderState);
    });
    if (this.state.paymentResult === 'success') this.showSuccess();
    // The server sends a fee's coupon only when it is asked, and the customer may leave this page at once.
    if (this.isFee) this.checkOrderState();
    else this.schedulePoll();
  }

  override doSomeThingBeforeWillUnmount() {
    // The payment may have arrived after the last poll.
    if (!this.hasReloadedOrders) this.reloadOrders();
  }

  override onBack() {
    const { paymentResult } = this.state;
    if (paymentResult === 'dealing') showToast('请等待订单查询处理结束再返回');
    else if (paymentResult === 'success') this.props.screenProps.homeNavigation.replace('HKContain');
    else super.onBack();
  }

  private schedulePoll = () => this.after(POLL_INTERVAL_MS, this.checkOrderState);

  /** A fee's success is polled for too: the server then sends the coupon that it earned. */
  private isPolling() {
    const { paymentResult } = this.state;
    return (
      paymentResult === 'dealing' || (this.isFee && paymentResult === 'success' && !this.hasReloadedOrders)
    );
  }

  private checkOrderState = (): unknown => {
    if (!this.isPolling()) return;
    // The number of polls is limited, so don't poll while the customer is away and perhaps still paying.
    if (!this.props.navigation.isFocused() || appState.current() === 'background') return this.schedulePoll();
    const time = this.state.time - 1;
    if (time === 0 || !(this.isFee || this.orderId))
      // What the partner has reported as paid never turns into a failure.
      return this.state.paymentResult === 'dealing' && this.setState({ paymentResult: 'fail' });
    this.props.getOrderStateStart({
      ...(this.isFee
        ? {
            isDepositOrderPay: true,
            encryptSeriaNumber: this.props.params.orderInfo?.encryptSeriaNumber ?? '',
          }
        : { orderId: this.orderId }),
      callBack: this.whileMounted(reply => {
        if (!this.isPolling()) return;
        const state = objectOf(reply);
        if (state === OrderState.Paid) return this.showSuccess();
        if (typeof state === 'object' && state.paySuccess) return this.showPaidFee(state);
        this.setState({ time });
        this.schedulePoll();
      }),
    });
  };

  private showPaidFee({ isSendDeliveryCoupon, coupon }: HKDepositPayState) {
    this.reloadOrders();
    this.setState({ paymentResult: 'success', coupon: isSendDeliveryCoupon ? coupon : null });
  }

  private reloadOrders() {
    this.hasReloadedOrders = true;
    eventBus.emit(events.ReloadOrderListAndInfo);
  }

  private showSuccess() {
    const { orderId } = this;
    this.setState({ paymentResult: 'success', time: POLLS + 1, isRequesting: !!orderId });
    if (this.isFee) return;
    // The lists must not go on showing the order as unpaid, even when its details can't be read.
    const finish = (paySuccessOrderInfo?: HKPaySuccessInfo) => {
      this.reloadOrders();
      this.setState({ paySuccessOrderInfo, isRequesting: false });
    };
    if (!orderId) return finish();
    this.props.getPaySuccessInfoStart({ orderId, successCallBack: finish, failCallBack: () => finish() });
    this.props.getRecommendationsStart({
      successCallBack: positions =>
        this.setState({ jfShopAdvertiseLists: filled(positions[0]?.advertiseLists) }),
    });
  }

  private toOrderDetail = () => {
    const { payPathStartPage, orderIds } = this.props.params;
    leaveCheckout(this.props.screenProps, payPathStartPage && exitsToOrder[payPathStartPage], orderIds);
  };

  private openWebPage = (url: string) =>
    this.props.screenProps.homeNavigation.navigate('WebViewPage', { url, showNavBar: false });
}

export default connector(PaymentResult);

const styles = StyleSheet.create({ spinner: { paddingTop: 20, backgroundColor: ColorInfo.white } });
