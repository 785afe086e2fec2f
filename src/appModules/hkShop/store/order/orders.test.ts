import type { Action } from 'redux';
import { beforeEach, expect, test } from 'vitest';
import { notifyShop } from '@/platform/backend/notifyShop';
import {
  cancelDeliveryActionStartCreate,
  checkDeliveryIsPayActionStartCreate,
  checkDeliveryProductActionStartCreate,
  type DepositCallbacks,
  deliverySubmitActionStartCreate,
} from '../deposit/actions';
import { testHkShop } from '../kit/testHkShop';
import {
  addOrderNowStart,
  addOrderStart,
  addShoppingCartByOrderStartCreater,
  checkOrderValidationStart,
  getPrivilegePreOrderResultStartCreator,
} from '../newOrder/actions';
import type { HKBuyNowParams, HKPreOrder } from '../newOrder/types';
import {
  getAlipayOrderInfoStart,
  getOrderSeriaNumbersActionStartCreater,
  getPayOrderStart,
  getUpPayOrderInfoStart,
  getWeChatPayOrderInfoStart,
} from '../payment/actions';
import {
  editOrderStartCreater,
  getOrderStateStartCreater,
  orderInfoDataActionStartCreate,
  orderListDataActionResetCreate,
  orderListDataActionStartCreate,
} from './actions';
import type { HKOrder, HKOrderListParams } from './types';

const shop = testHkShop();
const { call, callPair, state } = shop;

beforeEach(async () => void (await shop.logIn()));

const pickUp = { deliveryType: 'zt', realName: '陈嘉明', mobile: '61234567' };
const buyNow = (id: number, quantity: number, more: Partial<HKBuyNowParams> = {}) =>
  call(addOrderNowStart, { ...pickUp, saleProductIdStr: String(id), quantityStr: String(quantity), ...more });
const price = async (id: number, quantity: number, more: Partial<HKPreOrder> = {}) => {
  const reply = await callPair(getPrivilegePreOrderResultStartCreator, {
    addOrderType: 'present',
    productIdList: [id],
    quantity,
    ...more,
  });
  return { ...reply.object, message: reply.message };
};

const orders = () => state().orderListDataStore;
const loadOrders = (more: Partial<HKOrderListParams> = {}) =>
  shop.run(orderListDataActionStartCreate({ orderState: 'ALL', page: orders().page, size: 10, ...more }));
const firstPageOf = async (more: Partial<HKOrderListParams>) => {
  shop.dispatch(orderListDataActionResetCreate());
  await loadOrders(more);
  return orders().ResultData;
};

/** Resolves with what either callback gets. */
const settled = <Params extends DepositCallbacks<never>>(
  start: (params: Params) => Action,
  params: NoInfer<Params>,
) =>
  new Promise<Parameters<NonNullable<Params['successCallBack']>>[0]>(resolve =>
    shop.dispatch(start({ ...params, successCallBack: resolve, errorCallBack: resolve })),
  );

const pay = async (serialNumber: string) => {
  const { data } = await call(getWeChatPayOrderInfoStart, { serialNumber });
  await notifyShop(data?.prepayId ?? '', 'paid');
};

test.each<[string, number, number, Partial<HKPreOrder>, object]>([
  ['a price in its window', 8003, 2, {}, { finalPrice: 736 }],
  ['a window that is over', 8005, 1, {}, { finalPrice: 600, totalPoint: 6 }],
  ['an invitation code', 8008, 2, { isPurchaseWithCode: true }, { finalPrice: 1960 }],
  ['points and cash', 8006, 2, {}, { finalPrice: 176, totalNpoint: 1600 }],
  [
    'the best coupon, and no more wine cash than there is',
    8201,
    6,
    { autoSelectCoupon: true, wineCash: 500 },
    { couponSave: 450, wineCashSave: 300, finalPrice: 2250, supportDeposit: true },
  ],
  ['half a case in a group buy', 8204, 6, { spellOrder: true }, { finalPrice: 1500 }],
  ['half a case alone', 8204, 6, {}, { message: '当前商品起购12瓶' }],
  ['a quantity off the step', 8202, 20, {}, { message: '购买数量无效' }],
  ['a wine for a higher rank', 8015, 1, {}, { message: '您的会员等级暂不能购买此商品' }],
])('pricing: %s', async (_, id, quantity, more, expected) =>
  expect(await price(id, quantity, more)).toMatchObject(expected),
);

