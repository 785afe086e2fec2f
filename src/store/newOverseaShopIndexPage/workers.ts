import { put } from 'typed-redux-saga';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import type { Start } from '@/store/kit/actions';
import { dataOf, request } from '@/store/kit/request';
import { newOverseaShopIndexPageActions as actions } from './actions';

export function* loadTopic({ params }: Start<{ pageIndex: number }>) {
  yield* put(actions.productList_isRequesting());
  const { body, paramsError } = yield* request(() => mainlandShopApi.getMainPageTopic('4', params.pageIndex));
  if (!body) {
    yield* put(actions.productList_requestError(paramsError ?? '请求失败'));
    return;
  }
  const topic = dataOf(body);
  yield* put(actions.productList_requestSuccess(topic && { ...topic, PageIndex: params.pageIndex }));
}
