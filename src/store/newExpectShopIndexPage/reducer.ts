import { noShopProducts, shopListReducer } from '@/store/kit/shopList';

export const newExpectShopIndexPageProductListStore = shopListReducer(
  'newExpectShopIndexPage_ProductList',
  noShopProducts,
);
