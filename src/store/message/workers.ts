import { put } from 'typed-redux-saga';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import type { RequestCallbacks, Start } from '@/store/kit/actions';
import { dataOf, request, requestForMember, safeCall } from '@/store/kit/request';
import { MessageActions as actions, type MarkAsRead, type MessagesParams } from './actions';
import type { MessageCategory } from './records';

const { GetLatestOneMessage, GetMessageListByType, SetReadByMessageId } = mainlandShopApi.MessageController;

export function* loadCategories({ params }: Start<RequestCallbacks<MessageCategory[]> | undefined>) {
  yield* put(actions.GetListData_RequestDoing());
  safeCall(params?.callBackIsRequestingFn);
  const { body } = yield* requestForMember(GetLatestOneMessage);
  const categories = dataOf(body);
  if (!categories) return safeCall(params?.callBackFailFn);
  yield* put(actions.GetListData_RequestDone(categories));
  safeCall(params?.callBackSuccessFn, categories);
}

export function* loadMessages({ params }: Start<MessagesParams>) {
  yield* put(actions.GetItemListData_RequestDoing());
  safeCall(params.callBackIsRequestingFn);
  const { body, paramsError } = yield* requestForMember(() => GetMessageListByType(params));
  const page = dataOf(body);
  if (page) {
    yield* put(actions.GetItemListData_RequestDone({ ...page, PageIndex: params.PageIndex }, params.Type));
    safeCall(params.callBackSuccessFn, page);
    return;
  }
  yield* put(actions.GetItemListData_RequestError(paramsError ?? '请求失败'));
  safeCall(params.callBackFailFn);
}

export function* markAsRead({ params }: Start<MarkAsRead>) {
  const { body } = yield* request(() => SetReadByMessageId(params.messageId));
  safeCall(body?.ResultState ? params.callBackSuccessFn : params.callBackFailFn);
}
