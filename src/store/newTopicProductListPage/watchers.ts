import { watchWithCancel, workOf } from '@/store/kit/watch';
import { newTopicProductListPageActions } from './actions';

const work = workOf(() => import('./workers'));

export const newTopicProductListPageWatchers = [
  // A reset stops the workers whose pages are still on their way: they answer the question before.
  watchWithCancel(
    newTopicProductListPageActions.newProductList_requestStart,
    newTopicProductListPageActions.newProductList_reset,
    work('loadPage'),
  ),
];
