import { ExtraUtil } from '@/utils/ExtraUtil';
import { CouponTypes, CouponUseTypes } from '../../constants/hkEnums';
import { SaleProductType } from '../../constants/SaleProductType';
import type { HKCoupon } from '../../store/coupon/types';

/** The ticket's own values; the API's `CouponTypes` and `CouponStates` differ. */
export const ticketEnums = {
  CouponTypes: { FIXED_AMOUNT: 'fixed_amount', DISCOUNT: 'discount', MINIMUM_CHARGE: 'minimum_charge' },
  ChannelTypes: {
    SPOT: 'spot',
    CROSS_BORDER: 'cross_border',
    FUTURE: 'future',
    FCL: 'oversea',
    NULL: 'null',
  },
  MoneyTypes: { CNY: 'CNY', HKD: 'HKD' },
  ButtonTypes: { GET_COUPON: 'get_coupon', USE_COUPON: 'use_coupon', NULL: 'null' },
  CouponStates: { USEABLE: 'useable', USED: 'used', EXPIRED: 'expired' },
} as const;
type Enums = typeof ticketEnums;
export type TicketValue<Name extends keyof Enums> = Enums[Name][keyof Enums[Name]];

export interface TicketTerms {
  type?: TicketValue<'CouponTypes'>;
  /** The amount or discount, and its threshold or cap. */
  data?: { discountNumber?: number | string | null; conditionNumber?: number | string | null };
  moneyType?: TicketValue<'MoneyTypes'>;
  channel?: TicketValue<'ChannelTypes'>;
  description?: string | null;
}

const NO_CAP = 99999;

export const conditionText = ({ type, data, moneyType }: TicketTerms) => {
  const amount = data?.conditionNumber;
  if (ExtraUtil.isNullStr(amount) || !(Number.parseInt(String(amount), 10) > 0)) return '';
  const money = `${amount}${moneyType === 'HKD' ? '港' : ''}元`;
  if (type === 'minimum_charge') return `满${money}可用`;
  return type === 'discount' && Number(amount) !== NO_CAP ? `最高减${money}` : '';
};

const channels: Record<string, TicketTerms['channel']> = {
  [SaleProductType.SPOT]: 'spot',
  [SaleProductType.FUTURE]: 'future',
  [SaleProductType.FCL]: 'oversea',
};

/** A server's coupon as props of `CouponModel`. */
export const ticketTermsOf = (coupon: HKCoupon): TicketTerms => ({
  ...amountsOf(coupon),
  moneyType: 'HKD',
  channel:
    (coupon.couponUseType === CouponUseTypes.SALE_PRODUCT_TYPE && channels[coupon.saleProductType ?? '']) ||
    'null',
  description: coupon.description,
});

const amountsOf = (coupon: HKCoupon): TicketTerms => {
  if (coupon.couponType === CouponTypes.ALLOWANCE)
    return { type: 'fixed_amount', data: { discountNumber: coupon.appAllowanceReduction } };
  if (coupon.couponType === CouponTypes.DISCOUNT)
    return {
      type: 'discount',
      data: { discountNumber: coupon.discountText, conditionNumber: coupon.maxDiscountFee },
    };
  return {
    type: 'minimum_charge',
    data: { discountNumber: coupon.fullReduction, conditionNumber: coupon.maxFullReduction },
  };
};
