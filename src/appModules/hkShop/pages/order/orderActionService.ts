import type { SubAppScreenProps } from '@/components/screen/createSubAppStack';
import { listener_EventEmitter as events } from '@/constants/hkEvents';
import { OrderState } from '@/constants/hkOrders';
import type { HKApiResponse } from '@/store/api/records';
import { currentStore } from '@/store/currentStore';
import { eventBus } from '@/utils/eventBus';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { orderActionType as Action, type LoadingView, type OrderAction } from '../../hkKitBarrel';
import type { HKNavigation } from '../../hkParams';
import {
  cancelDeliveryActionStartCreate,
  checkDeliveryIsPayActionStartCreate,
  type DepositCallbacks,
} from '../../store/deposit/actions';
import { callFlow } from '../../store/kit/callFlow';
import { isSuccess } from '../../store/kit/replies';
import { addShoppingCartByOrderStartCreater } from '../../store/newOrder/actions';
import { editOrderStartCreater } from '../../store/order/actions';
import type { HKOrder } from '../../store/order/types';
import { consultationOnline } from '../../utils/consultationOnline';
import { RETRY_LATER, showAlert, showToast, textOr } from '../../utils/notices';
import type { PaymentParams } from '../checkout/checkoutParams';
import { numbersOf, payOrderOf } from './payOrderOf';

interface Host {
  props: { navigation: HKNavigation; screenProps: SubAppScreenProps };
  loadingView: { current: LoadingView | null };
  onBack(): void;
  checkOrderItem?(order: HKOrder): void;
}

const confirm = (title: string, callbackConfirm: () => void) =>
  NoticeUtil.showDialog({ title, callbackConfirm });

/** Carries out the buttons of orders, storage records and collections for the page that shows them. */
export class orderActionService {
  private isBusy = false;

  constructor(
    private readonly context: Host,
    private readonly isOrderInfo = false,
  ) {}

  doActionByType = (action: OrderAction, order: HKOrder): unknown => {
    const { navigation, screenProps } = this.context.props;
    switch (action) {
      case Action.checkOrderItem:
        return this.context.checkOrderItem?.(order);
      case Action.buyAgain:
        return this.buyAgain(order);
      case Action.cancleOrder:
        return confirm('确认取消订单？', () => this.editOrder(order, action));
      case Action.deleteOrder:
        return confirm('确认删除订单？', () => this.editOrder(order, action));
      case Action.confirmReceipt:
        return confirm('确认完成订单？', () => this.editOrder(order, action));
      case Action.toPay:
        return this.pay([order], showAlert);
      case Action.cancelSpellOrder:
        return confirm('请联系专属品酒师沟通退款事宜！', () =>
          consultationOnline(screenProps.homeNavigation),
        );
      case Action.depositToDelivery:
        return this.collect(order);
      case Action.depositToPay:
        return navigation.navigate('OrderInfoPage', { orderId: order.orderId ?? '' });
      case Action.depositFeeToPay:
        return this.openCashier({
          orderInfo: {
            isDepositOrderPay: true,
            factPrice: order.depositFee,
            encryptSeriaNumber: order.encryptDeliveryNo,
          },
        });
      case Action.depositCancelDelivery:
        return confirm('确认取消该提货？', () => this.cancelDelivery(order));
      case Action.toConfirm:
        return order.toConfirm && this.toConfrimOrderList([order]);
    }
  };

  /** Orders that wait for confirmation can be ticked too, but they are paid already. */
  payOrderList(checked: HKOrder[]) {
    const unpaid = checked.filter(order => order.orderState === OrderState.NotPay);
    if (unpaid.length) this.pay(unpaid, showToast);
    else showToast('请先选择需要支付的订单');
  }

  toConfrimOrderList(checked: HKOrder[]) {
    if (!checked.length) return showToast('请先选择需要确认的订单');
    this.context.props.navigation.navigate('DepositOrderDeliverySubmitPage', {
      model: { ...checked[0], seriaNumber: numbersOf(checked) },
    });
  }

  /** Covers the page while the request runs. A page that has closed meanwhile gets no outcome. */
  private async run<Result>(request: () => Promise<Result>, onResult: (result: Result) => void) {
    const { loadingView } = this.context;
    if (this.isBusy || !loadingView.current) return;
    this.isBusy = true;
    loadingView.current.showLoading();
    const result = await request();
    this.isBusy = false;
    loadingView.current?.hindLoading(() => onResult(result));
  }

  private buyAgain({ orderId }: HKOrder) {
    this.run(
      () => callFlow(addShoppingCartByOrderStartCreater, { orderId: orderId ?? '' }),
      reply =>
        showAlert(isSuccess(reply) ? '成功添加到购物车!' : textOr(reply.message, RETRY_LATER), () =>
          eventBus.emit(events.ReloadUserShoppingAccounts),
        ),
    );
  }

  private editOrder({ orderId }: HKOrder, operation: string) {
    this.run(
      () => callFlow(editOrderStartCreater, { id: orderId ?? '', operation }),
      reply => {
        reportChange(reply);
        if (isSuccess(reply) && operation === Action.deleteOrder && this.isOrderInfo) this.context.onBack();
      },
    );
  }

  private pay(orders: HKOrder[], showError: (text: string) => void) {
    const startOfOne = this.isOrderInfo ? 'startOrderInfo' : 'startOrderListOneOrder';
    this.run(
      () => payOrderOf(orders),
      orderInfo =>
        typeof orderInfo === 'string'
          ? showError(orderInfo)
          : this.openCashier({
              orderInfo,
              payPathStartPage: orders.length > 1 ? 'startSomeOrder' : startOfOne,
            }),
    );
  }

  private openCashier(initialRouteParams: PaymentParams) {
    this.context.props.navigation.navigate('PaymentNavigator', {
      initialRouteName: 'Payment',
      initialRouteParams,
    });
  }

  private collect(model: HKOrder) {
    const { depositId } = model;
    if (!depositId) return;
    this.run(
      () => depositReply(callbacks => checkDeliveryIsPayActionStartCreate({ depositId, ...callbacks })),
      reply => {
        if (typeof reply === 'string') showAlert(reply);
        else if (isSuccess(reply))
          this.context.props.navigation.navigate('DepositOrderDeliverySubmitPage', { model });
        else showAlert(textOr(reply.message, RETRY_LATER));
      },
    );
  }

  private cancelDelivery({ deliveryId }: HKOrder) {
    if (!deliveryId) return;
    this.run(
      () => depositReply(callbacks => cancelDeliveryActionStartCreate({ deliveryId, ...callbacks })),
      reply => (typeof reply === 'string' ? showAlert(reply) : reportChange(reply)),
    );
  }
}

const reportChange = (reply: HKApiResponse) =>
  isSuccess(reply)
    ? eventBus.emit(events.ReloadOrderListAndInfo)
    : showAlert(`操作失败，${textOr(reply.message, RETRY_LATER)}`);

/** The response, or an error message. */
const depositReply = (start: (callbacks: DepositCallbacks<HKApiResponse>) => { type: string }) =>
  new Promise<HKApiResponse | string>(resolve =>
    currentStore().dispatch(
      start({
        successCallBack: resolve,
        errorCallBack: ({ errorMsg }) => resolve(textOr(errorMsg, RETRY_LATER)),
      }),
    ),
  );
