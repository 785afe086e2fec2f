import type { HKOrder } from '@/appModules/hkShop/store/order/types';
import { hkPickUpPoint } from '@/config/settings';
import { changeWineCash, grantCoupon } from '../account';
import type { HkShop } from '../HkShop';
import { addOrder, deliveryOf, storeOrder } from '../orders';
import { lineOf } from '../pricing';
import { rankFields } from '../ranks';
import { addBill } from '../storage';
import type { Account, CouponPlan, Deposit } from '../types';
import { daytimeAgo, inDays, numberOf } from '../units';

const PASSWORD = 'grape-2026';

type Item = [productId: number, quantity: number];

export const seedAccounts = (hk: HkShop) => {
  seedRegular(hk, hk.openAccount('13800138000', PASSWORD));
  seedPlusMember(hk, hk.openAccount('13800138001', PASSWORD));
  Object.assign(hk.openAccount('13800138002', PASSWORD).profile, {
    ...rankFields('BlackGold', 68_000),
    vipExpiredTime: inDays(200),
  });
  hk.openAccount('61234567', PASSWORD).profile.email = 'chan@example.com';
};

const addAddress = (hk: HkShop, account: Account, accountName: string, mobilePhone: string, detail: string) =>
  account.addresses.push({
    id: hk.nextId(),
    appellation: '先生',
    accountName,
    mobilePhone,
    localArea: '',
    postalAddress: `香港特别行政区${detail}`,
    defaultAddress: !account.addresses.length,
  });

const addCoupons = (hk: HkShop, account: Account, ids: number[]) =>
  ids.map(id => grantCoupon(hk, account, hk.coupons.find(plan => plan.id === id) as CouponPlan));

/** An order of some days ago. Its bottles have left the stock already. */
const pastOrder = (
  hk: HkShop,
  account: Account,
  days: number,
  orderState: string,
  items: Item[],
  fields: HKOrder = {},
) => {
  const lines = items.map(([id, quantity]) => lineOf(hk.product(id), quantity, account));
  const order = addOrder(
    hk,
    account,
    lines,
    {},
    deliveryOf(account, { deliveryType: 'sf', addressId: account.addresses[0]?.id }),
    days < 1 ? inDays(-days) : daytimeAgo(days),
  );
  const isPaid = !['NotPay', 'Cancelled', 'Invalid'].includes(orderState);
  return Object.assign(order, { orderState, payTime: isPaid ? order.orderTime + 180_000 : null }, fields);
};

const noAddress = { address: null };
const toConfirm = { ...noAddress, toConfirm: true };
const waitingForGroup = {
  spellOrder: true,
  spellOrderState: 'waiting',
  canCancelSpell: true,
  leftSpellNum: 6,
};

const seedRegular = (hk: HkShop, account: Account) => {
  account.nickName = '林疏影';
  Object.assign(account.profile, {
    point: 3200,
    ...rankFields('NORMAL', 1200),
    selfGetGoodsInfo: { realName: '陈嘉明', mobile: '13800138000' },
  });
  addAddress(hk, account, '陈嘉明', '13800138000', '九龙尖沙咀弥敦道88号12楼B室');
  addAddress(hk, account, '李婉仪', '62345678', '湾仔轩尼诗道120号8楼');

  const cart: Item[] = [
    [8001, 2],
    [8003, 1],
    [8017, 1],
    [8201, 6],
    [8101, 1],
    [7304, 2],
  ];
  account.cart = cart.map(([id, quantity], index) => ({ id: 11 + index, product: hk.product(id), quantity }));

  for (const coupon of addCoupons(hk, account, [5])) coupon.isUsed = true;
  addCoupons(hk, account, [6, 4, 3, 2, 1]);

  account.codes = [
    { id: 1, code: '20231234', productIds: [8008], bottles: 3, endTime: inDays(30) },
    { id: 2, code: '20235678', productIds: [8008, 8009], bottles: 1, endTime: inDays(45) },
    { id: 3, code: '20220011', productIds: [8008], bottles: 1, endTime: inDays(10), isUsed: true },
    { id: 4, code: '20210022', productIds: [8009], bottles: 1, endTime: inDays(-40) },
  ];

  changeWineCash(account, 60, '注册礼遇', daytimeAgo(710));
  for (let month = 12; month > 0; month--) {
    changeWineCash(account, 100, '兑换码充值', daytimeAgo(20 * month));
    changeWineCash(account, -80, '购酒抵扣', daytimeAgo(20 * month - 6));
  }

  const order = (days: number, state: string, items: Item[], fields?: HKOrder) =>
    pastOrder(hk, account, days, state, items, fields);
  const stored = (days: number, items: Item[], freeDays: number) => {
    const origin = order(days, 'Paid', items, noAddress);
    origin.isDeleted = true;
    return storeOrder(hk, account, origin, inDays(freeDays));
  };
  const collect = (deposit: Deposit, num: number, days: number) => {
    const bill = addBill(hk, account, deposit, {
      deliveryMode: 'SF_EXPRESS',
      addressId: account.addresses[0]?.id,
      deliveryProductVos: [{ saleProductId: deposit.SaleProductList[0]?.saleProductId ?? 0, num }],
    });
    bill.deliveryState = 'COMPLETED';
    bill.deliveryTime = daytimeAgo(days);
    bill.deliveryNo = numberOf('TH', bill.deliveryId ?? 0, bill.deliveryTime);
  };
  collect(stored(700, [[8205, 6]], -335), 6, 400);
  collect(
    stored(
      505,
      [
        [8201, 6],
        [8018, 2],
      ],
      -140,
    ),
    2,
    200,
  );
  stored(
    65,
    [
      [8202, 12],
      [8012, 3],
    ],
    300,
  );

  order(60, 'Complete', [
    [8001, 6],
    [8018, 1],
  ]);
  order(48, 'RevokeOrder', [[8012, 1]]);
  order(40, 'Invalid', [[8013, 1]]);
  order(33, 'Cancelled', [[8019, 2]]);
  order(26, 'PaidExceptionOrder', [[8005, 1]]);
  order(20, 'Paid', [[8201, 6]], toConfirm);
  order(18, 'Paid', [[8202, 12]], toConfirm);
  order(6, 'Shipped', [[8002, 2]]);
  order(3, 'Paid', [[8204, 6]], waitingForGroup);
  order(1, 'Paid', [[8010, 1]], { selfGet: true, orderSelfGetAddress: hkPickUpPoint.id, ...noAddress });
  order(0.03, 'NotPay', [[8101, 1]]);
  order(0.02, 'NotPay', [
    [8018, 1],
    [8003, 2],
  ]);
  order(0.01, 'NotPay', [[8012, 1]]);
};

const seedPlusMember = (hk: HkShop, account: Account) => {
  account.nickName = '沈砚';
  Object.assign(account.profile, {
    email: 'wong@example.com',
    ...rankFields('VIP', 8000),
    point: 12_000,
    availableCashLimit: 300,
    vipExpiredTime: inDays(180),
  });
  addAddress(hk, account, '黄志伟', '13800138001', '中环皇后大道中30号20楼');
  addCoupons(hk, account, Array(13).fill(10));
  pastOrder(hk, account, 400, 'Paid', [[7301, 3]], toConfirm);
  pastOrder(hk, account, 30, 'Cancelled', [[8205, 3]], { spellOrder: true, spellOrderState: 'timeout' });
  pastOrder(hk, account, 2, 'PaidNotCompleted', [[8019, 2]]);
  pastOrder(hk, account, 0.01, 'NotPay', [[8204, 6]], waitingForGroup);
};
