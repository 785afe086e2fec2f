import type { HKApiResponse } from '@/store/api/records';
import { LoadDataStateCode } from '../../constants/LoadDataStateCode';
import { couponsByAccountTypes, presentCouponTypes } from '../actionTypes';
import type { Phase } from '../kit/phases';
import { filled, isSuccess } from '../kit/replies';
import { reducerOf } from '../kit/slices';
import type { HKCoupon, HKCouponListParams, HKCouponPage } from './types';

const { RefreshToGetMore, LoadingData, LoadSuccess, NetworkError, NoData } = LoadDataStateCode;

/** `pageIndex` is the last page that was loaded. */
const emptyList = (state: LoadDataStateCode) => ({
  state,
  pageIndex: 1,
  pageSize: 10,
  couponList: [] as HKCoupon[],
});
type CouponList = ReturnType<typeof emptyList>;

const initial = {
  usableCouponsRequest: emptyList(LoadingData),
  usedCouponsRequest: emptyList(RefreshToGetMore),
  expiredCouponsRequest: emptyList(RefreshToGetMore),
  availableCouponsRequest: emptyList(RefreshToGetMore),
};

const slots: Record<string, keyof typeof initial> = {
  unuse: 'usableCouponsRequest',
  used: 'usedCouponsRequest',
  timeout: 'expiredCouponsRequest',
};

type Load = Phase<HKApiResponse<HKCouponPage>, HKCouponListParams>;

const changeList =
  (change: (list: CouponList, action: Load) => Partial<CouponList>) =>
  (lists: typeof initial, action: Load) => {
    const slot = slots[action.params.couponState] ?? 'availableCouponsRequest';
    return { [slot]: { ...lists[slot], ...change(lists[slot], action) } };
  };

export const couponStore = reducerOf(initial, {
  [couponsByAccountTypes.requsting]: changeList(() => ({ state: LoadingData })),
  [couponsByAccountTypes.error]: changeList(() => ({ state: NetworkError })),
  [couponsByAccountTypes.success]: changeList(({ couponList }, { params, res }) => {
    const { object } = res;
    // A refusal must not read as "no coupons".
    if (!object && !isSuccess(res)) return { state: NetworkError };
    const rows = filled(object?.row);
    if (!rows) return { state: NoData, couponList: object?.count === 0 ? [] : couponList };
    return {
      state: rows.length < params.size ? NoData : LoadSuccess,
      pageIndex: params.page,
      pageSize: params.size,
      couponList: params.updateMode === 'replace' ? rows : [...couponList, ...rows],
    };
  }),
  [presentCouponTypes.success]: (
    { usableCouponsRequest: list },
    { params, res }: Phase<HKApiResponse, { couponId: number }>,
  ) => {
    if (!isSuccess(res)) return undefined;
    const couponList = list.couponList.filter(coupon => coupon.linkId !== params.couponId);
    return { usableCouponsRequest: { ...list, couponList } };
  },
});
