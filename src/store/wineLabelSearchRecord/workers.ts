import { put } from 'typed-redux-saga';
import { marvessanMoblieApi } from '@/store/api/marvessanMoblieApi';
import type { Start } from '@/store/kit/actions';
import { ask, tell } from '@/store/kit/request';
import {
  type AskRecords,
  type AskUnread,
  wineLabelSearchRecordActions as actions,
  type DeleteRecords,
  type MarkRead,
  type RecordType,
} from './actions';

/** What was asked last for each list: it may have started anew since an earlier question. */
const newest = new Map<RecordType, AskRecords>();

export function* loadRecords({ params }: Start<AskRecords>) {
  newest.set(params.type, params);
  yield* put(actions.wineLabelSearchRecordList_isRequesting(params.type));
  const { body, refusal } = yield* ask(() =>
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
    tell(params.callBackSuccessFn);
    return;
  }
  yield* put(actions.wineLabelSearchRecordList_requestError(refusal ?? '请求失败', params.type));
  tell(params.callBackFailFn);
}

export function* deleteRecords({ params }: Start<DeleteRecords>) {
  const { body } = yield* ask(() => marvessanMoblieApi.deleteWineLabelSearchRecord(params.ids));
  if (body?.result) tell(params.callBackSuccessFn);
  else if (body?.msg) tell(params.callBackFailFn, body.msg);
}

export function* markRecordRead({ params }: Start<MarkRead>) {
  const { body } = yield* ask(() =>
    marvessanMoblieApi.updateWineLabelMessageState(params.id, params.signature),
  );
  if (body?.Result) {
    yield* put(actions.updateWineLabelMessageState_requestSuccess(params.id));
    tell(params.callBackSuccessFn);
  } else if (body?.Msg) tell(params.callBackFailFn, body.Msg);
}

export function* countUnread({ params }: Start<AskUnread>) {
  const { body } = yield* ask(() =>
    marvessanMoblieApi.getWineLabelSearchRecordUnReadCount(params.userName, params.machineCode, params.type),
  );
  yield* put(actions.getWineLabelSearchRecordUnReadCount_requestSuccess(body?.UnReadCount ?? 0));
}
