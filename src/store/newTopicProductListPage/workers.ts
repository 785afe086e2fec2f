import { put } from 'typed-redux-saga';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import type { Start } from '@/store/kit/actions';
import { ask, dataOf, tell } from '@/store/kit/request';
import { newTopicProductListPageActions as actions, type ProductListQuestion } from './actions';

export function* loadPage({ params }: Start<ProductListQuestion>) {
  yield* put(actions.newProductList_isRequesting());
  tell(params.callBackIsRequestingFn);
  const { body, refusal } = yield* ask(() => mainlandShopApi.newGetProductList(params));
  const data = dataOf(body);
  if (data) {
    const page = { ...data, PageIndex: params.PageIndex };
    yield* put(actions.newProductList_requestSuccess(page));
    tell(params.callBackSuccessFn, page);
    return;
  }
  yield* put(actions.newProductList_requestError(refusal ?? '请求失败'));
  tell(params.callBackFailFn, refusal ? '请求失败error' : body ? '请求数据失败' : '请求失败');
}
