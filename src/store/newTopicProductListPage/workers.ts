/*
 * Loads one page of the list and reports each stage twice, first as an action to the store and
 * then through the caller's optional callback. A reply counts as a success only if `dataOf` finds
 * data in it.
 */
import { put } from 'typed-redux-saga';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import type { Start } from '@/store/kit/actions';
import { dataOf, request, safeCall } from '@/store/kit/request';
import { newTopicProductListPageActions as actions, type ProductListParams } from './actions';

export function* loadPage({ params }: Start<ProductListParams>) {
  yield* put(actions.newProductList_isRequesting());
  safeCall(params.callBackIsRequestingFn);
  const { body, paramsError } = yield* request(() => mainlandShopApi.newGetProductList(params));
  const data = dataOf(body);
  if (data) {
    // `PageIndex` comes after the spread, so the requested page number replaces one in the reply.
    const page = { ...data, PageIndex: params.PageIndex };
    yield* put(actions.newProductList_requestSuccess(page));
    safeCall(params.callBackSuccessFn, page);
    return;
  }
  yield* put(actions.newProductList_requestError(paramsError ?? '请求失败'));
  // The callback's text tells three failures apart: a params error, a reply without data, and no
  // reply.
  safeCall(params.callBackFailFn, paramsError ? '请求失败error' : body ? '请求数据失败' : '请求失败');
}
