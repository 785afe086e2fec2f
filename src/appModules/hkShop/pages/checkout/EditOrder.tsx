import { createRef } from 'react';
import { ScrollView, View } from 'react-native';
import { type ConnectedProps, connect } from 'react-redux';
import { Text } from '@/components/ui/Text';
import { DeviceEvents } from '@/constants/events';
import { listener_EventEmitter as events } from '@/constants/hkEvents';
import { keyboard } from '@/platform/keyboard';
import { osIsAndroid } from '@/platform/os';
import { eventBus } from '@/utils/eventBus';
import type { WineCashOutcome } from '../../components/coupon/WineCouponModal';
import { Total, TotalBar } from '../../components/order/TotalBar';
import { Tick } from '../../components/Tick';
import {
  AndroidBackComponent,
  HKPage,
  LoadDataStateCode,
  LoadingModal,
  requstFailToastString,
  SaleProductType,
  WineCouponModal,
} from '../../hkKitBarrel';
import { filled, isSuccess, objectOf } from '../../store/kit/replies';
import { getPrivilegePreOrderResultStartCreator } from '../../store/newOrder/actions';
import type { HKPreOrder, HKPreOrderResult } from '../../store/newOrder/types';
import { getDeliveryRulesActionStartCreate } from '../../store/product/actions';
import { isHKLoggedIn, onHKCustomerChange } from '../../utils/hkLogin';
import { RETRY_LATER, showAlert, showToast, textOr } from '../../utils/notices';
import { DeliverySection } from '../delivery/DeliverySection';
import {
  allowedType,
  type Delivery,
  type DeliveryType,
  deliveryOf,
  offersDoorDelivery,
  selectDeliveryData,
} from '../delivery/deliveryRules';
import { Agreement, Field, formStyles, Link, StorageAgreementLink } from '../delivery/formParts';
import { exitsOnGivingUp, leaveCheckout } from '../payment/paymentExits';
import type { CheckoutPageProps } from './checkoutParams';
import { CheckoutView, CreditRow, couponBadge, Gifts, ProductList } from './editOrderParts';
import { type OrderForm, orderProblem, placeholderPricing, pricedFields } from './orderForm';
import { type CreatedOrder, placeOrder, startPageOf } from './placeOrder';

const connector = connect(selectDeliveryData, {
  getDeliveryRulesActionStartCreate,
  getPrivilegePreOrderResultStartCreator,
});

type Props = CheckoutPageProps<'EditOrder'> & ConnectedProps<typeof connector>;

interface State extends Omit<OrderForm, 'delivery' | 'email'> {
  entered: Partial<Delivery> & Pick<Delivery, 'deliveryType'>;
  email?: string;
  supportDeposit: boolean;
  wineCouponModalVisible: boolean;
  isPricing: boolean;
  /** Until then the form has no coupons and gifts, and no amount to agree to. */
  isPriced: boolean;
  isSubmitting: boolean;
  /** Once the order exists, the form is locked and its button only leads to the cashier. */
  created?: CreatedOrder;
}

/** Replaced by the customer's first choice of a delivery, or by the first price. */
const nothingEntered: State['entered'] = { deliveryType: 'sm' };

/** The order form. All amounts come from the server. */
class EditOrder extends AndroidBackComponent<Props, State> {
  private readonly lines = filled(this.props.params.model?.productList);
  private readonly cartType = this.props.params.model?.cartType;
  private readonly isFutures = this.cartType === SaleProductType.FUTURE;
  private readonly loadingModal = createRef<LoadingModal>();
  private readonly scroll = createRef<ScrollView>();
  private pricingId = 0;
  /** A second checkout may be open above this one, with a coupon page of its own. */
  private isChoosingCoupon = false;

  override state: State = {
    entered: nothingEntered,
    remark: '',
    confirmYear: false,
    confirmRules: this.props.params.confirmRules === true,
    promotionInfo: placeholderPricing(this.props.params.model),
    selectedCouponList: [],
    giveSaleProductList: [],
    supportDeposit: false,
    wineCouponModalVisible: false,
    isPricing: true,
    isPriced: false,
    isSubmitting: false,
  };

