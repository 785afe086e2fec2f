import type { PricedLine } from './checkout';
import type { CouponTerms } from './seed/coupons';
import { daysAgo } from './seed/dates';

const VALID_DAYS = 30;

export interface Coupon extends CouponTerms {
  state: 'useable' | 'used' | 'expired';
}

interface Holder {
  coupons: Coupon[];
}

/** A coupon that was given so many days ago. */
export const issued = (terms: CouponTerms, days = 0): Coupon => ({
  ...terms,
  StartTime: daysAgo(days).slice(0, 10),
  ExpireTime: daysAgo(days - VALID_DAYS).slice(0, 10),
  state: days > VALID_DAYS ? 'expired' : 'useable',
});

/** How many more the member can claim. */
export const claimable = ({ coupons }: Holder, { Id, each = 1 }: CouponTerms) =>
  each - coupons.filter(coupon => coupon.Id === Id).length;

/** Gives one of each that the member never had, and returns those. */
export const giveCoupons = (member: Holder, offered: CouponTerms[]): Coupon[] => {
  const given = offered.filter(({ Id }) => !member.coupons.some(held => held.Id === Id));
  const coupons = given.map(terms => issued(terms));
  member.coupons.push(...coupons);
  return coupons;
};

/** A fixed amount; a discount has none. */
export const moneyOff = ({ AppOffSetMoney, ReduceMoney }: CouponTerms) => AppOffSetMoney ?? ReduceMoney ?? 0;

/** What a coupon takes off these goods. What is paid with points doesn't count. */
export const savingOf = (coupon: CouponTerms, lines: PricedLine[]): number => {
  const { shop, regionId, from = 0, HighDiscount } = coupon;
  const covered = lines
    .filter(
      ({ product: { type, wine }, points }) =>
        type === shop && !points && (!regionId || wine?.regionId === regionId),
    )
    .reduce((sum, { price, quantity }) => sum + price * quantity, 0);
  if (covered < from) return 0;
  return HighDiscount
    ? Math.round(covered * (10 - HighDiscount) * 10) / 100
    : Math.min(moneyOff(coupon), covered);
};
