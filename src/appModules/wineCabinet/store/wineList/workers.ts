import { call, put, spawn } from 'typed-redux-saga';
import {
  cabinetData,
  cabinetRequest,
  type Failure,
  loadCounter,
  requestFlow,
} from '@/appModules/cabinetShared/store/cabinetRequest';
import type { Id } from '@/store/api/params';
import type { Start } from '@/store/kit/actions';
import { safeCall } from '@/store/kit/request';
import { eventBus } from '@/utils/eventBus';
import { ResponseCodes } from '../../constants/enums';
import { EventNames } from '../../constants/events';
import { wineCabinetAppAPI as api } from '../api/wineCabinetAppAPI';
import { withRefusalText } from '../failureTexts';
import {
  WineListActions as actions,
  type ChooseWineListLoad,
  type EntriesDeletion,
  type HistoryLoad,
  type ListSending,
  type PositionsChange,
  type PositionsLoad,
} from './actions';

/** Only a refusal with code 501 has a text for the user. */
const textOf501 = ({ refusal }: Failure) =>
  (refusal?.resultCode === ResponseCodes.ERROR_501 && refusal.resultMessage) || undefined;

const startListLoad = loadCounter();

export function* getList({ params }: Start<ChooseWineListLoad | undefined>) {
  eventBus.emit(EventNames.WineCabinetGetWineListData, params);
  const isNewest = startListLoad();
  if (params && !params.hideLoading) yield* put(actions.GetListData_RequestDoing());
  const outcome = yield* cabinetData(api.GetChooseWineDetailList);
  if (isNewest())
    yield* put(
      outcome.ok
        ? actions.GetListData_RequestDone(outcome.data)
        : actions.GetListData_RequestError(outcome.message),
    );
  if (outcome.ok) safeCall(params?.callBackSuccessFn, outcome.data);
  else safeCall(params?.callBackFailFn);
}

export function* getHistory({ params }: Start<HistoryLoad>) {
  yield* put(actions.GetHistoryListData_RequestDoing());
  const outcome = yield* cabinetData(() => api.GetHistoryChooseLists({ pageIndex: params.pageIndex }));
  if (!outcome.ok) {
    yield* put(actions.GetHistoryListData_RequestError(outcome.message));
    return safeCall(params.callBackFailFn);
  }
  yield* put(actions.GetHistoryListData_RequestDone(outcome.data));
  safeCall(params.callBackSuccessFn, outcome.data);
}

export const getHistoryDetail = requestFlow({
  request: (params: { chooseId: Id }) => cabinetData(() => api.GetChooseListDetailById(params)),
  failure: withRefusalText,
});

export function* changePositions({ params }: Start<PositionsChange>) {
  safeCall(params.callBackBeforeFn);
  const reply = api.AddWineToChooseWineList({ Positions: params.Positions });
  let isCancelled = true;
  try {
    const outcome = yield* cabinetRequest(() => reply);
    isCancelled = false;
    if (outcome.ok) safeCall(params.callBackSuccessFn, outcome.data);
    else safeCall(params.callBackFailFn, textOf501(outcome));
  } finally {
    if (isCancelled) yield* spawn(reloadAfter, reply);
  }
}

/** The server may carry out a change that the app has cancelled. */
function* reloadAfter(reply: Promise<unknown>) {
  yield* call(() => reply);
  yield* put(actions.GetListData_RequestStart());
}

export function* sendList({ params }: Start<ListSending>) {
  const { chooseWineListId, shopUserName } = params;
  safeCall(params.callBackBeforeFn);
  const outcome = yield* cabinetRequest(() =>
    api.SendChooseWineListToCabinet({ chooseWineListId, shopUserName }),
  );
  const isSent = outcome.ok || (outcome.isUnknown && (yield* isListSent(chooseWineListId)));
  if (isSent) safeCall(params.callBackSuccessFn);
  else safeCall(params.callBackFailFn, outcome.refusal?.resultMessage || undefined);
}

/** The next list has an id of its own. */
function* isListSent(id: Id) {
  const list = yield* cabinetData(api.GetChooseWineDetailList);
  return list.ok && String(list.data.chooseId) !== String(id);
}

export function* deleteEntries({ params }: Start<EntriesDeletion>) {
  const { ok } = yield* cabinetRequest(() => api.DeleteWineFromChooseWineList({ ids: params.ids }));
  safeCall<[]>(ok ? params.callBackSuccessFn : params.callBackFailFn);
}

export function* getPositions({ params }: Start<PositionsLoad>) {
  safeCall(params.callBackIsRequestingFn);
  const outcome = yield* cabinetData(() => api.GetProductPositionsInCabinet({ productId: params.productId }));
  if (outcome.ok) safeCall(params.callBackSuccessFn, outcome.data);
  else safeCall(params.callBackFailFn, textOf501(outcome) ?? '获取位置信息失败!');
}
