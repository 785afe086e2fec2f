import { watch, workOf } from '@/store/kit/watch';

const work = workOf(() => import('./work'));

export const topicProductListPageProductList = () => ({
  watcher: watch('topic_ProductList_REQUEST_START', work('loadPage')),
});
