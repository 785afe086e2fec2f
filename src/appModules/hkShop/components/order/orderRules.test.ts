import { expect, test } from 'vitest';
import { orderActionType as Action } from '../../constants/hkConstants';
import type { HKOrder } from '../../store/order/types';
import { cardStateText, getActionListByOrderState, orderInfoParams, savingsText } from './orderRules';

const stored = { depositId: 7, depositState: 'DEPOSITING' };
const collecting = { ...stored, deliveryId: 3, deliveryState: 'TO_BE_PAY', depositFee: 0 };

test.each<[HKOrder, string, (keyof typeof Action)[]]>([
  [
    { orderState: 'NotPay', spellOrder: true, canCancelSpell: true },
    '待付款',
    ['cancleOrder', 'toPay', 'cancelSpellOrder'],
  ],
  [{ orderState: 'NotPay', storageOrder: true }, '待付款（寄存单）', ['cancleOrder', 'toPay']],
  [{ orderState: 'Paid' }, '待发货', []],
  [{ orderState: 'Paid', toConfirm: true, storageOrder: true }, '待确认', ['toConfirm']],
  [{ orderState: 'Paid', spellOrder: true, spellOrderState: 'waiting' }, '待拼购', []],
  [{ orderState: 'Shipped', storageOrder: true }, '寄存中', ['confirmReceipt']],
  [{ orderState: 'Invalid' }, '已失效', ['deleteOrder', 'buyAgain']],
  [{ orderState: 'Unheard' }, '已失效', []],
  [{ ...stored, depositState: 'TO_BE_PAY' }, '待付款', ['depositToPay']],
  [collecting, '寄存中', ['depositToDelivery', 'depositCancelDelivery']],
  [{ ...collecting, depositPoint: 200 }, '寄存中', ['depositToDelivery', 'depositCancelDelivery']],
  [
    { ...collecting, depositFee: 35 },
    '寄存中',
    ['depositToDelivery', 'depositCancelDelivery', 'depositFeeToPay'],
  ],
])('%j', (order, state, actions) => {
  expect(cardStateText(order)).toBe(state);
  expect(getActionListByOrderState(order)).toEqual(actions.map(name => Action[name]));
});

test('a storage card opens its record only once it is paid', () => {
  expect(orderInfoParams({ ...stored, orderId: 1 })).toEqual({ orderId: 7, isStorageOrder: true });
  expect(orderInfoParams({ ...stored, orderId: 1, depositState: 'TO_BE_PAY' })).toEqual({ orderId: 1 });
});

test('the totals name only savings that were made', () =>
  expect(savingsText({ couponSave: 50, wineCashSave: 0, point: 15 })).toBe(' + 代金券50(可获得15积分)'));
