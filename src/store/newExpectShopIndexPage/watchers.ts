import { watchWithCancel, workOf } from '@/store/kit/watch';
import { newExpectShopIndexPageActions } from './actions';

const work = workOf(() => import('./workers'));

export const newExpectShopIndexPageWatchers = [
  watchWithCancel(
    newExpectShopIndexPageActions.productList_requestStart,
    newExpectShopIndexPageActions.productList_reset,
    work('loadPage'),
  ),
];
