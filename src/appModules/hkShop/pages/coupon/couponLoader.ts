import { SliceLoader } from '@/components/screen/SliceLoader';
import { currentStore } from '@/store/currentStore';
import type { RootState } from '@/store/selectors';
import { CouponStates, CouponUpdateModes } from '../../constants/hkEnums';
import { getHkCouponsByAccountStart } from '../../store/coupon/actions';
import { listOf } from '../../store/kit/listOf';

const PAGE_SIZE = 10;

/** Page 1 replaces the list. `onEnd` runs after success and failure. */
export const loadCoupons = (couponState: string, page = 1, onEnd?: () => void) => {
  const updateMode = page === 1 ? CouponUpdateModes.REPLACE : undefined;
  currentStore().dispatch(
    getHkCouponsByAccountStart({ couponState, page, size: PAGE_SIZE, updateMode }, onEnd, onEnd),
  );
};

const loaderOf = (slot: keyof RootState['hkRootStore']['couponStore'], couponState: string) => {
  const select = ({ hkRootStore: { couponStore } }: RootState) => {
    const { state, couponList, pageIndex } = couponStore[slot];
    // `pageIndex` is 1 even before the first page has arrived.
    return listOf({
      loadDataStateCode: state,
      ResultData: couponList,
      page: couponList.length ? pageIndex + 1 : 1,
    });
  };
  // No reset: the old coupons stay on screen until the new ones replace them.
  return () => new SliceLoader({ select, reset: () => {}, request: page => loadCoupons(couponState, page) });
};

export const usableCouponLoader = loaderOf('usableCouponsRequest', CouponStates.USEABLE);
export const usedCouponLoader = loaderOf('usedCouponsRequest', CouponStates.USED);
