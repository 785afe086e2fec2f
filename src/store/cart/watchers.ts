import { accountIndexActions } from '@/store/accountIndex/actions';
import { lazyWorkers, watch, watchWithCancel } from '@/store/kit/watch';
import { cartActions, getGiveCoupon_requestStart } from './actions';

const worker = lazyWorkers(() => import('./workers'));

export const cartWatchers = [
  // A logout cancels a pending count, which would be the previous member's.
  watchWithCancel(
    cartActions.cartProductSum_requestStart,
    accountIndexActions.accountInit_LoginStateFlase,
    worker('countCart'),
  ),
  watch(cartActions.cartAddOrUpdateProductNum_requestStart, worker('addToCart')),
  watch(getGiveCoupon_requestStart, worker('claimCoupon')),
];
