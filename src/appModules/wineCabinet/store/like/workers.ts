/*
 * Runs the favourites requests. Loading the list puts each phase into the store and then calls the
 * caller back, while reading and saving tags leaves the store alone and reports through callbacks.
 * A saved change is therefore not seen in the list until it is loaded again.
 */
import { put } from 'typed-redux-saga';
import {
  cabinetData,
  cabinetRequest,
  type Outcome,
  requestFlow,
} from '@/appModules/cabinetShared/store/cabinetRequest';
import type { RequestCallbacks, Start } from '@/store/kit/actions';
import { safeCall } from '@/store/kit/request';
import type { FavouriteFlag } from '../api/records';
import { wineCabinetAppAPI as api } from '../api/wineCabinetAppAPI';
import {
  LikeActions as actions,
  type FavouriteSaving,
  type FavouritesLoad,
  type FlagSaving,
  type WineFlagsLoad,
} from './actions';

export function* getFavourites({ params }: Start<FavouritesLoad>) {
  const { favoFlags, pageIndex } = params;
  // Each store action comes before its matching callback, so a caller that reads the store finds
  // the new phase there.
  yield* put(actions.GetListData_RequestDoing());
  safeCall(params.callBackIsRequestingFn);
  // Only these two fields go to the API; params also holds the callbacks.
  const outcome = yield* cabinetData(() => api.GetCollectionProductsByCabinetId({ favoFlags, pageIndex }));
  if (!outcome.ok) {
    // The message goes to the store for the footer; the failure callback gets no arguments.
    yield* put(actions.GetListData_RequestError(outcome.message));
    return safeCall(params.callBackFailFn);
  }
  yield* put(actions.GetListData_RequestDone(outcome.data));
  safeCall(params.callBackSuccessFn, outcome.data);
}

/**
 * Success passes the tags on, and failure calls back without saying why.
 */
const reportFlags = (outcome: Outcome<FavouriteFlag[]>, callbacks: RequestCallbacks<FavouriteFlag[]>) =>
  outcome.ok ? safeCall(callbacks.callBackSuccessFn, outcome.data) : safeCall(callbacks.callBackFailFn);

/**
 * Takes no data from the outcome: the caller learns only which of the two callbacks ran.
 */
const reportSaving = ({ ok }: Outcome<unknown>, callbacks: RequestCallbacks) =>
  safeCall<[]>(ok ? callbacks.callBackSuccessFn : callbacks.callBackFailFn);

export function* getWineFlags({ params }: Start<WineFlagsLoad>) {
  reportFlags(yield* cabinetData(() => api.GetProductFavoriteFlags({ productId: params.productId })), params);
}

export function* getCabinetFlags({ params }: Start<RequestCallbacks<FavouriteFlag[]>>) {
  reportFlags(yield* cabinetData(api.GetFavouriteFlagsByCabineId), params);
}

/**
 * The action's params hold the callbacks as well, so they are renamed to request and its inner
 * params are sent.
 */
export function* saveFavourite({ params: request }: Start<FavouriteSaving>) {
  reportSaving(yield* cabinetRequest(() => api.AddProductToFavourite(request.params)), request);
}

export function* saveFlag({ params: request }: Start<FlagSaving>) {
  reportSaving(yield* cabinetRequest(() => api.UpdateFavouriteFlags(request.params)), request);
}

export const getTagFilter = requestFlow({
  request: (params: { favoFlags: string }) => cabinetData(() => api.GetCollectionFilterItem(params)),
  // An empty tuple means that the failure callback is called without arguments.
  failure: (): [] => [],
});
