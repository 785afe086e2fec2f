import type { ProductInfoParams } from '@/navigation/rootParams';
import type { RequestCallbacks } from '@/store/kit/actions';
import { productDetailActions as actions } from '@/store/productDetail/actions';
import type { ProductDetailModel } from '@/store/productDetail/records';

/** The action that loads the product which a route's params ask for. */
export const productLoad = (
  params: ProductInfoParams,
  productType: number,
  callbacks: RequestCallbacks<ProductDetailModel>,
) => {
  const { productId = 0, storeId = 0, urlQueryParams = null, wineGuid = '', wineYear: year = '' } = params;
  if (params.isGetProductDetailByGuidAndYear)
    return actions.productDetailByGuidAndYear_requestStart({ wineGuid, year, ...callbacks });
  if (params.isGetProductDetailById)
    return actions.productDetailById_requestStart({ productId, ...callbacks });
  return actions.productDetail_requestStart({
    productId,
    productType: productType || null,
    storeId,
    urlQueryParams,
    ...callbacks,
  });
};
