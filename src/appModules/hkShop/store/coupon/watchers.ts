import { idle } from '@/store/kit/watch';

export const couponSaga = () => ({
  watcher_presentHkCoupon: idle,
  watcher_activateHkCouponByCdk: idle,
  watcher_getHkCouponById: idle,
  watcher_getHkCouponProducts: idle,
  watcher_getHkCouponsByAccount: idle,
  watcher_getHkProductCoupons: idle,
});
export const wineCashSaga = () => ({
  watcher_getHkWineCouponsCount: idle,
  watcher_activateHkWineCouponsByCdk: idle,
  watcher_getHkWineCouponRecords: idle,
});
