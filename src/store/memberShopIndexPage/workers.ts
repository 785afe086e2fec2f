import { put } from 'typed-redux-saga';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import type { Start } from '@/store/kit/actions';
import { ask, dataOf, tell } from '@/store/kit/request';
import { type AskFirstScreen, type AskTopicPage, memberShopIndexPageActions as actions } from './actions';

export function* loadFirstScreen({ params }: Start<AskFirstScreen | undefined>) {
  yield* put(actions.firstScreen_isRequesting());
  const { body, refusal } = yield* ask(() => mainlandShopApi.getMainPageFirstScreen(params));
  const screen = dataOf(body);
  if (!screen) {
    yield* put(actions.firstScreen_requestError(refusal ?? '请求失败'));
    tell(params?.callBackFailFn, '请求失败');
    return;
  }
  if (!params || params.type === 1) yield* put(actions.firstScreen_requestSuccess(screen));
  tell(params?.callBackSuccessFn, screen);
}

export function* loadTopic({ params }: Start<AskTopicPage>) {
  yield* put(actions.topic_isRequesting());
  tell(params.callBackIsRequestingFn);
  const { body, refusal } = yield* ask(() => mainlandShopApi.getMainPageTopic('1', params.pageIndex));
  if (!body) {
    yield* put(actions.topic_requestError(refusal ?? '请求失败'));
    tell(params.callBackFailFn, '请求失败');
    return;
  }
  const topic = dataOf(body);
  const page = topic && { ...topic, PageIndex: params.pageIndex };
  yield* put(actions.topic_requestSuccess(page));
  tell(params.callBackSuccessFn, page);
}
