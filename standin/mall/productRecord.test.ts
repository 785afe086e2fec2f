import { expect, test } from 'vitest';
import { Shop } from '../shop';
import { giveCoupons } from './coupons';
import { productRecord, promotionsOf } from './productRecord';
import { couponOffers } from './seed/coupons';

const shop = new Shop();
const member = shop.member('13800138000')!;
const record = (id: number) => productRecord(shop, shop.product(id)!, member);

test.each([
  [2001, { SpecPrice: [{ Specification: 1 }, { Specification: 6 }, { Specification: 12 }] }],
  [2002, { isPlusProduct: true, PlusTipModel: { btnType: 'coupon' }, PlusBuyMethodModel: { enable: true } }],
  [2003, { IsPromotionTime: true, PromotionPrice: 388, IsShowPromotionDesc: true }],
  [2004, { Type: 3, IsOnlyTwiceCDkeyBuy: true, IsShowTotalQuantity: true }],
  [2005, { Type: 4, IsNeedCheckStorehouse: true }],
  [2006, { ProductType: 2, Price: 0, MarvessanCoupon: 0, IsWine: false, NoReasonReturn: true }],
  [2007, { IsShowCDKeyBuy: true, BuyCodeLimitQuantity: 3 }],
  [2008, { IsCombination: true, IsWine: false }],
  [2009, { StockQuantity: 0 }],
  [2010, { IsPublished: false, UnPublishShNull: true }],
  [2011, { PTempls: { length: 5 }, EndTempls: { length: 1 } }],
  [2012, { StockQuantity: 5, LimitQuantity: 2 }],
])('product %i carries its purchase rule', (id, rule) => expect(record(id)).toMatchObject(rule));

test('a pack shows its saving, and an offered coupon how many are left', () => {
  expect(record(2001).SpecPrice?.map(({ DiscountPrice }) => DiscountPrice)).toEqual([0, 120, 336]);
  const left = () => promotionsOf(shop, shop.product(2003)!, member).giveCouponPromotions?.[0]?.RemainNum;
  expect(left()).toBe(1);
  giveCoupons(member, Object.values(couponOffers));
  expect(left()).toBe(0);
});
