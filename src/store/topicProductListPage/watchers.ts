import { lazyWorkers, watch } from '@/store/kit/watch';
import { topicProductListPageActions } from './actions';

const worker = lazyWorkers(() => import('./workers'));

export const topicProductListPageWatchers = [
  watch(topicProductListPageActions.productList_requestStart, worker('loadPage')),
];
