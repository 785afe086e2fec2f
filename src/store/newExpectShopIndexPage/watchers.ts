import { lazyWorkers, watchWithCancel } from '@/store/kit/watch';
import { newExpectShopIndexPageActions } from './actions';

const worker = lazyWorkers(() => import('./workers'));

export const newExpectShopIndexPageWatchers = [
  watchWithCancel(
    newExpectShopIndexPageActions.productList_requestStart,
    newExpectShopIndexPageActions.productList_reset,
    worker('loadPage'),
  ),
];