  override render() {
    const { promotionInfo, isPricing, isPriced, isSubmitting, created } = this.state;
    if (!this.lines) return <HKPage title="确认订单" status="failed" />;
    return (
      <HKPage
        title="确认订单"
        loginNavigation={this.props.screenProps.hkNavigation}
        avoidKeyboard={osIsAndroid}
        onBack={() => this.onBack()}
        status={isPriced || isPricing ? 'ready' : 'failed'}
        failedText="订单金额计算失败"
        onRetry={() => this.start()}
        footer={
          <TotalBar text="提交订单" disabled={isPricing || isSubmitting} onPress={this.onCreateOrder}>
            <Total price={promotionInfo.finalPrice} count={promotionInfo.totalNum} />
          </TotalBar>
        }
        overlay={
          <>
            <WineCouponModal
              visible={this.state.wineCouponModalVisible}
              preOrder={this.getPreOrder()}
              onConfirm={this.onUseWineCoupon}
              onClosed={() => this.setState({ wineCouponModalVisible: false })}
            />
            <LoadingModal ref={this.loadingModal} />
          </>
        }
      >
        <ScrollView ref={this.scroll} keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
          <View pointerEvents={isSubmitting || created ? 'box-only' : 'auto'}>{this.renderForm()}</View>
        </ScrollView>
      </HKPage>
    );
  }

  private renderForm() {
    const form = this.form();
    const { promotionInfo, delivery } = form;
    const { rules, navigation, screenProps } = this.props;
    const types: DeliveryType[] = ['zt', 'sf'];
    if (offersDoorDelivery(rules, promotionInfo.finalPrice)) types.unshift('sm');
    if (this.state.supportDeposit) types.unshift('st');
    return (
      <>
        <DeliverySection
          types={types}
          delivery={delivery}
          collectorTitle="收货人"
          hkNavigation={screenProps.hkNavigation}
          onChange={change =>
            this.setState(({ entered }) => ({
              // Who fills in the fields of a delivery type has chosen it.
              entered: { ...entered, deliveryType: delivery.deliveryType, ...change },
            }))
          }
          onOpenNotes={() => navigation.navigate('DeliveryNotesPage')}
          onReloadRules={this.getDeliveryRules}
        >
          {delivery.deliveryType === 'zt' && !!rules?.ztDesc && (
            <Text style={formStyles.hint} numberOfLines={2}>
              {rules.ztDesc}
            </Text>
          )}
        </DeliverySection>
        <ProductList lines={promotionInfo.list} />
        <Gifts
          gifts={form.giveSaleProductList}
          selectedId={form.selectedGiveSaleProductId}
          onSelect={id => this.setState({ selectedGiveSaleProductId: id })}
        />
        {this.renderNotices()}
        <View style={formStyles.block}>
          <Field
            title="电子邮箱"
            placeholder={`${this.isFutures ? '必填' : '选填'}，用于接收订单信息`}
            keyboardType="email-address"
            value={form.email}
            onChangeText={email => this.setState({ email })}
          />
          <Field
            title="订单备注"
            placeholder="选填，对本次交易的补充说明"
            multiline
            numberOfLines={2}
            value={form.remark}
            onChangeText={remark => this.setState({ remark })}
          />
        </View>
        <View style={formStyles.block}>
          <CreditRow
            title="代金券"
            badge={couponBadge(form.selectedCouponList.length, promotionInfo.couponList?.length)}
            saved={promotionInfo.couponSave}
            onPress={this.toSelectCouponPage}
          />
          <CreditRow title="红酒券" saved={promotionInfo.wineCashSave} onPress={this.onShowWineCouponModal} />
        </View>
        <CheckoutView priced={promotionInfo} />
      </>
    );
  }

  private renderNotices() {
    const { confirmYear, confirmRules } = this.state;
    return (
      <View style={formStyles.block}>
        <Tick isChecked={confirmYear} onPress={() => this.setState({ confirmYear: !confirmYear })}>
          <Text style={[formStyles.small, formStyles.fill]}>
            {'僅此聲明本人已年滿18歲\nI hereby declare that I am 18 years of age or above'}
          </Text>
        </Tick>
        <Agreement isChecked={confirmRules} onPress={() => this.setState({ confirmRules: !confirmRules })}>
          {this.isFutures ? '我已阅读并同意' : '我已阅读配送细则并同意条件满足时自动签署'}
          {this.isFutures && (
            <Link text="《澄醴阁（香港）波尔多期酒购买须知》" onPress={this.toPurchaseNotice} />
          )}
          {this.isFutures && '及'}
          <StorageAgreementLink homeNavigation={this.props.screenProps.homeNavigation} />
        </Agreement>
      </View>
    );
  }

