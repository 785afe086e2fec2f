import { listener_EventEmitter as events } from '@/constants/hkEvents';
import { currentStore } from '@/store/currentStore';
import { submitOnce } from '@/store/kit/submitOnce';
import { eventBus } from '@/utils/eventBus';
import { SaleProductType } from '../../constants/SaleProductType';
import { shoppingCartActions } from '../../store/cart/actions';
import { callFlow } from '../../store/kit/callFlow';
import { isSuccess, mayHaveHappened } from '../../store/kit/replies';
import { addOrderNowStart, addOrderStart } from '../../store/newOrder/actions';
import type { HKAddOrderReply, HKPreOrderLine } from '../../store/newOrder/types';
import { getNewestOrdersStart } from '../../store/order/actions';
import type { HKOrder } from '../../store/order/types';
import type { HKPayOrder } from '../../store/payment/types';
import { hkCustomer } from '../../utils/hkLogin';
import { textOr } from '../../utils/notices';
import { payOrderOf } from '../order/payOrderOf';
import type { EditOrderParams } from './checkoutParams';
import { type OrderForm, orderParamsOf } from './orderForm';

/** An order that exists, whichever form it came from. */
export interface CreatedOrder {
  ids: HKPayOrder['orderId'];
  /** Reads the cashier's amounts, or resolves with an error message. */
  payOrder: () => Promise<HKPayOrder | string>;
}

/** Outlives the form, which the customer may leave and open again after a lost response. */
const submitOrder = submitOnce<CreatedOrder>('“香港会员”的“全部订单”', hkCustomer);

export const placeOrder = (form: OrderForm, params: EditOrderParams) => {
  const lines = params.model.productList;
  const { productName } = form.promotionInfo.list?.[0] ?? {};
  return submitOrder({
    async send() {
      const reply = await addOrder(form, params);
      return reply.operator
        ? { result: createdOrder(reply, params) }
        : { error: textOr(reply.errorMsg, '创建订单失败'), isUnknown: mayHaveHappened(reply) };
    },
    read: () => newestOrders(params),
    find(before, now) {
      // By the server's clock: the phone's may be wrong.
      const lastTime = Math.max(0, ...before.map(({ orderTime }) => orderTime ?? 0));
      const placed = now.filter(
        order => Number(order.orderTime) > lastTime && lines.some(line => holds(order, line)),
      );
      // A futures order becomes one for each wine.
      if (!lines.every(line => placed.some(order => holds(order, line)))) return undefined;
      return { ids: placed.flatMap(order => order.orderId ?? []), payOrder: () => payOrderOf(placed) };
    },
    text: `上次提交的订单已经创建${productName ? `：${productName}${lines.length > 1 ? '等' : ''}` : ''}，收货信息是上次填写的`,
    onSuccess: () => announceOrder(params),
  });
};

const holds = ({ SaleProductList }: HKOrder, { id }: HKPreOrderLine) =>
  !!SaleProductList?.some(({ saleProductId }) => saleProductId === id);

const createdOrder = (reply: HKAddOrderReply, { type, model }: EditOrderParams): CreatedOrder => {
  const { seriaNumbers: encryptSeriaNumber, id: orderId } = reply;
  return {
    ids: orderId,
    async payOrder() {
      if (type === 'ADD_ORDER') {
        const orderType = model.cartType === SaleProductType.FUTURE ? 'Future' : null;
        return { ...reply, encryptSeriaNumber, orderId, orderType };
      }
      const order = await payOrderOf([{ encryptSeriaNumber }]);
      return typeof order === 'string' ? order : { ...order, orderId };
    },
  };
};

const newestOrders = async ({ model, isSpellOrder }: EditOrderParams) => {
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

const announceOrder = ({ type, model, invitationCode }: EditOrderParams) => {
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
