import { put } from 'typed-redux-saga';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import type { Start } from '@/store/kit/actions';
import { dataOf, request, safeCall } from '@/store/kit/request';
import { searchPageActions as actions, type HotWinesParams, type SearchTipsParams } from './actions';

export function* publishHistory() {
  yield* put(actions.getSearchHistoryList_requestSuccess());
}

export function* loadHotWines({ params }: Start<HotWinesParams>) {
  yield* put(actions.getHotProductList_isRequesting());
  const { body, paramsError } = yield* request(() =>
    mainlandShopApi.getHotProductList(params.productType, params.top, params.storeId),
  );
  if (body) yield* put(actions.getHotProductList_requestSuccess(dataOf(body)?.List));
  else yield* put(actions.getHotProductList_requestError(paramsError ?? '请求失败'));
}

export function* loadTips({ params }: Start<SearchTipsParams>) {
  yield* put(actions.getSearchTipList_isRequesting());
  const { body, paramsError } = yield* request(() =>
    mainlandShopApi.getSearchTipListByKeyWord(
      params.productType,
      params.keyword,
      params.storeId,
      params.topicCategoryId,
    ),
  );
  if (!body) {
    yield* put(actions.getSearchTipList_requestError(paramsError ?? '请求失败'));
    return;
  }
  const found = dataOf(body);
  if (!found) return;
  yield* put(actions.getSearchTipList_requestSuccess(found.Data ?? []));
  safeCall(params.callBackSuccessFn, found.IsEn);
}
