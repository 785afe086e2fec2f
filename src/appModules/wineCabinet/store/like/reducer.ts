/*
 * Keeps the favourites list, its footer and the tags it was requested with. The paging helpers
 * work out the list changes, and this reducer matches them to the phases of a request.
 */
import { sliceReducer } from '@/store/kit/slice';
import type { FavouriteWineRecord } from '../api/records';
import {
  appendFooterPage,
  emptyFooterList,
  footerFailed,
  footerLoading,
  type PagedFooterList,
} from '../paging';
import type { LikeAction } from './actions';

export interface LikeStore extends PagedFooterList<FavouriteWineRecord> {
  /** The tags that the list was requested with. */
  favoFlags?: string;
}

const initialState: LikeStore = { ...emptyFooterList, PageNo: 1 };

export const LikeStore = sliceReducer(initialState, (state, action: LikeAction): LikeStore => {
  switch (action.type) {
    case 'GetListData_Reset_Like':
      return initialState;
    case 'GetListData_RequestStart_Like':
      // Rows are kept even for page 1, so a change of tags needs a reset first; otherwise the new
      // wines are appended to the old.
      return { ...state, favoFlags: action.params.favoFlags };
    case 'GetListData_RequestDoing_Like':
      return { ...state, ...footerLoading };
    case 'GetListData_RequestDone_Like':
      return appendFooterPage(state, action.responseData);
    case 'GetListData_RequestError_Like':
      return { ...state, ...footerFailed(action.errorMessage) };
    default:
      return state;
  }
});
