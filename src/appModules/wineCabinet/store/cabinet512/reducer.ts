/*
 * Holds the wines loaded so far, the order they were requested in and the state of the request. A
 * start action records order and position, then the requesting, success and error actions move the
 * request state on. Loading goes by position and not by page, so the success and delete branches
 * work pageIndex out again from the rows they leave.
 */
import { sliceReducer } from '@/store/kit/slice';
import { RequestState } from '../../constants/enums';
import type { NoScreenWineChange } from '../api/params';
import type { NoScreenCabinetWine } from '../api/records';
import { appendPage } from '../paging';
import type { Cabinet512Action } from './actions';

export interface Cabinet512Store {
  getWineListRequestState: RequestState;
  /** The position of the next wine to load, counted from 1. Not a page number. */
  pageIndex: number;
  sort: string;
  direction: string;
  pageSize: number;
  wineList: NoScreenCabinetWine[];
}

const initialState: Cabinet512Store = {
  getWineListRequestState: RequestState.INITIAL,
  pageIndex: 1,
  sort: '',
  direction: '',
  pageSize: 10,
  wineList: [],
};

/** A catalogue wine keeps its name and price. */
export const editedWine = (
  wine: NoScreenCabinetWine,
  { wineId, count, year, name, price }: NoScreenWineChange,
): NoScreenCabinetWine => ({
  ...wine,
  count,
  year,
  ...(!wineId && { name, price }),
});

export const Cabinet512Store = sliceReducer(
  initialState,
  (state, action: Cabinet512Action): Cabinet512Store => {
    switch (action.type) {
      case 'CLEAR_CABINET_WINES_Cabinet512':
        return { ...state, wineList: [] };
      case 'GET_CABINET_WINES_START_Cabinet512': {
        // A search shares this start action but must not disturb the list, its order or its
        // position.
        if (action.params.isSearch) return state;
        const { sort, direction, pageIndex } = action.params;
        return { ...state, sort, direction, pageIndex, wineList: pageIndex === 1 ? [] : state.wineList };
      }
      case 'GET_CABINET_WINES_REQUESTING_Cabinet512':
        return { ...state, getWineListRequestState: RequestState.REQUESTING };
      case 'GET_CABINET_WINES_SUCCESS_Cabinet512': {
        // With 10 wines held and 10 more arriving, the rows number 20 and the next position is 21.
        const page = appendPage(state.wineList, action.data);
        return {
          ...state,
          wineList: page.rows,
          getWineListRequestState: page.state,
          pageIndex: page.rows.length + 1,
        };
      }
      case 'GET_CABINET_WINES_ERROR_Cabinet512':
        return { ...state, getWineListRequestState: RequestState.ERROR };
      case 'UpdateOrDeleteWineInNoScreenCabinet_Success_Cabinet512': {
        const { operType, params } = action;
        // The index is a hint. If it is missing, -1 reads undefined; if it now points at another
        // wine, the id check fails. Both fall back to the search by id.
        const atIndex = state.wineList[params.index ?? -1];
        const target =
          atIndex?.id === params.id ? atIndex : state.wineList.find(({ id }) => id === params.id);
        if (!target) return state;
        if (operType === 'update')
          return {
            ...state,
            wineList: state.wineList.map(wine => (wine === target ? editedWine(wine, params) : wine)),
          };
        const wineList = state.wineList.filter(wine => wine !== target);
        // Deleting one of 20 wines moves the next position from 21 to 20, so the wine that moves
        // up into that place is not skipped.
        return { ...state, wineList, pageIndex: wineList.length + 1 };
      }
      default:
        return state;
    }
  },
);
