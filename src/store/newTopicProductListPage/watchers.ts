import { lazyWorkers, watchWithCancel } from '@/store/kit/watch';
import { newTopicProductListPageActions } from './actions';

const worker = lazyWorkers(() => import('./workers'));

export const newTopicProductListPageWatchers = [
  // A reset cancels the pending pages, which belong to the previous params.
  watchWithCancel(
    newTopicProductListPageActions.newProductList_requestStart,
    newTopicProductListPageActions.newProductList_reset,
    worker('loadPage'),
  ),
];
