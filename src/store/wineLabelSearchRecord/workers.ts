import { put } from 'typed-redux-saga';
import { marvessanMoblieApi } from '@/store/api/marvessanMoblieApi';
import type { Start } from '@/store/kit/actions';
import { request, safeCall } from '@/store/kit/request';
import {
  wineLabelSearchRecordActions as actions,
  type DeleteRecords,
  type MarkRead,
  type RecordsParams,
  type RecordType,
  type UnreadParams,
} from './actions';

/** The newest request of each list; responses to older ones are dropped. */
const newest = new Map<RecordType, RecordsParams>();

export function* loadRecords({ params }: Start<RecordsParams>) {
  newest.set(params.type, params);
  yield* put(actions.wineLabelSearchRecordList_isRequesting(params.type));
  const { body, paramsError } = yield* request(() =>
    marvessanMoblieApi.getWineLabelSearchRecordListByType(
      params.userName,
      params.machineCode,
      params.type,
      params.page,
    ),
  );
  if (newest.get(params.type) !== params) return;
  if (body?.result && body.Data) {
    yield* put(actions.wineLabelSearchRecordList_requestSuccess(body, params.type, params.page));
    safeCall(params.callBackSuccessFn);
    return;
  }
  yield* put(actions.wineLabelSearchRecordList_requestError(paramsError ?? '请求失败', params.type));
  safeCall(params.callBackFailFn);
}

export function* deleteRecords({ params }: Start<DeleteRecords>) {
  const { body } = yield* request(() => marvessanMoblieApi.deleteWineLabelSearchRecord(params.ids));
  if (body?.result) safeCall(params.callBackSuccessFn);
  else safeCall(params.callBackFailFn, body?.msg);
}

export function* markRecordRead({ params }: Start<MarkRead>) {
  const { body } = yield* request(() =>
    marvessanMoblieApi.updateWineLabelMessageState(params.id, params.signature),
  );
  if (body?.Result) {
    yield* put(actions.updateWineLabelMessageState_requestSuccess(params.id));
    safeCall(params.callBackSuccessFn);
  } else if (body?.Msg) safeCall(params.callBackFailFn, body.Msg);
}

export function* countUnread({ params }: Start<UnreadParams>) {
  const { body } = yield* request(() =>
    marvessanMoblieApi.getWineLabelSearchRecordUnReadCount(params.userName, params.machineCode, params.type),
  );
  yield* put(actions.getWineLabelSearchRecordUnReadCount_requestSuccess(body?.UnReadCount ?? 0));
}
