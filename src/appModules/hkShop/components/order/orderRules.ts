import { OrderState } from '@/constants/hkOrders';
import { orderActionType as Action } from '../../constants/hkConstants';
import { DepositOrderState, SpellOrderState } from '../../constants/hkEnums';
import type { HKOrder } from '../../store/order/types';
import { getDepositOrderStateName } from '../../utils/hkCommonUtil';

export type OrderAction = (typeof Action)[keyof typeof Action];
/** The actions that have a button. */
export type OrderButton = Exclude<OrderAction, typeof Action.logistics | typeof Action.checkOrderItem>;

const actionsByState: Record<string, OrderButton[]> = {
  [OrderState.ToConfirm]: [Action.toConfirm],
  [OrderState.NotPay]: [Action.cancleOrder, Action.toPay],
  [OrderState.Shipped]: [Action.confirmReceipt],
  [OrderState.Complete]: [Action.deleteOrder, Action.buyAgain],
  [OrderState.Cancelled]: [Action.deleteOrder, Action.buyAgain],
  [OrderState.Invalid]: [Action.deleteOrder, Action.buyAgain],
  [OrderState.RevokeOrder]: [Action.buyAgain],
};

export const getActionListByOrderState = (order: HKOrder) => {
  const actions = [...(actionsByState[order.orderState ?? ''] ?? [])];
  if (order.orderState === OrderState.Paid && order.toConfirm) actions.push(Action.toConfirm);
  if (order.spellOrder && order.canCancelSpell) actions.push(Action.cancelSpellOrder);
  if (order.depositId && order.depositState === DepositOrderState.TO_BE_PAY)
    actions.push(Action.depositToPay);
  if (order.depositId && order.depositState === DepositOrderState.DEPOSITING)
    actions.push(Action.depositToDelivery);
  if (order.deliveryId && order.deliveryState === DepositOrderState.TO_BE_PAY) {
    actions.push(Action.depositCancelDelivery);
    if ((order.depositFee ?? 0) > 0) actions.push(Action.depositFeeToPay);
  }
  return actions;
};

const stateNames: Record<string, string> = {
  [OrderState.NotPay]: '待付款',
  [OrderState.Paid]: '待发货',
  [OrderState.Shipped]: '已发货',
  [OrderState.Complete]: '已完成',
  [OrderState.Cancelled]: '已取消',
  [OrderState.PaidExceptionOrder]: '异常订单',
  [OrderState.PaidNotCompleted]: '付款未完结',
  [OrderState.RevokeOrder]: '已撤单',
  [OrderState.ToConfirm]: '待确认',
};

const getOrderStateName = ({ orderState, toConfirm, storageOrder }: HKOrder) => {
  if (orderState === OrderState.Paid && toConfirm) return '待确认';
  if (storageOrder && (orderState === OrderState.Paid || orderState === OrderState.Shipped)) return '寄存中';
  return stateNames[orderState ?? ''] ?? '已失效';
};

const spellStateNames: Record<string, string> = {
  [SpellOrderState.WAITING]: '待拼购',
  [SpellOrderState.SUCCESS]: '拼购完成',
  [SpellOrderState.CANCEL]: '拼购取消',
  [SpellOrderState.TIMEOUT]: '拼购超时',
};

const getSpellOrderStateName = (state?: string | null) => spellStateNames[state ?? ''] ?? '';

export const cardStateText = (order: HKOrder) => {
  if (order.depositId) return getDepositOrderStateName(order.depositState ?? undefined);
  if (
    order.spellOrder &&
    order.spellOrderState === SpellOrderState.WAITING &&
    order.orderState === OrderState.Paid
  )
    return getSpellOrderStateName(order.spellOrderState);
  const isUnpaidStorage = order.storageOrder && order.orderState === OrderState.NotPay;
  return getOrderStateName(order) + (isUnpaidStorage ? '（寄存单）' : '');
};

/** An unpaid storage record has no page of its own yet, so it opens its order. */
export const orderInfoParams = ({ orderId, depositId, depositState }: HKOrder) =>
  depositId && depositState !== DepositOrderState.TO_BE_PAY
    ? { orderId: depositId, isStorageOrder: true }
    : { orderId: orderId ?? '' };

/** What follows the amount in a card's totals. */
export const savingsText = ({ couponSave, wineCashSave, point }: HKOrder) =>
  (Number(couponSave) >= 1 ? ` + 代金券${couponSave}` : '') +
  (Number(wineCashSave) >= 1 ? ` + 红酒券${wineCashSave}` : '') +
  (Number(point) > 0 ? `(可获得${point}积分)` : '');
