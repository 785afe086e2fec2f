import { put } from 'typed-redux-saga';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import type { Start } from '@/store/kit/actions';
import { dataOf, request } from '@/store/kit/request';
import { topicProductListPageActions as actions, type TopicProductsParams } from './actions';

export function* loadPage({ params }: Start<TopicProductsParams>) {
  yield* put(actions.productList_isRequesting());
  const { body, paramsError } = yield* request(() =>
    mainlandShopApi.getProductList(
      params.productType,
      params.sort,
      params.direction,
      params.pageIndex,
      params.priceId,
      params.scoreId,
      params.topicCategoryId,
      params.showWhiteWine,
      params.keyword,
    ),
  );
  if (!body) {
    yield* put(actions.productList_requestError(paramsError ?? '请求失败'));
    return;
  }
  const data = dataOf(body);
  yield* put(
    actions.productList_requestSuccess(
      // This endpoint spells the product list's field differently.
      data && { ProductList: data.Productlist, TotalCount: data.TotalCount, PageIndex: params.pageIndex },
    ),
  );
}
