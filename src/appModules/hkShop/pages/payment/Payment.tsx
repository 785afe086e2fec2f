import { createRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { LoadingButton } from '@/components/ui/LoadingButton';
import { Text } from '@/components/ui/Text';
import { listener_EventEmitter as events } from '@/constants/hkEvents';
import { ColorInfo } from '@/theme/hkColors';
import { eventBus } from '@/utils/eventBus';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { confirmAbandoningPayment } from '@/webContainer/payConfirmation';
import {
  AndroidBackComponent,
  getHKImgsFile,
  HKPage,
  LoadingModal,
  ModelPriceView,
  SelectedIcon,
} from '../../hkKitBarrel';
import type { CheckoutPageProps } from '../checkout/checkoutParams';
import { type Cashier, orderPayService } from './orderPayService';
import { channelsFor, type PayChannel } from './payChannels';
import { exitsOnGivingUp, leaveCheckout } from './paymentExits';

const channelNames = { alipay: '支付宝', wechatpay: '微信支付', unionPay: '银联支付' };

interface State {
  currPaymentType: PayChannel;
  phase: Parameters<Cashier['setPhase']>[0];
}

/** The cashier. */
export default class Payment extends AndroidBackComponent<CheckoutPageProps<'Payment'>, State> {
  override state: State = { currPaymentType: 'alipay', phase: 'idle' };
  private readonly orderInfo = this.props.params.orderInfo ?? {};
  private readonly loadingModal = createRef<LoadingModal>();
  private isResultOpen = false;
  /** A partner's app may report a payment as cancelled or failed although it went through. */
  private mayBePaid = false;
  private readonly service = new orderPayService(this.orderInfo.encryptSeriaNumber ?? '', {
    currentChannel: () => this.state.currPaymentType,
    setPhase: this.whileMounted(phase => {
      this.setState({ phase });
      this.mayBePaid ||= phase === 'paying';
      if (phase === 'paying') this.loadingModal.current?.open('支付中');
      else this.loadingModal.current?.close();
    }),
    showResult: (result, channel) => this.showResult(result, channel),
  });

  override render() {
    const { encryptSeriaNumber, factPrice, orderType } = this.orderInfo;
    const isPaying = this.state.phase !== 'idle';
    return (
      <HKPage
        title="收银台"
        loginNavigation={this.props.screenProps.hkNavigation}
        status={encryptSeriaNumber ? 'ready' : 'failed'}
        onBack={() => this.onBack()}
        footer={
          <LoadingButton
            text="去付款"
            guard="hk"
            style={styles.pay}
            isLoading={isPaying}
            disabled={isPaying}
            onPress={() => this.service.onPay()}
          />
        }
        overlay={<LoadingModal ref={this.loadingModal} />}
      >
        <View style={styles.block}>
          <ModelPriceView
            data={{ price: factPrice }}
            title="订单金额"
            titleStyle={[styles.title, styles.caption]}
            firstStyle={styles.amount}
          />
        </View>
        <View style={styles.block}>
          <Text style={styles.title}>支付方式</Text>
          <View style={styles.tiles}>{channelsFor(orderType).map(this.renderChannel)}</View>
        </View>
      </HKPage>
    );
  }

  private renderChannel = (channel: PayChannel) => {
    const isCurrent = channel === this.state.currPaymentType;
    return (
      <Button
        key={channel}
        role="radio"
        aria-checked={isCurrent}
        label={channelNames[channel]}
        style={[styles.tile, isCurrent && styles.currentTile]}
        onPress={() => this.setState({ currPaymentType: channel })}
      >
        <Image source={getHKImgsFile(channel)} resizeMode="contain" style={styles.mark} />
        {isCurrent && <SelectedIcon size={20} iconSize={10} />}
      </Button>
    );
  };

  override doSomeThingBeforeDidMount() {
    this.onFocus(() => {
      this.isResultOpen = false;
    });
  }

  override doSomeThingBeforeWillUnmount() {
    this.service.end();
    if (this.mayBePaid) eventBus.emit(events.ReloadOrderListAndInfo);
  }

  override onBack() {
    const {
      params: { payPathStartPage },
      screenProps,
    } = this.props;
    const { orderId } = this.orderInfo;
    if (this.state.phase === 'confirming') return;
    const giveUp = () => {
      this.service.end();
      leaveCheckout(screenProps, payPathStartPage && exitsOnGivingUp[payPathStartPage], orderId);
    };
    if (!orderId) return giveUp();
    confirmAbandoningPayment(giveUp);
  }

  private showResult(initialPaymentResult: 'success' | 'dealing', channel?: PayChannel) {
    const { navigation, params } = this.props;
    const { orderInfo } = this;
    if (!this.mounted) return eventBus.emit(events.ReloadOrderListAndInfo);
    if (this.isResultOpen) return eventBus.emit('hkLatePaySuccess', orderInfo.encryptSeriaNumber);
    this.isResultOpen = true;
    this.mayBePaid = false;
    // The dialog that confirms abandoning the payment may be open.
    NoticeUtil.hideDialog();
    const replacesCashier = channel === 'unionPay' && initialPaymentResult === 'success';
    navigation[replacesCashier ? 'replace' : 'navigate']('PaymentResult', {
      orderInfo: channel && orderInfo,
      orderIds: orderInfo.orderId,
      payPathStartPage: params.payPathStartPage,
      initialPaymentResult,
    });
  }
}

const styles = StyleSheet.create({
  block: { marginTop: 10, padding: 15, backgroundColor: ColorInfo.white },
  title: { fontSize: 15, color: ColorInfo.black3 },
  caption: { flexGrow: 1 },
  amount: { fontSize: 20, color: ColorInfo.bgred },
  tiles: { flexDirection: 'row', gap: 10, marginTop: 15 },
  tile: {
    width: '31%',
    height: 56,
    padding: 8,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 3,
    borderColor: ColorInfo.grayE0,
  },
  currentTile: { borderColor: ColorInfo.bgred },
  mark: { width: '100%', height: '100%' },
  pay: { width: '100%', height: 50, aspectRatio: undefined, borderRadius: 0 },
});
