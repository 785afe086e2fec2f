import { put } from 'typed-redux-saga';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import type { MessageCategory } from '@/store/api/records';
import type { RequestCallbacks, Start } from '@/store/kit/actions';
import { ask, askForMember, dataOf, tell } from '@/store/kit/request';
import { type AskMessages, MessageActions as actions, type MarkAsRead } from './actions';

const { GetLatestOneMessage, GetMessageListByType, SetReadByMessageId } = mainlandShopApi.MessageController;

export function* loadCategories({ params }: Start<RequestCallbacks<MessageCategory[]> | undefined>) {
  yield* put(actions.GetListData_RequestDoing());
  tell(params?.callBackIsRequestingFn);
  const { body } = yield* askForMember(GetLatestOneMessage);
  const categories = dataOf(body);
  if (!categories) return tell(params?.callBackFailFn);
  yield* put(actions.GetListData_RequestDone(categories));
  tell(params?.callBackSuccessFn, categories);
}

export function* loadMessages({ params }: Start<AskMessages>) {
  yield* put(actions.GetItemListData_RequestDoing());
  tell(params.callBackIsRequestingFn);
  const { body, refusal } = yield* askForMember(() => GetMessageListByType(params));
  const page = dataOf(body);
  if (page) {
    yield* put(actions.GetItemListData_RequestDone({ ...page, PageIndex: params.PageIndex }, params.Type));
    tell(params.callBackSuccessFn, page);
    return;
  }
  yield* put(actions.GetItemListData_RequestError(refusal ?? '请求失败'));
  tell(params.callBackFailFn);
}

export function* markAsRead({ params }: Start<MarkAsRead>) {
  const { body } = yield* ask(() => SetReadByMessageId(params.messageId));
  tell(body?.ResultState ? params.callBackSuccessFn : params.callBackFailFn);
}
