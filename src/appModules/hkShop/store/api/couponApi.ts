import type { HKCoupon, HKCouponListParams, HKCouponPage, HKWineCashRecord } from '../coupon/types';
import type { HKSaleProduct } from '../product/types';
import { get, pick, post, url } from './hkClients';

export const couponApi = {
  getCouponsBySaleProduct: ({ productId }: { productId: number | string }) =>
    get<HKCoupon[]>(url`/web/coupon/getCouponListBySaleProduct?id=${productId}`),
  getCouponById: ({ couponId }: { couponId: number }) => get(url`/web/coupon/getCouponById?id=${couponId}`),
  getCouponsByAccount: (params: HKCouponListParams) =>
    get<HKCouponPage>('/web/coupon/getAccountCouponList', pick(params, 'page', 'size', 'couponState')),
  presentCoupon: ({ couponId, username }: { couponId: number; username: string }) =>
    get(url`/web/coupon/giveFriendCoupon?id=${couponId}&friend=${username}`),
  activateCouponByCdk: ({ cdk }: { cdk: string }) => get(url`/web/coupon/activationCouponByCdk?cdk=${cdk}`),
  getCouponSaleProductList: ({ couponId }: { couponId: number }) =>
    post<HKSaleProduct[]>(url`/web/coupon/getCouponSaleProductList?id=${couponId}`),

  getWineCouponsCount: () => get<number>('/web/WineCash/getAccountWineCash'),
  activateWineCouponsByCdk: ({ cdk }: { cdk: string }) =>
    get(url`/web/WineCash/activiteWineCashByCdk?cdk=${cdk}`),
  getWineCouponRecords: ({ page, size }: { page: number; size: number }) =>
    get<{ content?: HKWineCashRecord[] }>(url`/web/WineCash/getAccountWineCashLog?page=${page}&size=${size}`),
};
