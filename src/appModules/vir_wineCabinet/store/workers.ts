import { put } from 'typed-redux-saga';
import {
  cabinetData,
  cabinetRequest,
  NETWORK_FAILURE,
  phasesOf,
  requestFlow,
  withBody,
  withCode,
  withText,
} from '@/appModules/cabinetShared/store/cabinetRequest';
import type { Id } from '@/store/api/params';
import { safeCall } from '@/store/kit/request';
import { CabinetActions, type productActions, type RequestActions, VirWineDiscernActions } from './actions';
import { allWines, isSame } from './CabinetStore';
import {
  virWineCabinetAppAPI as api,
  type NewCabinetParams,
  type RecognisedWineParams,
  type UserParams,
} from './virWineCabinetAppAPI';

export function* saveCabinetId({ cabinet }: ReturnType<typeof CabinetActions.saveCurrentGeneralCabinet>) {
  api.setCabinetId(cabinet.id);
  api.setUserName(cabinet.userName);
}

export function* forgetUser() {
  api.setCabinetId('');
  api.setUserName('');
}

// The only flow whose failure text is in `resultMessage`.
export const getCabinetList = requestFlow({
  phases: phasesOf(CabinetActions, 'getCabinetList'),
  request: (params: UserParams) => cabinetData(() => api.GetVirtualCabinetList(params)),
  failure: withText,
  storesNewestOnly: true,
});

export const addCabinet = requestFlow({
  request: (params: NewCabinetParams) => cabinetRequest(() => api.AddCustomVirCabinet(params), 'resultMsg'),
  failure: withBody,
});

export function* deleteCabinet(start: ReturnType<typeof CabinetActions.deleteCabinetStart>) {
  safeCall(start.callbackBefore);
  const outcome = yield* cabinetRequest(() => api.DeleteVirtualCabinet(start.params), 'resultMsg');
  if (!outcome.ok) return safeCall(start.callbackError, outcome.message);
  yield* put(CabinetActions.deleteCabinetSuccess(start.params));
  safeCall(start.callbackSuccess);
}

export const getLayers = requestFlow({
  phases: phasesOf(CabinetActions, 'getCabinetAllLayerList'),
  request: (_: object) => cabinetData(api.GetCabinetAllLayersInfoById, 'resultMsg'),
  failure: withCode,
  storesNewestOnly: true,
});

export function* deleteWine(start: ReturnType<typeof CabinetActions.DelLayerWineInfoStart>) {
  safeCall(start.callbackBefore);
  const outcome = yield* cabinetRequest(() => api.DelLayerWineInfo(start.params), 'resultMsg');
  const isDeleted = outcome.ok || (outcome.isUnknown && (yield* isGone(start.params.virWineId)));
  if (!isDeleted) return safeCall(start.callbackError, outcome.message);
  yield* put(CabinetActions.DelLayerWineInfoSuccess(start.params));
  safeCall(start.callbackSuccess);
}

function* isGone(virWineId: Id) {
  const layers = yield* cabinetData(api.GetCabinetAllLayersInfoById);
  return layers.ok && !allWines(layers.data).some(({ id }) => isSame(id, virWineId));
}

export function* getProductInfo({
  params: load,
}: ReturnType<typeof productActions.GetListData_RequestStart>) {
  const outcome = yield* cabinetData(() => api.GetWineInfoByProductId(load.params));
  if (outcome.ok) safeCall(load.callBackSuccessFn, outcome.data);
  else safeCall(load.callBackFailFn, outcome.refusal?.resultMsg || '加载数据失败!');
}

export const recogniseLabel = requestFlow({
  request: (form: FormData) => cabinetRequest(() => api.GetSearchWinesByImage(form), 'resultMsg'),
  failure: withBody,
});

export const addWines = requestFlow({
  request: (form: FormData) => cabinetRequest(() => api.AddVirtualCabinetWine(form), 'resultMsg'),
  failure: withBody,
});

export const updateRecognisedWine = requestFlow({
  request: (params: RecognisedWineParams) =>
    cabinetRequest(() => api.UpdateVirtualCabinetWine(params), 'resultMsg'),
  failure: withBody,
});

export function* updateCustomWine(start: ReturnType<typeof VirWineDiscernActions.updateCustomWineStart>) {
  const outcome = yield* cabinetRequest(() => api.UpdateVirtualCabinetCustomWine(start.params), 'resultMsg');
  if (!outcome.ok) return safeCall(start.callbackError, ...withBody(outcome));
  if (!start.params.notUpateCustomWine)
    yield* put(VirWineDiscernActions.updateCustomWineSuccess(start.params));
  safeCall(start.callbackSuccess, outcome.data);
}

export function* requestData({
  apiMethod,
  ...start
}: ReturnType<typeof RequestActions.requestStart<unknown, unknown>>) {
  if (!apiMethod) return safeCall(start.callbackError, NETWORK_FAILURE);
  safeCall(start.callbackBefore);
  const outcome = yield* cabinetRequest(() => apiMethod(start.params), 'resultMsg');
  if (outcome.ok) safeCall(start.callbackSuccess, outcome.data);
  else safeCall(start.callbackError, outcome.message);
}
