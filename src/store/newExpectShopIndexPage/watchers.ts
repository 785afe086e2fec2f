import { watchWithCancel, workOf } from '@/store/kit/watch';

const work = workOf(() => import('./workers'));

export const newExpectShopIndexPageProductList = () => ({
  watcher: watchWithCancel(
    'newExpectShopIndexPage_ProductList_REQUEST_START',
    'newExpectShopIndexPage_ProductList_RESET',
    work('loadPage'),
  ),
});