  override doSomeThingBeforeDidMount() {
    if (!this.lines) return;
    this.listen(events.agreedStateChanged, (cartType, confirmRules) => {
      if (cartType === this.cartType) this.setState({ confirmRules });
    });
    this.listen(events.SELECT_COUPONS_IN_ORDER, coupons => {
      if (this.isChoosingCoupon) this.getPrivilegePreOrderResult(coupons);
    });
    this.onFocus(() => {
      this.isChoosingCoupon = false;
    });
    this.getDeliveryRules();
    this.listen(DeviceEvents.serverDataDiscarded, this.getDeliveryRules);
    // At launch the page may open before the login is restored, and a login may expire while it is open.
    const start = () => isHKLoggedIn() && !this.state.created && this.start();
    this.keep(onHKCustomerChange(start));
    start();
  }

  override componentDidUpdate({ rulesState }: Props, before: State) {
    const { isPriced, promotionInfo, entered } = this.state;
    const wasChosen = before.entered !== nothingEntered;
    const isRepriced = wasChosen && before.promotionInfo !== promotionInfo;
    // Coupons and wine cash are far below the delivery, which a new price may change.
    if (isRepriced && before.entered.deliveryType !== entered.deliveryType)
      this.scroll.current?.scrollTo({ y: 0 });
    // The rules may arrive after the price. The type that then shows as chosen must outlast the next price.
    if (rulesState !== this.props.rulesState && isPriced)
      this.setState(({ entered, promotionInfo }) => ({
        entered: { ...entered, deliveryType: this.typeFor(promotionInfo) },
      }));
  }

  /** Leaving an order unpaid shows it, as it does in the cashier. */
  override onBack() {
    const { created } = this.state;
    if (!created) return super.onBack();
    const { params, screenProps } = this.props;
    leaveCheckout(screenProps, exitsOnGivingUp[startPageOf(params)], created.ids);
  }

  /** Prices the order. Whatever the customer has chosen on a priced form stays. */
  private start() {
    const { isPriced, selectedCouponList } = this.state;
    this.getPrivilegePreOrderResult(isPriced ? selectedCouponList : 'auto', isPriced);
  }

  private form(): OrderForm {
    const { entered, email, promotionInfo } = this.state;
    const deliveryType = allowedType(
      entered.deliveryType,
      offersDoorDelivery(this.props.rules, promotionInfo.finalPrice),
    );
    return {
      ...this.state,
      delivery: deliveryOf({ ...entered, deliveryType }, this.props),
      email: email ?? this.props.loginSubject.account?.email ?? '',
    };
  }

  private getDeliveryRules = () =>
    this.props.getDeliveryRulesActionStartCreate({
      callBack: this.whileMounted(reply => isSuccess(reply) || showToast(textOr(reply.message, RETRY_LATER))),
    });

  private getPreOrder(coupons: number[] | 'auto' = this.state.selectedCouponList): HKPreOrder {
    const { type, invitationCode, isSpellOrder } = this.props.params;
    const lines = this.lines ?? [];
    return {
      ...(type === 'ADD_ORDER'
        ? { addOrderType: 'cart', productIdList: lines.map(line => line.shoppingCartId ?? 0) }
        : {
            addOrderType: 'present',
            productIdList: lines.map(line => line.id),
            quantity: lines[0]?.quantity,
          }),
      isPurchaseWithCode: !!invitationCode,
      wineCash: this.state.promotionInfo.wineCashSave ?? 0,
      couponLinkIdList: coupons === 'auto' ? [] : coupons,
      autoSelectCoupon: coupons === 'auto',
      spellOrder: !!isSpellOrder,
      cartType: this.cartType,
    };
  }

