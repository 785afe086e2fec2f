import { put } from 'typed-redux-saga';
import { cabinetData, cabinetRequest, loadCounter } from '@/appModules/cabinetShared/store/cabinetRequest';
import { safeCall } from '@/store/kit/request';
import { wineCabinetAppAPI as api } from '../api/wineCabinetAppAPI';
import { withRefusalText } from '../failureTexts';
import { AccessRecordActions as actions } from './actions';

/** One for each record type: a page of an earlier date must not reach the list of the new one. */
const loadCounters = [loadCounter(), loadCounter(), loadCounter()] as const;

export function* getRecords(start: ReturnType<typeof actions.GetListData_RequestStart>) {
  const { params } = start;
  const isNewest = loadCounters[params.type]();
  yield* put(actions.GetListData_RequestDoing(params));
  const outcome = yield* cabinetData(() => api.GetAccessLogsByCabinetAndDate(params));
  if (!outcome.ok) {
    const [message] = withRefusalText(outcome);
    if (isNewest()) yield* put(actions.GetListData_RequestError(params, message));
    return safeCall(start.callbackError, message);
  }
  if (isNewest()) yield* put(actions.GetListData_RequestDone(params, outcome.data));
  safeCall(start.callbackSuccess, outcome.data);
}

export function* saveNote(start: ReturnType<typeof actions.UpdateAccessLog_RequestStart>) {
  yield* put(actions.UpdateAccessLog_RequestDoing());
  const outcome = yield* cabinetRequest(() => api.UpdateAccessLog(start.params));
  if (!outcome.ok) {
    const [message] = withRefusalText(outcome);
    yield* put(actions.UpdateAccessLog_RequestError(message));
    return safeCall(start.callbackError, message);
  }
  yield* put(actions.UpdateAccessLog_RequestDone(outcome.data));
  safeCall(start.callbackSuccess, outcome.data);
}
