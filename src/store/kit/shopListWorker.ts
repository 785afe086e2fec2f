import { put } from 'typed-redux-saga';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import type { ProductFilterModel } from '@/store/productList/records';
import type { Start } from './actions';
import { dataOf, request } from './request';
import type { shopListActions } from './shopList';

/** Loads a page of a shop's list. A rejection by the server ends the list; a failed request can be retried. */
export const loadPageOf = (actions: ReturnType<typeof shopListActions<string>>) =>
  function* loadPage({ params }: Start<ProductFilterModel>) {
    yield* put(actions.productList_isRequesting());
    const { body, paramsError } = yield* request(() => mainlandShopApi.newGetProductList(params));
    if (!body) {
      yield* put(actions.productList_requestError(paramsError ?? '请求失败'));
      return;
    }
    const data = dataOf(body);
    const page = data && { ...data, PageIndex: params.PageIndex };
    yield* put(actions.productList_requestSuccess(page));
  };