  /** The chosen coupons are stored only once they have been priced. */
  private getPrivilegePreOrderResult(coupons: number[] | 'auto', keepsDelivery = false, shownError?: string) {
    const id = ++this.pricingId;
    const finish = this.whileMounted((outcome: HKPreOrderResult | string) => {
      if (id !== this.pricingId) return;
      this.loadingModal.current?.close();
      this.setState({ isPricing: false });
      // The login has expired, and the page says so itself.
      if (outcome === requstFailToastString.apiNoLoginMessage) return;
      if (outcome === shownError) return;
      if (typeof outcome === 'string') return showAlert(outcome);
      this.setState(state => ({
        ...pricedFields(outcome, coupons, state.selectedGiveSaleProductId),
        isPriced: true,
        supportDeposit: state.supportDeposit || !!outcome.supportDeposit,
        entered: {
          ...state.entered,
          deliveryType: outcome.supportDeposit && !keepsDelivery ? 'st' : this.typeFor(outcome),
        },
      }));
    });
    this.setState({ isPricing: true });
    this.loadingModal.current?.open('更新优惠信息...');
    this.props.getPrivilegePreOrderResultStartCreator(
      this.getPreOrder(coupons),
      body => {
        const priced = objectOf(body);
        const isCurrent = id === this.pricingId && this.mounted;
        // A coupon of the form can't be used any more.
        if (!priced && isCurrent && coupons.length && coupons === this.state.selectedCouponList)
          return this.getPrivilegePreOrderResult('auto', keepsDelivery, shownError);
        finish(priced ?? textOr(body.message, RETRY_LATER));
      },
      finish,
    );
  }

  private typeFor({ finalPrice }: HKPreOrderResult) {
    const { rules, rulesState } = this.props;
    const awaitsRules = !rules && rulesState === LoadDataStateCode.LoadingData;
    return allowedType(this.state.entered.deliveryType, awaitsRules || offersDoorDelivery(rules, finalPrice));
  }

  private toSelectCouponPage = () => {
    const { promotionInfo, selectedCouponList } = this.state;
    this.isChoosingCoupon = true;
    this.props.navigation.navigate('CouponsSelectionPage', {
      couponList: promotionInfo.couponList,
      selectedCouponList,
      preOrder: this.getPreOrder(),
    });
  };

  // The sheet prices with the coupons on screen, which a running calculation is about to replace.
  private onShowWineCouponModal = () =>
    this.setState(({ isPricing }) => ({ wineCouponModalVisible: !isPricing }));

  private onUseWineCoupon = (outcome: WineCashOutcome) => {
    if (!outcome.result || !this.state.wineCouponModalVisible) return;
    this.setState(({ entered }) => ({
      promotionInfo: outcome.data,
      entered: { ...entered, deliveryType: this.typeFor(outcome.data) },
      wineCouponModalVisible: false,
    }));
  };

  private toPurchaseNotice = () => {
    keyboard.dismiss();
    this.props.screenProps.hkNavigation.navigate('PurchaseNotice', { cartType: this.cartType });
  };

  private onCreateOrder = async () => {
    keyboard.dismiss();
    const problem = !this.state.created && orderProblem(this.form(), this.isFutures);
    if (problem) return showToast(problem);
    this.setState({ isSubmitting: true });
    this.loadingModal.current?.open('创建订单...');
    const created = this.state.created ?? (await this.createOrder());
    const orderInfo = await created?.payOrder();
    if (!this.mounted) return;
    this.loadingModal.current?.close();
    this.setState({ isSubmitting: false });
    if (typeof orderInfo === 'string') showToast(orderInfo);
    else if (orderInfo)
      this.props.navigation.navigate('Payment', {
        orderInfo,
        payPathStartPage: startPageOf(this.props.params),
      });
  };

  private async createOrder() {
    const { result, error, isUnknown } = await placeOrder(this.form(), this.props.params);
    if (result) {
      this.setState({ created: result });
      // The customer went back while the request was running.
      if (!this.mounted) showAlert('订单已创建，请到“香港会员”的“全部订单”中查看和付款。');
    } else if (error && this.mounted) {
      showToast(error);
      // The figures or a coupon may be outdated.
      if (!isUnknown && isHKLoggedIn())
        this.getPrivilegePreOrderResult(this.state.selectedCouponList, true, error);
    } else if (!error) {
      // It may exist, and the list to which the customer was sent may be open below.
      eventBus.emit(events.ReloadOrderListAndInfo);
    }
    return result;
  }
}

export default connector(EditOrder);
