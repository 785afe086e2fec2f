import { accountIndexActions } from '@/store/accountIndex/actions';
import { watch, watchWithCancel, workOf } from '@/store/kit/watch';
import { cartActions, getGiveCoupon_requestStart } from './actions';

const work = workOf(() => import('./workers'));

export const cartWatchers = [
  // After a logout no count of the former member's cart may arrive any more.
  watchWithCancel(
    cartActions.cartProductSum_requestStart,
    accountIndexActions.accountInit_LoginStateFlase,
    work('countCart'),
  ),
  watch(cartActions.cartAddOrUpdateProductNum_requestStart, work('addToCart')),
  watch(getGiveCoupon_requestStart, work('claimCoupon')),
];
