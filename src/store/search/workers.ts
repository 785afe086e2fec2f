import { put } from 'typed-redux-saga';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import type { Start } from '@/store/kit/actions';
import { ask, dataOf, tell } from '@/store/kit/request';
import { type AskHotWines, type AskSearchTips, searchPageActions as actions } from './actions';

export function* publishHistory() {
  yield* put(actions.getSearchHistoryList_requestSuccess());
}

export function* loadHotWines({ params }: Start<AskHotWines>) {
  yield* put(actions.getHotProductList_isRequesting());
  const { body, refusal } = yield* ask(() =>
    mainlandShopApi.getHotProductList(params.productType, params.top, params.storeId),
  );
  if (body) yield* put(actions.getHotProductList_requestSuccess(dataOf(body)?.List));
  else yield* put(actions.getHotProductList_requestError(refusal ?? '请求失败'));
}

export function* loadTips({ params }: Start<AskSearchTips>) {
  yield* put(actions.getSearchTipList_isRequesting());
  const { body, refusal } = yield* ask(() =>
    mainlandShopApi.getSearchTipListByKeyWord(
      params.productType,
      params.keyword,
      params.storeId,
      params.topicCategoryId,
    ),
  );
  if (!body) {
    yield* put(actions.getSearchTipList_requestError(refusal ?? '请求失败'));
    return;
  }
  const found = dataOf(body);
  if (!found) return;
  yield* put(actions.getSearchTipList_requestSuccess(found.Data));
  tell(params.callBackSuccessFn, found.IsEn);
}
