import { put } from 'typed-redux-saga';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import type { Start } from '@/store/kit/actions';
import { ask, dataOf } from '@/store/kit/request';
import { type AskTopicProducts, topicProductListPageActions as actions } from './actions';

export function* loadPage({ params }: Start<AskTopicProducts>) {
  yield* put(actions.productList_isRequesting());
  const { body, refusal } = yield* ask(() =>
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
    yield* put(actions.productList_requestError(refusal ?? '请求失败'));
    return;
  }
  const data = dataOf(body);
  yield* put(
    actions.productList_requestSuccess(
      // This list's server spells its products' name in its own way.
      data && { ProductList: data.Productlist, TotalCount: data.TotalCount, PageIndex: params.pageIndex },
    ),
  );
}
