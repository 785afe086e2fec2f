/*
 * Connects the collection's start actions to the server. Most workers are requestFlows: the phases
 * name the actions to put, the request yields an outcome, and the failure mapping shapes what a
 * failed request reports. Where the server's data differs from what the success action carries, a
 * generator request converts it with mapData. The product detail has no phases and answers through
 * its callbacks alone.
 */
import {
  cabinetData,
  cabinetRequest,
  mapData,
  phasesOf,
  requestFlow,
  withCode,
  withText,
} from '@/appModules/cabinetShared/store/cabinetRequest';
import type { Start } from '@/store/kit/actions';
import { safeCall } from '@/store/kit/request';
import type { FilterParams, KeywordSearchParams, WinePageParams } from '../api/params';
import { wineCabinetAppAPI as api } from '../api/wineCabinetAppAPI';
import { CollectWineActions as actions, type ProductInfoRequest } from './actions';
import { CollectWineFilterService } from './CollectWineFilterService';

/**
 * An unfiltered page may still be loading when a filter is ticked; storing the newest only keeps
 * its wines out of the filtered list.
 */
export const getCabinetWineList = requestFlow({
  phases: phasesOf(actions, 'getCabinetWineList'),
  request: (params: WinePageParams) => cabinetData(() => api.GetNewAllProductsInCabinetById(params)),
  failure: withCode,
  storesNewestOnly: true,
});

export const getCabinetWineLayerList = requestFlow({
  phases: phasesOf(actions, 'getCabinetWineLayerList'),
  // The layers request uses nothing from the start action, so the API function is handed over
  // directly.
  request: () => cabinetData(api.GetAllLayerProductsInCabinetById),
  failure: withCode,
  storesNewestOnly: true,
});

export const getFilterGroups = requestFlow({
  phases: phasesOf(actions, 'getFilterGroups'),
  *request(params: FilterParams) {
    const outcome = yield* cabinetData(() => api.GetNewCabinetAppIndexFilterItem(params));
    // The success action and its callback thus get a ready panel model, not the server's items.
    return mapData(outcome, CollectWineFilterService.transiformToResultModel);
  },
  failure: withCode,
});

export const getResultCountByFilters = requestFlow({
  phases: phasesOf(actions, 'getResultCountByFilters'),
  *request(params: FilterParams) {
    const outcome = yield* cabinetRequest(() => api.GetCabinetAppIndexCount(params));
    // A missing count becomes 0, so the success data has a number in it.
    return mapData(outcome, count => ({ count: count ?? 0 }));
  },
  failure: withCode,
});

export const getCabinetWinesByKeyword = requestFlow({
  phases: phasesOf(actions, 'getCabinetWinesByKeyword'),
  *request(params: KeywordSearchParams) {
    // Both searches take the same params; isSearchAll decides whether one cabinet or all are
    // searched.
    const search = params.isSearchAll ? api.SearchWinesByKeyWord : api.GetCabinetAppIndexProductsBySearch;
    // An answer without a page becomes an empty object, so callers can read its fields without a
    // null check.
    return mapData(yield* cabinetRequest(() => search(params)), page => page ?? {});
  },
  failure: withText,
});

export function* getProductInfo({ params: request }: Start<ProductInfoRequest>) {
  const outcome = yield* cabinetData(() => api.GetWineInfoByProductId(request.params));
  // The text after || also replaces an empty message, so the failure callback has something to
  // show.
  if (outcome.ok) safeCall(request.callBackSuccessFn, outcome.data);
  else safeCall(request.callBackFailFn, outcome.refusal?.resultMessage || '加载数据失败!');
}
