import type { PopupCouponItem } from '@/store/popup/records';
import { type Channel, channels } from './products';

/** What a coupon is good for. */
export interface CouponTerms extends PopupCouponItem {
  Id: number;
  CouponCategoryName: string;
  /** The shop whose products it covers. */
  shop: Channel;
  /** Covers only wines of this region. */
  regionId?: number;
  /** What the covered products cost at least. */
  from?: number;
  /** How many a member can claim, if more than one. */
  each?: number;
}

export const memberCoupon: CouponTerms = {
  Id: 701,
  Category: 1,
  CouponCategoryName: '会员商城代金券',
  Description: '现货满1000元可用，积分商品除外',
  AppOffSetMoney: 100,
  shop: channels.stock,
  from: 1000,
};

export const burgundyCoupon: CouponTerms = {
  Id: 702,
  Category: 2,
  CouponCategoryName: '勃艮第专场折扣券',
  Description: '限勃艮第产区现货',
  HighDiscount: 8.5,
  shop: channels.stock,
  regionId: 102,
};

/** The cross-border shop greets new members with it. */
export const welcomeCoupon: CouponTerms = {
  Id: 703,
  Category: 3,
  CouponCategoryName: '跨境商城满减券',
  Description: '满800元减60元',
  ReduceMoney: 60,
  shop: channels.crossBorder,
  from: 800,
};

export const birthdayCoupons: CouponTerms[] = [
  { Id: 7201, CouponCategoryName: '跨境生日券', HighDiscount: 8, shop: channels.crossBorder },
  { Id: 7202, CouponCategoryName: '现货生日券', HighDiscount: 8.5, shop: channels.stock },
].map(terms => ({ ...terms, Category: 2, Description: '生日礼遇' }));

/** What product pages offer, by the code that their buttons send. */
export const couponOffers: Record<string, CouponTerms> = {
  STOCK50: {
    Id: 7101,
    Category: 3,
    CouponCategoryName: '现货满减券',
    Description: '满500元可用',
    ReduceMoney: 50,
    shop: channels.stock,
    from: 500,
  },
  CROSS95: {
    Id: 7102,
    Category: 2,
    CouponCategoryName: '跨境折扣券',
    Description: '跨境商城全场可用',
    HighDiscount: 9.5,
    shop: channels.crossBorder,
    each: 2,
  },
};
