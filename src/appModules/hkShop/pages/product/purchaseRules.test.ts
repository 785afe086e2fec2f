import { expect, test } from 'vitest';
import type { HKSaleProduct } from '../../store/product/types';
import { type Buyer, getShowFooterActionType, halfCase, orderOf } from './purchaseRules';

type Fields = Partial<HKSaleProduct>;

const wine = (fields: Fields): HKSaleProduct => ({
  id: 1,
  publish: true,
  stock: 50,
  price: 1200,
  saleProductType: 'SPOT',
  ...fields,
});
const byCase: Fields = { saleProductType: 'OVERSEA', boxSell: true, bottleQuantity: 6 };
const codeOnly: Fields = { codeActivite: true, showPrice: false };
const guest = { isLoggedIn: false };
const ranked = (rank?: string) => ({ isLoggedIn: true, rank });

test.each<[string, Fields, Buyer]>([
  ['OffShelf', { publish: false, stock: 0 }, guest],
  ['SellOut', { stock: null }, guest],
  ['SellOut', { ...byCase, stock: 5 }, guest],
  ['SellOut', { ...byCase, quota: 5 }, guest],
  ['SellOut', { ...byCase, spellSale: true, stock: 2 }, guest],
  ['SpellSale', { ...byCase, spellSale: true, stock: 5 }, guest],
  ['SpellSaleAndFullSale', { ...byCase, spellSale: true, accountRankTypeForbidden: 'VIP' }, guest],
  ['Default', { spellSale: true }, guest],
  ['CodeOnlySell', codeOnly, guest],
  ['Default', { codeActivite: true }, guest],
  ['Login', { accountRankTypeForbidden: 'VIPPlus' }, guest],
  ['Vip', { ...codeOnly, accountRankTypeForbidden: 'VIP' }, ranked('NORMAL')],
  ['VIPPlus', { accountRankTypeForbidden: 'VIPPlus' }, ranked('VIP')],
  ['Default', { accountRankTypeForbidden: 'VIP' }, ranked('VIPPlus')],
  ['Default', { accountRankTypeForbidden: 'VIP' }, ranked()],
])('the footer is %s for %j', (expected, fields, buyer) =>
  expect(getShowFooterActionType(wine(fields), buyer)).toBe(expected),
);

test('half of an odd case is whole bottles', () =>
  expect(halfCase(wine({ ...byCase, bottleQuantity: 3 }))).toBe(1));

const benefits = [{ accountRankType: 'VIP', discount: 0.95, point: 10 }];
const code = { codeActivite: true, codePrice: 980 };
const timed = (vipPriceEndTime: number) => ({
  saleType: 'vip',
  vipPrice: 1000,
  vipPriceStartTime: 1,
  vipPriceEndTime,
});

test.each<[string, Fields, boolean, string]>([
  ['the code price with a code', code, true, '1960.00'],
  ["the rank's price without one", code, false, '2280.00'],
  ['a special price in its window', timed(Date.now() + 60_000), false, '2000.00'],
  ["the rank's price after the window, code or not", timed(2), true, '2280.00'],
])('an order takes %s', (_, fields, hasCode, totalPrice) =>
  expect(orderOf(wine({ ...fields, benefits }), { quantity: 2, rank: 'VIP', hasCode })).toMatchObject({
    totalPrice,
    productQuantity: 2,
  }),
);
