import { watch, workOf } from '@/store/kit/watch';
import { topicProductListPageActions } from './actions';

const work = workOf(() => import('./workers'));

export const topicProductListPageWatchers = [
  watch(topicProductListPageActions.productList_requestStart, work('loadPage')),
];
