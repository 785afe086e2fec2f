import { watch, workOf } from '@/store/kit/watch';

const work = workOf(() => import('./workers'));

export const newOverseaShopIndexPageProductList = () => ({
  watcher: watch('newOverseaShopIndexPage_ProductList_REQUEST_START', work('loadTopic')),
});
