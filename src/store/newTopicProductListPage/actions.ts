import { type RequestCallbacks, requestActions } from '@/store/kit/actions';
import type { ProductFilterModel, ProductPage } from '@/store/productList/records';

export type ProductListParams = ProductFilterModel & RequestCallbacks<ProductPage>;

export const newTopicProductListPageActions = {
  ...requestActions<ProductListParams, ProductPage>()('newProductList', 'new_Topic_ProductList'),
  /** Dispatch before changing the filter, sort, keyword or series, or before reloading. */
  newProductList_reset: () => ({ type: 'new_Topic_ProductList_RESET' }) as const,
};
