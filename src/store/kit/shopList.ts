import type { ProductFilterModel, ProductPage } from '@/store/productList/records';
import { requestActions } from './actions';
import {
  noProducts,
  type PagedList,
  pageArrived,
  pageFailed,
  pageRequested,
  withoutPages,
} from './pagedList';
import { sliceReducer, statusOf } from './slice';

// A list of products that grows page by page. `type` is what the types of its actions begin with.

export const shopListActions = <Type extends string>(type: Type) => ({
  ...requestActions<ProductFilterModel, ProductPage | undefined>()('productList', type),
  /** Dispatch before changing the filter, sort or vintage, or before reloading. */
  productList_reset: () => ({ type: `${type}_RESET` as const }),
});

export const noShopProducts = { ...statusOf('0'), ...noProducts };

interface ShopListAction {
  type: string;
  responseData?: ProductPage;
  errorMessage?: string;
}

export const shopListReducer = <List extends PagedList>(type: string, initialState: List) =>
  sliceReducer(initialState, (list, action: ShopListAction): List => {
    switch (action.type) {
      case `${type}_REQUEST_DOING`:
        return pageRequested(list);
      case `${type}_REQUEST_DONE`:
        return pageArrived(list, action.responseData);
      case `${type}_REQUEST_ERROR`:
        return pageFailed(list, action.errorMessage);
      case `${type}_RESET`:
        return withoutPages(list);
      default:
        return list;
    }
  });
