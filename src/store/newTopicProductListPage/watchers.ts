import { watchWithCancel, workOf } from '@/store/kit/watch';
import { newTopicProductListPageActions } from './actions';

const work = workOf(() => import('./workers'));

export const newTopicProductListPageWatchers = [
  // A reset cancels the pending pages, which belong to the previous params.
  watchWithCancel(
    newTopicProductListPageActions.newProductList_requestStart,
    newTopicProductListPageActions.newProductList_reset,
    work('loadPage'),
  ),
];
