import { shopListActions } from '@/store/kit/shopList';

/** The futures shop's list. */
export const newExpectShopIndexPageActions = shopListActions('newExpectShopIndexPage_ProductList');
