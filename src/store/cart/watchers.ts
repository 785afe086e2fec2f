import { watch, watchWithCancel, workOf } from '@/store/kit/watch';

const work = workOf(() => import('./workers'));

export const cart = () => ({
  // After a logout no count of the former member's cart may arrive any more.
  watcher_ProductSum: watchWithCancel(
    'cartProductSum_REQUEST_START',
    'account_init_LoginStateFlase',
    work('countCart'),
  ),
  watcher_AddOrUpdateProductNum: watch('cartAddOrUpdateProductNum_REQUEST_START', work('addToCart')),
});

export const getGiveCoupon = () => ({
  watcher: watch('getGiveCoupon_REQUEST_START', work('claimCoupon')),
});
