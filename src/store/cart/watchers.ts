import { accountIndexActions } from '@/store/accountIndex/actions';
import { watch, watchWithCancel, workOf } from '@/store/kit/watch';
import { cartActions, getGiveCoupon_requestStart } from './actions';

const work = workOf(() => import('./workers'));

export const cartWatchers = [
  // A logout cancels a pending count, which would be the previous member's.
  watchWithCancel(
    cartActions.cartProductSum_requestStart,
    accountIndexActions.accountInit_LoginStateFlase,
    work('countCart'),
  ),
  watch(cartActions.cartAddOrUpdateProductNum_requestStart, work('addToCart')),
  watch(getGiveCoupon_requestStart, work('claimCoupon')),
];
