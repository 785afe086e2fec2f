import { type RequestCallbacks, requestActions } from '@/store/kit/actions';
import type { ProductFilterModel, ProductPage } from '@/store/productList/records';

export type ProductListParams = ProductFilterModel & RequestCallbacks<ProductPage>;

export const newTopicProductListPageActions = {
  ...requestActions<ProductListParams, ProductPage>()('newProductList', 'new_Topic_ProductList'),
  /** Before another question: another filter, sort, keyword or series, or the same one from its start. */
  newProductList_reset: () => ({ type: 'new_Topic_ProductList_RESET' }) as const,
};
