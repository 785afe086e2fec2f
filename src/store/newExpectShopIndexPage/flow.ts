import { watchWithCancel, workOf } from '@/store/kit/watch';

const work = workOf(() => import('./work'));

export const newExpectShopIndexPageProductList = () => ({
  watcher: watchWithCancel(
    'newExpectShopIndexPage_ProductList_REQUEST_START',
    'newExpectShopIndexPage_ProductList_RESET',
    work('loadPage'),
  ),
});
