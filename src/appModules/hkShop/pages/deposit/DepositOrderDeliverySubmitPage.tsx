import { createRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { type ConnectedProps, connect } from 'react-redux';
import { goBackOrLeave } from '@/components/screen/goBackOrLeave';
import { Button } from '@/components/ui/Button';
import { keepFocus } from '@/components/ui/keepFocus';
import { LoadingButton } from '@/components/ui/LoadingButton';
import { Text } from '@/components/ui/Text';
import { DeviceEvents } from '@/constants/events';
import { listener_EventEmitter as events } from '@/constants/hkEvents';
import { requstCode } from '@/constants/hkReplies';
import { keyboard } from '@/platform/keyboard';
import type { HKApiResponse } from '@/store/api/records';
import { type Outcome, submitOnce } from '@/store/kit/submitOnce';
import { ColorInfo } from '@/theme/hkColors';
import { eventBus } from '@/utils/eventBus';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { TotalBar } from '../../components/order/TotalBar';
import { AndroidBackComponent, HKPage, LoadingModal } from '../../hkKitBarrel';
import type { HKPageProps } from '../../hkParams';
import {
  checkDeliveryProductActionStartCreate,
  deliverySubmitActionStartCreate,
  getCanSelfGetTimeActionStartCreate,
} from '../../store/deposit/actions';
import type { DeliveryCheckResult, SelfGetDay } from '../../store/deposit/types';
import { filled, isSuccess, mayHaveHappened } from '../../store/kit/replies';
import { orderInfoDataActionStartCreate } from '../../store/order/actions';
import type { HKDepositPayState, HKOrder } from '../../store/order/types';
import { getDeliveryRulesActionStartCreate } from '../../store/product/actions';
import { hkCustomer } from '../../utils/hkLogin';
import { RETRY_LATER, showAlert, showToast, textOr } from '../../utils/notices';
import { DeliverySection } from '../delivery/DeliverySection';
import {
  allowedType,
  type Delivery,
  type DeliveryType,
  deliveryOf,
  deliveryProblem,
  offersDoorDelivery,
  selectDeliveryData,
} from '../delivery/deliveryRules';
import { Agreement, Arrow, formStyles, StorageAgreementLink } from '../delivery/formParts';
import {
  chosenProducts,
  collectionParams,
  confirmationParams,
  confirmationText,
  type FeeChoice,
  feeChoices,
  newBillOf,
  type StoredWine,
  storedWinesOf,
} from './collection';
import { DeliverySubmitDialogModal, SelectSelfGetTimeDialogModal } from './depositDialogs';
import { WineSelection } from './WineSelection';

const connector = connect(selectDeliveryData, {
  getDeliveryRulesActionStart: getDeliveryRulesActionStartCreate,
  checkDeliveryProductStart: checkDeliveryProductActionStartCreate,
  deliverySubmitActionStart: deliverySubmitActionStartCreate,
  getCanSelfGetTimeActionStart: getCanSelfGetTimeActionStartCreate,
  orderInfoDataActionStart: orderInfoDataActionStartCreate,
});

type Props = HKPageProps<'DepositOrderDeliverySubmitPage'> & ConnectedProps<typeof connector>;

interface State {
  entered: Partial<Delivery> & Pick<Delivery, 'deliveryType'>;
  confirmRules: boolean;
  wines: StoredWine[];
  /** The last result, and whether it belongs to the wines as they are chosen now. */
  checked: DeliveryCheckResult;
  checkState: 'current' | 'running' | 'failed';
  canSelfGetTimeList: SelfGetDay[];
  selfGetTimeStr?: string;
  dialog?: 'time' | 'fee';
  onDeliverySubmiting: boolean;
  operateSuccess: boolean;
}

type Params = Parameters<Props['deliverySubmitActionStart']>[0];

interface Submitted {
  params: Params;
  reply: HKApiResponse<HKDepositPayState>;
}

/** They outlive the page, which the customer may leave and open again after a lost response. */
const submitCollection = submitOnce<Submitted>('“寄存管理”中的“提货记录”', hkCustomer);
const submitConfirmation = submitOnce<Submitted>('“香港会员”的“待确认”', hkCustomer);

/** Takes wine out of storage, or chooses the delivery of orders that wait for it. */
class DepositOrderDeliverySubmitPage extends AndroidBackComponent<Props, State> {
  private readonly model = this.props.params.model ?? {};
  private readonly isConfirmation = !!this.model.toConfirm;
  /** What a submission changes. */
  private readonly record = {
    orderId: (this.isConfirmation ? this.model.orderId : this.model.depositId) ?? '',
    isStorageOrder: !this.isConfirmation,
  };
  private readonly loadingModal = createRef<LoadingModal>();
  private checkId = 0;

  override state: State = {
    entered: { deliveryType: this.isConfirmation ? 'st' : 'zt' },
    confirmRules: false,
    wines: storedWinesOf(this.model),
    checked: {},
    checkState: 'current',
    canSelfGetTimeList: [],
    onDeliverySubmiting: false,
    operateSuccess: false,
  };

  override render() {
    const { wines, onDeliverySubmiting } = this.state;
    return (
      <HKPage
        title={this.isConfirmation ? '确认订单' : '提货'}
        loginNavigation={this.props.navigation}
        status={this.isConfirmation || this.model.depositId ? 'ready' : 'failed'}
        avoidKeyboard
        footer={!this.isConfirmation && this.renderFooter()}
        overlay={this.renderDialogs()}
      >
        <ScrollView keyboardShouldPersistTaps="handled">
          <View pointerEvents={onDeliverySubmiting ? 'box-only' : 'auto'}>
            {this.renderDelivery()}
            {this.isConfirmation ? (
              this.renderConfirmButton()
            ) : (
              <WineSelection wines={wines} onChange={this.changeWines} />
            )}
          </View>
        </ScrollView>
      </HKPage>
    );
  }

  private renderDelivery() {
    const { navigation, screenProps, rules } = this.props;
    const { confirmRules, selfGetTimeStr, checked, canSelfGetTimeList } = this.state;
    const delivery = this.delivery();
    const types: DeliveryType[] = this.isConfirmation ? ['st', 'sm', 'zt', 'sf'] : ['zt', 'sf'];
    if (offersDoorDelivery(rules, checked.finalPrice)) types.push('sm');
    return (
      <DeliverySection
        types={types}
        delivery={delivery}
        collectorTitle="提货人"
        hkNavigation={navigation}
        onChange={change => this.setState(({ entered }) => ({ entered: { ...entered, ...change } }))}
        onOpenNotes={() => navigation.navigate('DeliveryNotesPage')}
        onReloadRules={this.getDeliveryRules}
      >
        {delivery.deliveryType === 'zt' && (
          <>
            <Button
              style={formStyles.row}
              onPress={() =>
                canSelfGetTimeList.length ? this.setState({ dialog: 'time' }) : this.getCanSelfGetTime()
              }
            >
              <Text style={formStyles.text}>自提时间：</Text>
              <Text style={[formStyles.text, formStyles.fill, !selfGetTimeStr && styles.placeholder]}>
                {selfGetTimeStr ?? '请点击选择自提时间'}
              </Text>
              <Arrow />
            </Button>
            <Text style={formStyles.hint}>提示：提货时间为工作日 09:00-12:00，14:00-18:00</Text>
          </>
        )}
        {delivery.deliveryType === 'st' && (
          <Agreement isChecked={confirmRules} onPress={() => this.setState({ confirmRules: !confirmRules })}>
            <Text style={formStyles.small}>我已阅读并同意</Text>
            <StorageAgreementLink homeNavigation={screenProps.homeNavigation} />
          </Agreement>
        )}
      </DeliverySection>
    );
  }

  private renderConfirmButton() {
    const { onDeliverySubmiting, operateSuccess } = this.state;
    const idleText = operateSuccess ? '已确认成功' : '确定';
    return (
      <LoadingButton
        text={onDeliverySubmiting ? '提交中...' : idleText}
        guard="hk"
        disabled={onDeliverySubmiting || operateSuccess}
        style={styles.confirm}
        onPress={this.onConfirmOrderSubmit}
      />
    );
  }

  private renderFooter() {
    const { wines, onDeliverySubmiting, operateSuccess, checkState } = this.state;
    const bottles = wines.reduce(
      (sum, wine) => sum + ((wine.isChecked && wine.selectedDeliveryQuantity) || 0),
      0,
    );
    return (
      // Otherwise a press would first correct an empty quantity and then submit it.
      <View {...keepFocus}>
        <TotalBar
          text={onDeliverySubmiting ? '提交中...' : '确定提货'}
          disabled={onDeliverySubmiting || operateSuccess || checkState === 'running'}
          onPress={this.onDeliverySubmit}
        >
          <Text style={[formStyles.text, styles.count]}>已选{bottles}瓶</Text>
        </TotalBar>
      </View>
    );
  }

  private renderDialogs() {
    const { dialog, checked, canSelfGetTimeList } = this.state;
    const close = () => this.setState({ dialog: undefined });
    return (
      <>
        <SelectSelfGetTimeDialogModal
          visible={dialog === 'time'}
          canSelfGetTimeList={canSelfGetTimeList}
          onConfirm={selfGetTimeStr => this.setState({ selfGetTimeStr, dialog: undefined })}
          onCancel={close}
        />
        <DeliverySubmitDialogModal
          fee={dialog === 'fee' ? checked : undefined}
          onConfirm={this.collect}
          onCancel={close}
        />
        <LoadingModal ref={this.loadingModal} />
      </>
    );
  }

  override doSomeThingBeforeDidMount() {
    this.getDeliveryRules();
    this.listen(DeviceEvents.serverDataDiscarded, () => this.props.getDeliveryRulesActionStart({}));
    this.getCanSelfGetTime();
  }

  // After a success only the dialog's button goes back, since it also closes the outdated pages below.
  override onBack() {
    if (!this.state.operateSuccess) super.onBack();
  }

  private delivery = () => deliveryOf(this.state.entered, this.props);

  private getDeliveryRules = () =>
    this.props.getDeliveryRulesActionStart({
      callBack: this.whileMounted(reply => {
        if (!isSuccess(reply)) showToast(textOr(reply.message, RETRY_LATER));
        const { popTip, tipTitle, tips } = reply.object ?? {};
        if (popTip && tips)
          NoticeUtil.showDialog({
            tipTitle: tipTitle || '温馨提示',
            title: tips,
            confirmButtonText: '知道了',
            cancelButtonVisible: false,
          });
      }),
    });

  private getCanSelfGetTime() {
    this.props.getCanSelfGetTimeActionStart({
      successCallBack: reply => this.setState({ canSelfGetTimeList: filled(reply.object) ?? [] }),
    });
  }

  private changeWines = (change: Partial<StoredWine>, at?: number) => {
    const before = JSON.stringify(chosenProducts(this.state.wines));
    const wines = this.state.wines.map((wine, index) =>
      at === undefined || at === index ? { ...wine, ...change } : wine,
    );
    // Leaving a field changes nothing, and a check then would swallow the tap on the button that caused it.
    this.setState(
      { wines },
      () => JSON.stringify(chosenProducts(wines)) !== before && this.checkDeliveryProduct(),
    );
  };

  private checkDeliveryProduct(onChecked?: () => void) {
    const id = ++this.checkId;
    const { orderId, finalFreeTime } = this.model;
    this.setState({ checkState: 'running' });
    this.props.checkDeliveryProductStart({
      orderId,
      finalFreeTime,
      deliveryProducts: chosenProducts(this.state.wines),
      successCallBack: this.whileMounted(checked => {
        if (id !== this.checkId) return;
        const { entered } = this.state;
        const deliveryType = allowedType(
          entered.deliveryType,
          offersDoorDelivery(this.props.rules, checked.finalPrice),
        );
        // A changed delivery method must be shown before it is submitted.
        this.setState(
          { checked, checkState: 'current', entered: { ...entered, deliveryType } },
          deliveryType === entered.deliveryType ? onChecked : undefined,
        );
      }),
      errorCallBack: this.whileMounted(({ errorMsg }) => {
        if (id !== this.checkId) return;
        this.setState({ checkState: 'failed' });
        showToast(errorMsg);
      }),
    });
  }

  private onDeliverySubmit = (): void => {
    const { selfGetTimeStr, checkState, checked, wines } = this.state;
    const emptied = wines.findIndex(wine => wine.isChecked && wine.selectedDeliveryQuantity === '');
    keyboard.dismiss();
    const delivery = this.delivery();
    const problem = deliveryProblem(delivery, '请输入收货人');
    if (problem) showToast(problem);
    else if (delivery.deliveryType === 'zt' && !selfGetTimeStr) showToast('请选择自提时间');
    else if (emptied >= 0) {
      this.changeWines({ selectedDeliveryQuantity: 1 }, emptied);
      showToast('提货数量已改为1瓶，请核对后再提交');
    } else if (checkState !== 'current') this.checkDeliveryProduct(this.onDeliverySubmit);
    else if (checked.isCharge && feeChoices(checked).length) this.setState({ dialog: 'fee' });
    else this.collect('Free');
  };

  private collect = (deliverySubmitType: FeeChoice | 'Free') => {
    const { checked, wines, selfGetTimeStr } = this.state;
    this.submit({
      ...collectionParams(this.delivery(), selfGetTimeStr),
      deliverySubmitType,
      depositId: this.model.depositId,
      deliveryProductVos: chosenProducts(wines),
      depositFee: deliverySubmitType === 'Price' ? checked.deliveryPrice : 0,
      depositPoint: deliverySubmitType === 'Point' ? checked.deliveryPoint : 0,
    });
  };

  private onCollected({ params: { deliverySubmitType, depositFee }, reply: { object, message } }: Submitted) {
    if (deliverySubmitType !== 'Free') eventBus.emit(events.ReloadUserShoppingAccounts);
    eventBus.emit(events.ReloadOrderListAndInfo, {
      coupon: (object?.isSendDeliveryCoupon && object.coupon) || undefined,
    });
    eventBus.emit(events.changeUserInfoSuccess);
    const isFeeDue = deliverySubmitType === 'Price';
    if (!this.mounted)
      return showAlert(`提货已提交，请到该寄存单的“提货记录”中查看${isFeeDue ? '和付款' : ''}。`);
    if (!isFeeDue) return void goBackOrLeave(this.props);
    this.props.navigation.replace('PaymentNavigator', {
      initialRouteName: 'Payment',
      initialRouteParams: {
        orderInfo: { isDepositOrderPay: true, factPrice: depositFee, encryptSeriaNumber: message },
      },
    });
  }

  private onConfirmOrderSubmit = () => {
    keyboard.dismiss();
    const delivery = this.delivery();
    const isStorage = delivery.deliveryType === 'st';
    const problem = deliveryProblem(delivery, isStorage ? '请输入寄存人' : '请输入提货人');
    if (problem) return showToast(problem);
    if (isStorage && !this.state.confirmRules) return showToast('请先勾选同意售后保管服务协议');
    const params = { ...confirmationParams(delivery), orderNo: this.model.seriaNumber };
    this.submit({ ...params, deliverySubmitType: 'ConfirmOrder' });
  };

  private onConfirmed({ params }: Submitted) {
    eventBus.emit(events.ReloadUserShoppingAccounts);
    eventBus.emit(events.changeUserInfoSuccess);
    NoticeUtil.showDialog({
      tipTitle: '订单确认成功',
      title: confirmationText(params.deliveryType),
      titleCenter: true,
      cancelButtonVisible: false,
      backdropPressToClose: false,
      backButtonClose: false,
      onClosed: () => {
        const oldPageGoBack = this.mounted;
        goBackOrLeave(this.props);
        eventBus.emit(events.ReloadOrderListAndInfo, { oldPageGoBack });
      },
    });
  }

  private async submit(params: Params) {
    if (this.state.onDeliverySubmiting) return;
    this.setState({ onDeliverySubmiting: true, dialog: undefined });
    this.loadingModal.current?.open('提交中...');
    const submitDelivery = this.isConfirmation ? submitConfirmation : submitCollection;
    const { result, error, isUnknown } = await submitDelivery({
      send: () => this.send(params),
      read: this.readRecord,
      find: (before, now) => this.find(params, before, now),
      text: this.isConfirmation
        ? '上次提交的订单确认已经成功'
        : `上次提交的提货已经成功，共${(params.deliveryProductVos ?? []).reduce((sum, { num }) => sum + num, 0)}瓶`,
    });
    this.setState({ onDeliverySubmiting: false, operateSuccess: !!result });
    this.loadingModal.current?.close();
    // The customer may have left the page, and must read what has happened all the same.
    if (result && this.isConfirmation) this.onConfirmed(result);
    else if (result) this.onCollected(result);
    // The page below may show an outdated record.
    else if (!error) eventBus.emit(events.ReloadOrderListAndInfo);
    else if (this.mounted) {
      showToast(error);
      // The storage fee may have changed.
      if (!this.isConfirmation && !isUnknown) this.checkDeliveryProduct();
    }
  }

  private send = (params: Params) =>
    new Promise<Outcome<Submitted>>(resolve =>
      this.props.deliverySubmitActionStart({
        ...params,
        successCallBack: reply => resolve({ result: { params, reply } }),
        errorCallBack: failure =>
          resolve({
            error: textOr(failure.errorMsg, this.isConfirmation ? '确认失败' : '提货失败'),
            isUnknown: mayHaveHappened(failure),
          }),
      }),
    );

  private readRecord = () =>
    new Promise<HKOrder>((resolve, reject) =>
      this.props.orderInfoDataActionStart({
        ...this.record,
        successCallBack: order => (order.orderId ? resolve(order) : reject()),
        errorCallBack: reject,
      }),
    );

  private find(params: Params, before: HKOrder, now: HKOrder): Submitted | undefined {
    const { success: code } = requstCode;
    // Several orders are confirmed together or not at all.
    if (this.isConfirmation)
      return before.toConfirm && !now.toConfirm ? { params, reply: { code } } : undefined;
    const bill = newBillOf(params.deliveryProductVos ?? [], before, now);
    return bill && { params, reply: { code, message: bill.encryptDeliveryNo ?? '' } };
  }
}

export default connector(DepositOrderDeliverySubmitPage);

const styles = StyleSheet.create({
  placeholder: { color: ColorInfo.grayb },
  confirm: { alignSelf: 'center', width: '90%', height: 46, aspectRatio: undefined, marginVertical: 30 },
  count: { paddingLeft: 12 },
});
