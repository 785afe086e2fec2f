import type { ProductInfoParams } from '@/navigation/rootParams';
import type { RequestCallbacks } from '@/store/kit/actions';
import { productDetailActions as actions } from '@/store/productDetail/actions';
import type { ProductDetailModel } from '@/store/productDetail/records';

type Callbacks = RequestCallbacks<ProductDetailModel>;

/** The actions that start and cancel the load which a route's params ask for. */
export const productLoad = (params: ProductInfoParams) => {
  const { productId = 0, storeId = 0, urlQueryParams = null, wineGuid = '', wineYear: year = '' } = params;
  if (params.isGetProductDetailByGuidAndYear)
    return {
      start: (callbacks: Callbacks) =>
        actions.productDetailByGuidAndYear_requestStart({ wineGuid, year, ...callbacks }),
      cancel: actions.productDetailByGuidAndYear_requestCancel,
    };
  if (params.isGetProductDetailById)
    return {
      start: (callbacks: Callbacks) => actions.productDetailById_requestStart({ productId, ...callbacks }),
      cancel: actions.productDetailById_requestCancel,
    };
  return {
    start: (callbacks: Callbacks, type: number) =>
      actions.productDetail_requestStart({
        productId,
        productType: type || null,
        storeId,
        urlQueryParams,
        ...callbacks,
      }),
    cancel: actions.productDetail_requestCancel,
  };
};
