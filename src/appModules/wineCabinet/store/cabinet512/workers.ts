/*
 * Runs the cabinet's requests as sagas: status, renaming, orders, the wine list and changes to one
 * wine. Most are built by requestFlow from a request and a failure mapping, while changeWine is
 * written out because it picks its call by operation and reports both operation and params.
 */
import { put } from 'typed-redux-saga';
import {
  cabinetData,
  cabinetRequest,
  phasesOf,
  requestFlow,
  withCode,
} from '@/appModules/cabinetShared/store/cabinetRequest';
import { safeCall } from '@/store/kit/request';
import type { NoScreenOrder, NoScreenWinesParams } from '../api/params';
import { wineCabinetAppAPI as api } from '../api/wineCabinetAppAPI';
import { cabinet512Actions as actions, type RenameParams, type StatusParams } from './actions';

export const getStatus = requestFlow({
  request: (params: StatusParams) => cabinetData(() => api.GetCabinetNoScreenData(params)),
  failure: withCode,
});

export const rename = requestFlow({
  request: (params: RenameParams) => cabinetData(() => api.EditCabientName(params)),
  failure: withCode,
});

export const sendOrder = requestFlow({
  request: (order: NoScreenOrder) => cabinetRequest(() => api.SendOrderToCabinetNoScreen(order)),
  failure: withCode,
});

const requestWines = (params: NoScreenWinesParams) => cabinetData(() => api.GetNoScreenCabinetWines(params));
/**
 * Gets no phases, unlike listWines, which fits the reducer: it ignores the start of a search.
 */
const searchWines = requestFlow({ request: requestWines, failure: withCode });
const listWines = requestFlow({
  phases: phasesOf(actions, 'getCabinetWineList'),
  request: requestWines,
  failure: withCode,
  storesNewestOnly: true,
});

export function* getWines(start: ReturnType<typeof actions.getCabinetWineListStart>) {
  // The yield* applies to the whole conditional, so whichever flow is chosen gets delegated to.
  yield* start.params.isSearch ? searchWines(start) : listWines(start);
}

const operations = { update: api.UpdateNoScreenCabinetWine, delete: api.RemoveNoScreenCabinetWine };

export function* changeWine(start: ReturnType<typeof actions.updateOrDeleteWineInNoScreenCabinet>) {
  const { operType, params } = start;
  const outcome = yield* cabinetRequest(() => operations[operType](params));
  // A failed change leaves the stored list as it was; withCode's tuple is spread into the
  // callback's arguments.
  if (!outcome.ok) return safeCall(start.callbackError, ...withCode(outcome));
  // The store is updated before the callback, so a caller that reads the list there finds the
  // change in it.
  yield* put(actions.updateOrDeleteWineInNoScreenCabinetSuccess(operType, params));
  safeCall(start.callbackSuccess, { operType, params });
}