test('a rank’s discount and the loyalty reward are in the order as they were in the price', async () => {
  await shop.logIn('13800138001');
  expect(await price(8012, 2)).toMatchObject({ vipSave: 150, feedbackCashSave: 57, finalPrice: 2793 });
  const { seriaNumbers } = await buyNow(8012, 2);
  expect((await call(getPayOrderStart, { serialNumber: seriaNumbers! })).object?.factPrice).toBe(2793);
});

test('a cart order follows two refreshes; futures become one order each and are paid together', async () => {
  const params = { ...pickUp, shoppingCartIdStr: '15,16,', email: 'chan@example.org', wineCash: 101 };
  const { id, seriaNumbers, factPrice } = await call(addOrderStart, params);
  const sent = (await shop.requests('/web/')).map(({ path, body }) => [path.split('/web/')[1], body]);
  expect(sent).toMatchObject([
    ['getLoginSubject', {}],
    ['getLoginSubject', {}],
    ['order/addOrder/v1', { couponId: [], spellOrder: false }],
  ]);
  expect(await call(addOrderStart, params)).toMatchObject({
    operator: false,
    errorMsg: '购物车已变更，请返回重新选择',
  });

  const serialNumber = seriaNumbers!;
  const states = () =>
    Promise.all(
      (id as number[]).map(async orderId => (await call(getOrderStateStartCreater, { orderId })).object),
    );
  for (const form of [serialNumber, encodeURIComponent(serialNumber)])
    expect((await call(getPayOrderStart, { serialNumber: form })).object?.factPrice).toBe(factPrice);
  expect((await call(getAlipayOrderInfoStart, { serialNumber })).operator).toBe(true);
  expect(await states()).toEqual(['NotPay', 'NotPay']);
  await pay(serialNumber);
  expect(await states()).toEqual(['Paid', 'Paid']);
  expect((await call(checkOrderValidationStart, { serialNumber })).code).toBe(103);
  for (const start of [getWeChatPayOrderInfoStart, getUpPayOrderInfoStart])
    expect(await call(start, { serialNumber })).toMatchObject({ operator: false, errorMsg: '订单已支付' });
});

test('plain serial numbers merge, and only the encrypted one pays', async () => {
  const numbers = (await firstPageOf({ orderState: 'NotPay' })).map(order => order.seriaNumber!);
  expect((await call(checkOrderValidationStart, { serialNumber: numbers[0]! })).operator).toBe(false);
  await pay(
    (await call(getOrderSeriaNumbersActionStartCreater, { seriaNumbers: numbers.join(',') })).object!,
  );
  expect(await firstPageOf({ orderState: 'NotPay' })).toEqual([]);
});

test('cancelling gives back stock, invitation code and wine cash', async () => {
  const order = () => buyNow(8008, 3, { code: '20231234', wineCash: 300 });
  const { id } = await order();
  expect((await order()).errorMsg).toBe('邀请码已使用');
  await call(editOrderStartCreater, { id: id![0]!, operation: 'cancel' });
  expect(await order()).toMatchObject({ operator: true, factPrice: 2640 });
});

test('13 orders come in two pages, and again after a refresh, none twice', async () => {
  const counts = [];
  for (const _ of ['open', 'refresh']) {
    shop.dispatch(orderListDataActionResetCreate({ keepRows: true }));
    counts.push(orders().ResultData.length);
    for (const _ of [0, 1]) {
      await loadOrders();
      counts.push(orders().ResultData.length);
    }
  }
  expect(counts).toEqual([0, 10, 13, 13, 10, 13]);
  expect(new Set(orders().ResultData.map(order => order.orderId)).size).toBe(13);
  expect((await shop.requests('getOrderList')).map(({ query }) => query.page)).toEqual(['0', '1', '0', '1']);
});

test('buy again reports a refusal as a failure', async () => {
  const buyAgain = async (orderState: string) =>
    call(addShoppingCartByOrderStartCreater, { orderId: (await firstPageOf({ orderState }))[0]!.orderId! });
  expect(await buyAgain('Complete')).toEqual({ code: 10001 });
  expect(await buyAgain('Invalid')).toEqual({ code: 10002, message: expect.stringContaining('已售罄') });
});

