import { listener_EventEmitter as events } from '@/constants/hkEvents';
import { eventBus } from '@/utils/eventBus';
import { SaleProductType } from '../../constants/SaleProductType';
import { callFlow } from '../../store/kit/callFlow';
import { objectOf } from '../../store/kit/replies';
import { addOrderNowStart, addOrderStart } from '../../store/newOrder/actions';
import type { HKAddOrderReply } from '../../store/newOrder/types';
import { getPayOrderStart } from '../../store/payment/actions';
import { RETRY_LATER, textOr } from '../../utils/notices';
import type { EditOrderParams, PaymentParams } from './checkoutParams';
import { type OrderForm, orderParamsOf } from './orderForm';

export const addOrder = (form: OrderForm, { type, model, invitationCode, isSpellOrder }: EditOrderParams) => {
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

export const announceOrder = ({ type, invitationCode }: EditOrderParams) => {
  eventBus.emit(events.ReloadUserShoppingAccounts);
  eventBus.emit(events.changeUserInfoSuccess);
  if (type !== 'ADD_ORDER' && invitationCode) eventBus.emit(events.ReloadUserInvitationCode);
};

/** The cashier's params for a created order, or why they couldn't be read. */
export const paymentFor = async (
  created: HKAddOrderReply,
  { type, model }: EditOrderParams,
): Promise<PaymentParams | string> => {
  const ids = { encryptSeriaNumber: created.seriaNumbers, orderId: created.id };
  if (type === 'ADD_ORDER') {
    const isFutures = model.cartType === SaleProductType.FUTURE;
    return {
      orderInfo: { ...created, ...ids, orderType: isFutures ? 'Future' : null },
      payPathStartPage:
        isFutures && model.productList.length > 1 ? 'startCartWithSomeFutureWine' : 'startCart',
    };
  }
  const reply = await callFlow(getPayOrderStart, { serialNumber: created.seriaNumbers ?? '' });
  const order = objectOf(reply);
  return order
    ? { orderInfo: { ...order, ...ids }, payPathStartPage: 'startProductInfo' }
    : textOr(reply.errorMsg, RETRY_LATER);
};
