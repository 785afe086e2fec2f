import { watchWithCancel, workOf } from '@/store/kit/watch';

const work = workOf(() => import('./workers'));

export const newTopicProductListPageProductList = () => ({
  // A reset stops the workers whose pages are still on their way: they answer the question before.
  watcher: watchWithCancel(
    'new_Topic_ProductList_REQUEST_START',
    'new_Topic_ProductList_RESET',
    work('loadPage'),
  ),
});
