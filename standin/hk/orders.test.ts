import { expect, test } from 'vitest';
import { Shop } from '../shop';
import { HkShop } from './HkShop';
import { addOrder, deliveryOf, listNameOf, payOrder } from './orders';
import { lineOf } from './pricing';
import { seedHkProducts } from './seed/products';
import { addBill, completeBill } from './storage';

const setUp = () => {
  const hk = new HkShop(seedHkProducts(new Shop()), []);
  const account = hk.openAccount('13800138009');
  const order = (deliveryType: 'zt' | 'st', quantity: number) =>
    addOrder(
      hk,
      account,
      [lineOf(hk.product(8012), quantity, account)],
      {},
      deliveryOf(account, { deliveryType, realName: '陈嘉明', mobile: '13800138009' }),
    );
  return { hk, account, order };
};

test('what is paid counts towards the rank, which lowers the next price', () => {
  const { hk, account, order } = setUp();
  const rank = () => [account.profile.accountRankType, account.profile.nextGradeValue];
  const prices = [1, 1, 12].map(quantity => {
    const next = order('zt', quantity);
    payOrder(hk, account, next);
    return [next.factPrice, ...rank()];
  });
  expect(prices).toEqual([
    [1500, 'NORMAL', 500],
    [1500, 'VIP', 17_000],
    [17_100, 'VIPPlus', 79_900],
  ]);
});

test('a stored order stays among the paid ones until all its wine is collected', () => {
  const { hk, account, order } = setUp();
  const stored = order('st', 3);
  payOrder(hk, account, stored);
  const lists = [1, 2].map(num => {
    const before = listNameOf(stored);
    const deliveryProductVos = [{ saleProductId: 8012, num }];
    const bill = addBill(hk, account, account.deposits[0]!, {
      deliveryMode: 'SELF_GET',
      name: '陈嘉明',
      mobilePhone: '13800138009',
      deliveryProductVos,
    });
    completeBill(hk, account, bill);
    return before;
  });
  expect([...lists, listNameOf(stored)]).toEqual(['Paid', 'Paid', 'Complete']);
});
