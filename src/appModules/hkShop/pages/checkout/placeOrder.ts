import { listener_EventEmitter as events } from '@/constants/hkEvents';
import { currentStore } from '@/store/currentStore';
import { submitOnce } from '@/store/kit/submitOnce';
import { eventBus } from '@/utils/eventBus';
import { SaleProductType } from '../../constants/SaleProductType';
import { shoppingCartActions } from '../../store/cart/actions';
import { callFlow } from '../../store/kit/callFlow';
import { filled, isSuccess, mayHaveHappened } from '../../store/kit/replies';
import { addOrderNowStart, addOrderStart } from '../../store/newOrder/actions';
import type { HKAddOrderReply } from '../../store/newOrder/types';
import { getNewestOrdersStart } from '../../store/order/actions';
import type { HKOrder } from '../../store/order/types';
import { textOr } from '../../utils/notices';
import { payOrderOf } from '../order/payOrderOf';
import type { EditOrderParams, PaymentParams } from './checkoutParams';
import { type OrderForm, orderParamsOf } from './orderForm';

/** The server's response or, when that was lost, the orders as they are in the customer's list. */
export type CreatedOrder = HKAddOrderReply | HKOrder[];

/** Outlives the form, which the customer may leave and open again after a lost response. */
const submitOrder = submitOnce<CreatedOrder>();

export const placeOrder = (form: OrderForm, params: EditOrderParams, lastOrderTime?: number) => {
  const lines = params.model.productList;
  return submitOrder(JSON.stringify([lastOrderTime, lines]), {
    place: '“香港会员”的“全部订单”',
    async send() {
      const reply = await addOrder(form, params);
      return reply.operator
        ? { result: reply }
        : { error: textOr(reply.errorMsg, '创建订单失败'), isUnknown: mayHaveHappened(reply) };
    },
    async find() {
      if (lastOrderTime === undefined) throw new Error('Any of the orders may be an older one');
      const placed = (await newestOrders(params)).filter(
        ({ orderTime, SaleProductList }) =>
          Number(orderTime) > lastOrderTime &&
          SaleProductList?.some(({ saleProductId }) => lines.some(line => line.id === saleProductId)),
      );
      return filled(placed);
    },
  });
};

/** When the customer last ordered, by the server's clock: the phone's may be wrong. */
export const readLastOrderTime = async (params: EditOrderParams) => {
  const read = () => newestOrders(params);
  const orders = await read()
    .catch(read)
    .catch(() => undefined);
  return orders && Math.max(0, ...orders.map(order => order.orderTime ?? 0));
};

const newestOrders = async ({ model, isSpellOrder }: EditOrderParams) => {
  // A futures order becomes one for each wine.
  const size = 10 + model.productList.length;
  const reply = await callFlow(getNewestOrdersStart, { size, spellOrder: !!isSpellOrder });
  if (!isSuccess(reply)) throw reply.message;
  return reply.object ?? [];
};

const addOrder = (form: OrderForm, { type, model, invitationCode, isSpellOrder }: EditOrderParams) => {
  const params = orderParamsOf(form, !!isSpellOrder);
  if (type === 'ADD_ORDER') {
    const shoppingCartIdStr = model.productList.map(line => `${line.shoppingCartId},`).join('');
    return callFlow(addOrderStart, { ...params, shoppingCartIdStr });
  }
  const line = form.promotionInfo.list?.[0] ?? model.productList[0];
  return callFlow(addOrderNowStart, {
    ...params,
    saleProductIdStr: String(line?.id),
    quantityStr: String(line?.quantity),
    code: String(invitationCode ?? ''),
  });
};

export const announceOrder = ({ type, model, invitationCode }: EditOrderParams) => {
  eventBus.emit(events.ReloadUserShoppingAccounts);
  eventBus.emit(events.changeUserInfoSuccess);
  if (type === 'ADD_ORDER')
    currentStore().dispatch(
      shoppingCartActions.getCartDataStart({ type: model.cartType as SaleProductType, isPage: false }),
    );
  else if (invitationCode) eventBus.emit(events.ReloadUserInvitationCode);
};

export const startPageOf = ({ type, model }: EditOrderParams) => {
  if (type !== 'ADD_ORDER') return 'startProductInfo';
  return model.cartType === SaleProductType.FUTURE && model.productList.length > 1
    ? 'startCartWithSomeFutureWine'
    : 'startCart';
};

export const orderIdsOf = (created: CreatedOrder) =>
  Array.isArray(created) ? created.flatMap(order => order.orderId ?? []) : created.id;

/** The cashier's params for a created order, or why they couldn't be read. */
export const paymentFor = async (
  created: CreatedOrder,
  params: EditOrderParams,
): Promise<PaymentParams | string> => {
  const orderInfo = await orderInfoFor(created, params);
  return typeof orderInfo === 'string' ? orderInfo : { orderInfo, payPathStartPage: startPageOf(params) };
};

const orderInfoFor = async (created: CreatedOrder, { type, model }: EditOrderParams) => {
  if (Array.isArray(created)) return payOrderOf(created);
  const { seriaNumbers: encryptSeriaNumber, id: orderId } = created;
  if (type === 'ADD_ORDER') {
    const orderType = model.cartType === SaleProductType.FUTURE ? 'Future' : null;
    return { ...created, encryptSeriaNumber, orderId, orderType };
  }
  const order = await payOrderOf([{ encryptSeriaNumber }]);
  return typeof order === 'string' ? order : { ...order, orderId };
};
