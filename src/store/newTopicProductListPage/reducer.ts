/*
 * Creates this list's reducer with `shopListReducer`, under its own name, from `noProducts`.
 */
import { noProducts } from '@/store/kit/pagedList';
import { shopListReducer } from '@/store/kit/shopList';

export const newTopicProductListPageStore = shopListReducer('new_Topic_ProductList', noProducts);
