interface Counts {
  cartProductSum?: number;
  NotPayOrderCount?: number;
  BuyCodeCount?: number;
  CouponCount?: number;
}

export const tabBadge = (
  type: string,
  { cartProductSum = 0, NotPayOrderCount = 0, BuyCodeCount = 0, CouponCount = 0 }: Counts,
): number | 'dot' | undefined => {
  if (type === 'Cart' && cartProductSum > 0) return cartProductSum;
  if (type !== 'ShopMemberCenter') return undefined;
  if (BuyCodeCount > 0 || CouponCount > 0) return 'dot';
  return NotPayOrderCount > 0 ? NotPayOrderCount : undefined;
};
