/*
 * Defines the actions for favourite wines and their tags. The favourites list has a full set of
 * phases for the reducer, while the tag and saving requests have a start action alone and answer
 * through callbacks. Those callbacks travel inside the action's params.
 */
import { plainAction, startAction } from '@/appModules/cabinetShared/store/phaseActions';
import { subAppActions } from '@/appModules/cabinetShared/store/subAppActions';
import type { Id } from '@/store/api/params';
import { type ActionsOf, type RequestCallbacks, suffixedActions } from '@/store/kit/actions';
import type { FavouriteFlagChange, FavouriteParams, FavouritesPageParams } from '../api/params';
import type { CountedPage, FavouriteFlag, FavouriteTagFilter, FavouriteWineRecord } from '../api/records';

/**
 * Paging fields and callbacks lie side by side here, so the worker must pick out the fields meant
 * for the server.
 */
export type FavouritesLoad = FavouritesPageParams & RequestCallbacks<CountedPage<FavouriteWineRecord>>;
export type WineFlagsLoad = { productId: Id } & RequestCallbacks<FavouriteFlag[]>;
/**
 * The request body sits in its own params field, apart from the callbacks, and can be sent whole.
 */
export type FavouriteSaving = { params: FavouriteParams } & RequestCallbacks;
export type FlagSaving = { params: FavouriteFlagChange } & RequestCallbacks;

export const LikeActions = subAppActions('wineCabinet', {
  ...suffixedActions<FavouritesLoad, CountedPage<FavouriteWineRecord>>()('GetListData', 'Like'),
  /** Empties the favourites and cancels a running page. */
  GetListData_Reset: plainAction('GetListData_Reset_Like'),
  GetProductFavoriteFlags_RequestStart: (params: WineFlagsLoad) =>
    ({ type: 'GetProductFavoriteFlags_RequestStart_Like', params }) as const,
  AddProductToFavourite_RequestStart: (params: FavouriteSaving) =>
    ({ type: 'AddProductToFavourite_RequestStart_Like', params }) as const,
  UpdateFavouriteFlags_RequestStart: (params: FlagSaving) =>
    ({ type: 'UpdateFavouriteFlags_RequestStart_Like', params }) as const,
  // Takes callbacks and no other input, since the request is for the current cabinet.
  GetFavouriteFlagsByCabineId_RequestStart: (params: RequestCallbacks<FavouriteFlag[]>) =>
    ({ type: 'GetFavouriteFlagsByCabineId_RequestStart_Like', params }) as const,
  GetCollectionFilterItem_RequestStart: startAction<{ favoFlags: string }, FavouriteTagFilter, []>()(
    'GetCollectionFilterItem_RequestStart_Like',
  ),
});

export type LikeAction = ActionsOf<typeof LikeActions>;
