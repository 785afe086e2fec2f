import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import type { HKSaleProduct } from '../store/product/types';
import { SaleProductPriceModel } from './SaleProductPriceModel';

const now = new Date(2023, 2, 1, 9, 5).getTime();
beforeAll(() => void vi.useFakeTimers({ now }));
afterAll(() => void vi.useRealTimers());

type Product = Partial<HKSaleProduct>;
const benefits = [
  { accountRankType: 'VIP', discount: 0.95, point: 7 },
  { accountRankType: 'VIP', discount: 0.9, point: 9 },
];
const wine = (fields: Product): Product => ({ price: 101, benefits, ...fields });
const vip = (vipPriceStartTime: number | null, vipPriceEndTime: number) =>
  ({ saleType: 'vip', vipPrice: 80, vipPriceStartTime, vipPriceEndTime }) satisfies Product;
const future = { futurePrices: [{ startTime: now - 1, endTime: now + 1, price: 70 }] };

test.each<[string, Product, string, number, number, number]>([
  ['list price', { saleType: 'pr' }, '香港商城价', 101, 95.95, 7],
  ['list price with a caption of its own', { saleType: 'pr', priceName: '特价' }, '特价', 101, 95.95, 7],
  ['window of this very moment', vip(now, now), '限时优惠价', 80, 80, 0],
  ['window to come', vip(now + 1, now + 9), '香港商城价', 101, 95.95, 7],
  ['window that is over', { ...vip(now - 9, now - 1), priceName: '特价' }, '香港商城价', 101, 95.95, 7],
  ['past end without a start', vip(null, now - 1), '限时优惠价', 80, 80, 0],
  ['end of 0', vip(now - 1, 0), '限时优惠价', 80, 80, 0],
  ['app price of 0', { saleType: 'app', appPrice: 0 }, 'APP专享价', 0, 0, 0],
  ['missing app price', { saleType: 'app' }, '香港商城价', 101, 101, 0],
  ['futures before app', { ...future, saleType: 'app', appPrice: 90 }, '期酒限时价', 70, 70, 0],
  ['code not accepted yet', { ...future, codeActivite: true, codePrice: 60 }, '香港商城价', 101, 95.95, 7],
  ['plus', { saleType: 'plus', activitePrice: 85 }, '香港商城价', 85, 95.95, 7],
  ['plus without its price', { saleType: 'plus', activitePrice: 0 }, '香港商城价', 101, 95.95, 7],
])('%s', (_, fields, priceName, listed, ordered, point) => {
  expect(SaleProductPriceModel.forList(wine(fields))).toMatchObject({ priceName, price: listed });
  const model = new SaleProductPriceModel(wine(fields));
  model.checkOrderPrice(wine(fields), 'VIP');
  expect(model).toMatchObject({ price: ordered, point });
});

test('a code price holds only for an accepted code', () => {
  const product = wine({ codeActivite: true, codePrice: 60 });
  const model = new SaleProductPriceModel(product);
  model.effectiveActivity = true;
  model.checkOrderPrice(product, 'VIP');
  expect(model.price).toBe(60);
  model.setPrice11(product, 'VIP');
  expect(model.price).toBe(101);
  model.setPrice11(product, true);
  expect(model.price).toBe(60);
});

test('only the minutes of a window are padded', () =>
  expect(new SaleProductPriceModel(vip(now, 0))).toMatchObject({
    activityStartTimeDes: '2023年3月1日9:05',
    activityEndTimeDes: '',
  }));

const byBox = { saleProductType: 'OVERSEA', boxSell: true, bottleQuantity: 6 } as const;
test.each<[Product, number[]]>([
  [{ saleProductType: 'SPOT', quota: 0, stock: 7 }, [1, 1, 7]],
  [{ ...byBox, stock: 4 }, [6, 6, 6]],
  [{ ...byBox, stock: 20 }, [6, 6, 18]],
  [{ ...byBox, stock: 100, quota: 13 }, [6, 6, 12]],
])('minimum, step and maximum of %j', (product, limits) => {
  const { minAccount, addAccount, maxAccount } = new SaleProductPriceModel(product);
  expect([minAccount, addAccount, maxAccount]).toEqual(limits);
});
