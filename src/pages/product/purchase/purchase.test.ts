import { expect, test } from 'vitest';
import type { ProductDetailModel } from '@/store/productDetail/records';
import { buyNowPage, type Order, twiceBuyPage } from './confirmPages';
import { purchaseButtons } from './purchaseButtons';
import { confirmRefusal, stepRefusal, stockText } from './purchaseQuantity';

type Fields = Partial<ProductDetailModel>;
const productOf = (fields: Fields): ProductDetailModel => ({
  Id: 7,
  Type: 1,
  Name: '酒',
  IsWine: true,
  IsPublished: true,
  StockQuantity: 13,
  ...fields,
});
const sixPack = { SpecPrice: [{ SpecStr: '6支装', Specification: 6, Price: 1 }] };
const limits = { LimitQuantity: 2, BuyCodeLimitQuantity: 4, BuyCodeLimitQuantityDes: '每码4瓶' };

test.each<[string, Fields, number, boolean, string?, string?]>([
  ['the whole stock', {}, 13, false, undefined, undefined],
  ['all whole packs', sixPack, 2, false, undefined, undefined],
  ['more packs than the stock fills', sixPack, 3, false, '库存不足', '库存不足'],
  ['at the limit', limits, 2, false, undefined, undefined],
  ['above the limit', limits, 3, false, '该次限购数量2', '该次限购数量2'],
  ['a code lifts it', limits, 3, true, undefined, undefined],
  ['above the stock and a lower limit', limits, 14, false, '该次限购数量2', '该次限购数量2'],
  ['above the stock and a higher limit', { LimitQuantity: 20 }, 21, false, '库存不足', '库存不足'],
  ["above the code's limit", limits, 5, true, '每码4瓶', undefined],
  ['none', {}, 0, false, undefined, '购买数量必须大于0'],
])('quantity: %s', (_, fields, quantity, hasCode, onStep, onConfirm) => {
  expect(stepRefusal(productOf(fields), 0, quantity, hasCode)).toBe(onStep);
  expect(confirmRefusal(productOf(fields), 0, quantity, hasCode)).toBe(onConfirm);
});

test.each<[Fields, string]>([
  [sixPack, '库存 2'],
  [{ StockQuantity: 60 }, '库存 60 瓶'],
  [{ StockQuantity: 61, Type: 3 }, '可售 60+ 瓶'],
  [{ StockQuantityDesc: '充足', IsCombination: true }, '库存 充足'],
])('stock text %#', (fields, text) => expect(stockText(productOf(fields), 0)).toBe(text));

test.each<[Fields, number, string[]]>([
  [{ IsPublished: false }, 0, ['(已售罄)']],
  [{ IsPublished: false }, 1, ['(未上架)']],
  [{}, 1, ['加入购物车', '立即购买']],
  [{ VipBuy: true }, 1, ['(仅限VIP购买)', '立即购买']],
  [{ ProductType: 2, VipBuy: true }, 1, ['立即兑换']],
  [{ NoCanAddCart: true, IsNotSeparateBuy: true }, 1, []],
])('buttons %#', (fields, stock, texts) =>
  expect(
    purchaseButtons(productOf(fields), stock).map(({ text, kind }) => (kind ? text : `(${text})`)),
  ).toEqual(texts),
);

test.each<[Fields, Partial<Order>, string]>([
  [{}, { spec: 6 }, 'ImmediateConfirm?productId=7&quantity=3&cartType=&spec=6&storeId=5'],
  [
    { Type: 3 },
    { buyPlusType: 0 },
    'ImmediateConfirm?productId=7&quantity=3&cartType=Expect&spec=1&buyPlusType=0&storeId=5',
  ],
  [
    { Type: 4 },
    { buycode: 'a&spec=9' },
    'ImmediateConfirm?productId=7&quantity=3&cartType=CrossBorder&buycode=a%26spec%3D9',
  ],
  [
    { ProductType: 2 },
    { buycode: 'a' },
    'ActivityConfirm?ids=7&quantity=3&cartType=&isCheckCoupon=true&spec=1',
  ],
])('buy-now address %#', (fields, order, address) =>
  expect(
    buyNowPage(productOf(fields), { quantity: '3', spec: 1, storeId: 5, ...order }).url?.split('/order/')[1],
  ).toBe(address),
);

test.each([
  [1, 0],
  [3, 2],
  [4, 4],
])('a twice-buy of type %i has cart type %i', (Type, cartType) =>
  expect(twiceBuyPage(productOf({ Type }), 6, 'A#1').url).toContain(
    `&quantity=6&cartType=${cartType}&twiceBuyCode=A%231`,
  ),
);
