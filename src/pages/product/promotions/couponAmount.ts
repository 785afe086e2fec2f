import type { CouponOffer } from '@/store/productDetail/records';
import { numberOf } from '../productModel';

/** The big figure of a ticket, and the small line below it. */
export const couponAmount = (coupon: CouponOffer): { figure?: string; condition?: string } => {
  const { OffSetMoney = 0, HighDiscount = '', HighMoney, ReduceMoney = 0, FullMoney } = coupon;
  switch (coupon.Category) {
    case 1:
      return { figure: `￥${OffSetMoney}` };
    case 2:
      return {
        figure: `${HighDiscount}折`,
        condition: numberOf(HighMoney) ? `最高减${HighMoney}元` : undefined,
      };
    case 3:
      return {
        figure: `￥${ReduceMoney}`,
        condition: numberOf(FullMoney) ? `满${FullMoney}元可用` : undefined,
      };
    default:
      return {};
  }
};