test('overdue wine is collected for its fee, which is paid under the number in the message', async () => {
  const { orderId, depositId } = (await firstPageOf({ isStorageOrder: true }))[1]!;
  const bottles = (num: number) => [{ saleProductId: 8201, num }];
  const check = (num: number) =>
    settled(checkDeliveryProductActionStartCreate, { orderId, deliveryProducts: bottles(num) });
  expect(await check(5)).toEqual({ errorMsg: '提货数量超过寄存数量' });
  expect(await check(1)).toMatchObject({ isCharge: true, deliveryPrice: 35 });

  const collection = {
    depositId,
    deliveryMode: 'SELF_GET',
    name: '陈嘉明',
    mobilePhone: '61234567',
    reserveTime: '明天',
    deliveryProductVos: bottles(1),
    depositPoint: 0,
  } as const;
  expect(
    await settled(deliverySubmitActionStartCreate, { ...collection, deliverySubmitType: 'Free' }),
  ).toEqual({ errorMsg: '寄存费已变更，请重新确认' });
  const { message } = await settled(deliverySubmitActionStartCreate, {
    ...collection,
    deliverySubmitType: 'Price',
    depositFee: 35,
  });
  expect((await settled(checkDeliveryIsPayActionStartCreate, { depositId: depositId! })).code).toBe(10002);
  await pay(message!);
  const payState = await call(getOrderStateStartCreater, {
    isDepositOrderPay: true,
    encryptSeriaNumber: message,
  });
  expect(payState.object).toMatchObject({ paySuccess: true, isSendDeliveryCoupon: true });

  const record = await new Promise(successCallBack =>
    shop.dispatch(
      orderInfoDataActionStartCreate({ orderId: depositId!, isStorageOrder: true, successCallBack }),
    ),
  );
  expect(record).toMatchObject({
    orderState: 'DEPOSITING',
    SaleProductList: [{ deliveryQuantity: 3 }, { deliveryQuantity: 0 }],
  });
});

test('orders that are confirmed for storage become storage records', async () => {
  const orderNo = (await firstPageOf({ orderState: 'ToConfirm' })).map(order => order.seriaNumber).join(',');
  await settled(deliverySubmitActionStartCreate, {
    ...pickUp,
    deliveryType: 'st',
    orderNo,
    deliverySubmitType: 'ConfirmOrder',
  });
  expect(await firstPageOf({ orderState: 'ToConfirm' })).toEqual([]);
  expect(await firstPageOf({ isStorageOrder: true })).toHaveLength(5);
});

test('a cancelled collection frees its storage record for the next one', async () => {
  const depositId = (await firstPageOf({ isStorageOrder: true }))[1]!.depositId!;
  await settled(deliverySubmitActionStartCreate, {
    depositId,
    deliverySubmitType: 'Price',
    deliveryMode: 'SELF_GET',
    name: '陈嘉明',
    mobilePhone: '61234567',
    reserveTime: '明天',
    deliveryProductVos: [{ saleProductId: 8201, num: 1 }],
    depositFee: 35,
    depositPoint: 0,
  });
  const { deliveryBills } = await new Promise<HKOrder>(successCallBack =>
    shop.dispatch(
      orderInfoDataActionStartCreate({ orderId: depositId, isStorageOrder: true, successCallBack }),
    ),
  );
  const deliveryId = deliveryBills!.find(bill => bill.deliveryState === 'TO_BE_PAY')!.deliveryId!;
  const cancel = async () => (await settled(cancelDeliveryActionStartCreate, { deliveryId })).code;
  expect([await cancel(), await cancel()]).toEqual([10001, 10002]);
  expect((await settled(checkDeliveryIsPayActionStartCreate, { depositId })).code).toBe(10001);
});

test('half a case waits for its group, also when it is to be stored', async () => {
  const waiting = async () => (await firstPageOf({ orderState: 'Paid', spellOrder: true })).length;
  const before = await waiting();
  await pay((await buyNow(8205, 3, { spellOrder: true, deliveryType: 'st' })).seriaNumbers!);
  expect(await waiting()).toBe(before + 1);
  expect(orders().ResultData[0]).toMatchObject({ spellOrderState: 'waiting', canCancelSpell: true });
});
