import { put } from 'typed-redux-saga';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import type { Start } from '@/store/kit/actions';
import { dataOf, request, safeCall } from '@/store/kit/request';
import {
  memberShopIndexPageActions as actions,
  type FirstScreenParams,
  type TopicPageParams,
} from './actions';

export function* loadFirstScreen({ params }: Start<FirstScreenParams | undefined>) {
  yield* put(actions.firstScreen_isRequesting());
  const { body, paramsError } = yield* request(() => mainlandShopApi.getMainPageFirstScreen(params));
  const screen = dataOf(body);
  if (!screen) {
    yield* put(actions.firstScreen_requestError(paramsError ?? '请求失败'));
    safeCall(params?.callBackFailFn, '请求失败');
    return;
  }
  if (!params || params.type === 1) yield* put(actions.firstScreen_requestSuccess(screen));
  safeCall(params?.callBackSuccessFn, screen);
}

export function* loadTopic({ params }: Start<TopicPageParams>) {
  yield* put(actions.topic_isRequesting());
  safeCall(params.callBackIsRequestingFn);
  const { body, paramsError } = yield* request(() => mainlandShopApi.getMainPageTopic('1', params.pageIndex));
  if (!body) {
    yield* put(actions.topic_requestError(paramsError ?? '请求失败'));
    safeCall(params.callBackFailFn, '请求失败');
    return;
  }
  const topic = dataOf(body);
  const page = topic && { ...topic, PageIndex: params.pageIndex };
  yield* put(actions.topic_requestSuccess(page));
  safeCall(params.callBackSuccessFn, page);
}
