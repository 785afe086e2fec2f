import type { Id } from '@/store/api/params';
import { RequestStatus, sliceReducer } from '@/store/kit/slice';
import type { ChooseWineItem, ChooseWineRecord } from '../api/records';
import { isSameBottle } from '../collectWine/cabinetLayerConstructUtil';
import {
  appendFooterPage,
  emptyFooterList,
  endFooter,
  type FooterList,
  footerFailed,
  footerLoading,
  type PagedFooterList,
} from '../paging';
import type { WineListAction } from './actions';

export interface WineListStore extends FooterList<ChooseWineItem> {
  /** The server's id of the current list. */
  ChooseId: Id;
}

const initialList: WineListStore = { ...emptyFooterList, ChooseId: 0 };

const withEntries = (state: WineListStore, ListData: ChooseWineItem[]) => ({
  ...state,
  ListData,
  ShowFoot: endFooter(ListData),
});

export const WineListStore = sliceReducer(initialList, (state, action: WineListAction): WineListStore => {
  switch (action.type) {
    case 'GetListData_RequestDoing_WineList':
      return { ...state, ...footerLoading };
    case 'GetListData_RequestDone_WineList': {
      const { chooseId, listData } = action.responseData;
      return {
        ...withEntries(state, listData ?? []),
        StatusCode: RequestStatus.DONE,
        ChooseId: chooseId ?? 0,
      };
    }
    case 'GetListData_RequestError_WineList':
      return { ...state, ...footerFailed(action.errorMessage) };
    case 'JoinToChoiceWineList_WineList': {
      const { id, productId, name, nameEn, rfid, position, pngImg } = action.wineItem;
      // A reload may have brought the new entry already.
      if (!rfid || !position || state.ListData.some(entry => isSameBottle(entry, action.wineItem)))
        return state;
      const entry = { id: id ?? '', productId, name, nameEn, rfid, position, picUrl: pngImg };
      return withEntries(state, [entry, ...state.ListData]);
    }
    case 'RemoveFromChoiceWineList_WineList': {
      const removed = state.ListData.find(entry => isSameBottle(entry, action.wineItem));
      return withEntries(
        state,
        state.ListData.filter(entry => entry !== removed),
      );
    }
    case 'RemoveByIdFromChoiceWineList_WineList': {
      const ids = action.ids.map(String);
      return withEntries(
        state,
        state.ListData.filter(entry => !ids.includes(String(entry.id))),
      );
    }
    default:
      return state;
  }
});

export type WineListHistoryStore = PagedFooterList<ChooseWineRecord>;

const initialHistory: WineListHistoryStore = { ...emptyFooterList, PageNo: 1 };

export const WineListHistoryStore = sliceReducer(
  initialHistory,
  (state, action: WineListAction): WineListHistoryStore => {
    switch (action.type) {
      case 'GetHistoryListData_Reset_WineList':
        return initialHistory;
      case 'GetHistoryListData_RequestDoing_WineList':
        return { ...state, ...footerLoading };
      case 'GetHistoryListData_RequestDone_WineList':
        return appendFooterPage(state, action.responseData);
      case 'GetHistoryListData_RequestError_WineList':
        return { ...state, ...footerFailed(action.errorMessage) };
      default:
        return state;
    }
  },
);
