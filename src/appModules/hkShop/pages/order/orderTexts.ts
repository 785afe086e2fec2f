import { OrderState } from '@/constants/hkOrders';
import { SpellOrderState } from '../../constants/hkEnums';
import type { HKDeliveryBill, HKOrder } from '../../store/order/types';
import { formatTime } from '../../utils/formatTime';
import { type FlowItemData, getDepositOrderStateName, getFlowItemData } from '../../utils/hkCommonUtil';

export const contactText = (name?: string | null, phone?: string | null) =>
  `${name ?? ''}\u2003${phone ?? ''}`;

export const oneLine = (address?: string | null) => (address ?? '').replace(/\r\n|[\r\n]/g, ' ');

/** '' when the deadline is missing or past. */
export const timeLeftText = (deadline: HKOrder['orderInvalidDate'], now = Date.now()) => {
  const left = Number(deadline) - now;
  if (!(left > 0)) return '';
  const minutes = Math.floor(left / 60_000);
  const part = (count: number, unit: string) => (count ? `${count}${unit}` : '');
  const text =
    part(Math.floor(minutes / 1440), '天') +
    part(Math.floor(minutes / 60) % 24, '小时') +
    part(minutes % 60, '分钟');
  return `还剩${text || '0分钟'}`;
};

export const stateBandOf = (order: HKOrder): FlowItemData => {
  const { orderState, toConfirm, storageOrder } = order;
  if (order.spellOrder && orderState === OrderState.Paid && order.spellOrderState === SpellOrderState.WAITING)
    return {
      title: '待拼购',
      iconfontName: 'icon-order-pin',
      message: `还差${order.leftSpellNum ?? 0}瓶拼购成功`,
    };
  const band = getFlowItemData({
    orderState: orderState ?? '',
    toConfirm: !!toConfirm,
    storageOrder: !!storageOrder,
  });
  return orderState === OrderState.NotPay
    ? { ...band, message: timeLeftText(order.orderInvalidDate) + band.message }
    : band;
};

export const billTime = (bill: HKDeliveryBill) => formatTime(bill.deliveryTime, 'yyyy-MM-dd HH:mm');

export const billSummary = (bill: HKDeliveryBill) => {
  const bottles = (bill.deliveryBillProducts ?? []).reduce(
    (sum, line) => sum + (line.deliveryQuantity ?? 0),
    0,
  );
  return `${billTime(bill)} 提货${bottles}瓶，${getDepositOrderStateName(bill.deliveryState ?? '')}`;
};

export const billDestination = ({ deliveryMode, name, mobilePhone, address }: HKDeliveryBill) => {
  if (deliveryMode === 'SELF_GET') return `自提：${address ?? ''}`;
  const receiver = [name, mobilePhone, address].filter(Boolean).join(' , ');
  if (deliveryMode === 'SF_EXPRESS') return `顺丰配送：${receiver}`;
  return deliveryMode === 'SM_EXPRESS' ? `上门配送：${receiver}` : '';
};
