import type { HKApiResponse } from '@/store/api/records';
import { couponsByAccountTypes, presentCouponTypes } from '../actionTypes';
import { pairStartOf } from '../kit/creators';
import { upperPhasesOf } from '../kit/phases';
import type { HKSaleProduct } from '../product/types';
import type { HKCoupon, HKCouponListParams, HKCouponPage, HKWineCashRecord } from './types';

type CouponId = { couponId: number };
type Code = { cdk: string };

/** Claims a coupon by its `id`. */
export const getHkCouponByIdStart = pairStartOf<CouponId, HKApiResponse>(
  upperPhasesOf('GET_HK_COUPON_BY_ID'),
);

export const getHkProductCouponsStart = pairStartOf<
  { productId: number | string },
  HKApiResponse<HKCoupon[]>
>(upperPhasesOf('GET_HK_PRODUCT_COUPONS'));

export const getHkCouponsByAccountStart = pairStartOf<HKCouponListParams, HKApiResponse<HKCouponPage>>(
  couponsByAccountTypes,
);

/** Here `couponId` is the `linkId` of the customer's copy. */
export const presentHkCouponStart = pairStartOf<CouponId & { username: string }, HKApiResponse>(
  presentCouponTypes,
);

export const activateHkCouponByCdkStart = pairStartOf<Code, HKApiResponse>(
  upperPhasesOf('ACTIVATE_HK_COUPON_BY_CDK'),
);

export const getHkCouponProductsStart = pairStartOf<CouponId, HKApiResponse<HKSaleProduct[]>>(
  upperPhasesOf('GET_HK_COUPON_PRODUCTS'),
);

/** The wine-cash balance. Its start type has no suffix. */
export const getHkWineCouponsCountStartCreator = pairStartOf<null, HKApiResponse<number>>({
  ...upperPhasesOf('GET_HK_WINE_COUPONS_COUNT'),
  start: 'GET_HK_WINE_COUPONS_COUNT',
});

export const activateHkWineCouponsByCdkStartCreator = pairStartOf<Code, HKApiResponse>(
  upperPhasesOf('ACTIVATE_HK_WINE_COUPONS_BY_CDK'),
);

/** Pages count from 0. */
export const getHkWineCouponRecordsStartCreator = pairStartOf<
  { page: number; size: number },
  HKApiResponse<{ content?: HKWineCashRecord[] }>
>(upperPhasesOf('GET_HK_WINE_COUPON_RECORDS'));
