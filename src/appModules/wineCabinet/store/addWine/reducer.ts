import { sliceReducer } from '@/store/kit/slice';
import { RequestState } from '../../constants/enums';
import type { BindCandidateWine } from '../api/records';
import { appendPage } from '../paging';
import type { AddWineAction, CandidatePage } from './actions';

export interface AddWineStore {
  getWineListRequestState: RequestState;
  getWineListRequestMessage?: string;
  /** The keyword search. */
  wineList: BindCandidateWine[];
  getHistoryBindRecordRequestState: RequestState;
  /** The wines that the user has bound before. */
  recordList: BindCandidateWine[];
  /** The page to request next, of the list that was requested last. */
  pageIndex: number;
  pageSize: number;
  bindWineByRfIdRequestState?: RequestState;
  bindWineByRfIdRequestMessage?: string;
}

const initialState: AddWineStore = {
  getWineListRequestState: RequestState.INITIAL,
  wineList: [],
  getHistoryBindRecordRequestState: RequestState.INITIAL,
  recordList: [],
  pageIndex: 1,
  pageSize: 10,
};

const withPage = (held: BindCandidateWine[], { resultData, count }: CandidatePage, pageIndex: number) => {
  const { rows, state } = appendPage(held, { listData: resultData, totalCount: count });
  return { rows, listState: state, pageIndex: pageIndex + Number(state === RequestState.SUCCESS) };
};

export const AddWineStore = sliceReducer(initialState, (state, action: AddWineAction): AddWineStore => {
  switch (action.type) {
    case 'GET_WINES_BY_KEYWORD_START': {
      const { pageIndex } = action.params;
      return { ...state, pageIndex, wineList: pageIndex === 1 ? [] : state.wineList };
    }
    case 'GET_WINES_BY_KEYWORD_REQUESTING':
      return { ...state, getWineListRequestState: RequestState.REQUESTING };
    case 'GET_WINES_BY_KEYWORD_SUCCESS': {
      const { rows, listState, pageIndex } = withPage(state.wineList, action.data, state.pageIndex);
      return { ...state, wineList: rows, getWineListRequestState: listState, pageIndex };
    }
    case 'GET_WINES_BY_KEYWORD_ERROR':
      return { ...state, getWineListRequestState: RequestState.ERROR, getWineListRequestMessage: action.err };

    case 'GET_HISTORY_BIND_RECORD_START': {
      const { pageIndex } = action.params;
      return { ...state, pageIndex, recordList: pageIndex === 1 ? [] : state.recordList };
    }
    case 'GET_HISTORY_BIND_RECORD_REQUESTING':
      return { ...state, getHistoryBindRecordRequestState: RequestState.REQUESTING };
    case 'GET_HISTORY_BIND_RECORD_SUCCESS': {
      const { rows, listState, pageIndex } = withPage(state.recordList, action.data, state.pageIndex);
      return { ...state, recordList: rows, getHistoryBindRecordRequestState: listState, pageIndex };
    }
    case 'GET_HISTORY_BIND_RECORD_ERROR':
      return { ...state, getHistoryBindRecordRequestState: RequestState.ERROR };

    case 'BIND_WINE_BY_RFID_REQUESTING':
      return { ...state, bindWineByRfIdRequestState: RequestState.REQUESTING };
    case 'BIND_WINE_BY_RFID_SUCCESS':
      return { ...state, bindWineByRfIdRequestState: RequestState.SUCCESS };
    case 'BIND_WINE_BY_RFID_ERROR':
      return {
        ...state,
        bindWineByRfIdRequestState: RequestState.ERROR,
        bindWineByRfIdRequestMessage: action.err,
      };
    default:
      return state;
  }
});
