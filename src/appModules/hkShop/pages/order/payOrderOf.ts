import { callFlow } from '../../store/kit/callFlow';
import { objectOf } from '../../store/kit/replies';
import type { HKOrder } from '../../store/order/types';
import { getOrderSeriaNumbersActionStartCreater, getPayOrderStart } from '../../store/payment/actions';
import { RETRY_LATER, textOr } from '../../utils/notices';

export const numbersOf = (orders: HKOrder[]) => orders.map(order => order.seriaNumber).join(',');

/** The cashier's amounts for the orders, or an error message. */
export const payOrderOf = async (orders: HKOrder[]) => {
  let serialNumber = orders[0]?.encryptSeriaNumber ?? '';
  if (orders.length > 1) {
    const merged = await callFlow(getOrderSeriaNumbersActionStartCreater, {
      seriaNumbers: numbersOf(orders),
    });
    serialNumber = objectOf(merged) ?? '';
    if (!serialNumber) return textOr(merged.message, '获取订单信息失败，请重新支付');
  }
  const reply = await callFlow(getPayOrderStart, { serialNumber });
  const payOrder = objectOf(reply);
  if (!payOrder) return textOr(reply.errorMsg, RETRY_LATER);
  return {
    ...payOrder,
    encryptSeriaNumber: serialNumber,
    orderId: orders.flatMap(order => order.orderId ?? []),
  };
};
