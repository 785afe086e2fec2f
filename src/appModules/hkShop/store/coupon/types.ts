import type { Loose } from '@/store/api/records';

export type HKCoupon = { id: number } & Loose<{
  /** The id of the customer's own copy. */
  linkId: number;
  name: string;
  label: string;
  description: string;
  descriptionLabel: string;
  /** A `CouponTypes` value. */
  couponType: string;
  appAllowanceReduction: number;
  /** The figure before "折". */
  discountText: number;
  /** 99999 means no limit. */
  maxDiscountFee: number;
  /** The amount off an order of at least `maxFullReduction`. */
  fullReduction: number;
  maxFullReduction: number;
  /** A `CouponUseTypes` value. */
  couponUseType: string;
  saleProductType: string;
  startTime: number;
  endTime: number;
  /** An own coupon may be given to a friend; a product's coupon can be claimed now. */
  canGive: boolean;
  /** Applied in a priced order. */
  used: boolean;
}>;

export interface HKCouponListParams {
  /** A `CouponStates` value. */
  couponState: string;
  /** From 1. */
  page: number;
  size: number;
  /** A `CouponUpdateModes` value; the page is appended without one. */
  updateMode?: string;
}

export type HKCouponPage = Loose<{ row: HKCoupon[]; count: number }>;

export type HKWineCashRecord = Loose<{
  increase: boolean;
  cash: number;
  source: string;
  createdTime: number;
}>;
