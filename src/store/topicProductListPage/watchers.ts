import { watch, workOf } from '@/store/kit/watch';

const work = workOf(() => import('./workers'));

export const topicProductListPageProductList = () => ({
  watcher: watch('topic_ProductList_REQUEST_START', work('loadPage')),
});
