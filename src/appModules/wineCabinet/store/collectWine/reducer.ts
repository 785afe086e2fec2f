/*
 * Stores the paged wine list and the layer grid, each with its own request state, so one can load
 * or fail without touching the other. For the list, the start action sets order and page, and
 * success appends the rows and moves to the next page. Layers are replaced as a whole by each
 * result.
 */
import { sliceReducer } from '@/store/kit/slice';
import { RequestState } from '../../constants/enums';
import type { CabinetWineItem } from '../api/records';
import { appendPage } from '../paging';
import type { CollectWineAction } from './actions';
import { type CabinetLayer, cabinetLayerConstructUtil } from './cabinetLayerConstructUtil';

export interface CollectWineStore {
  getWineListRequestState: RequestState;
  /**
   * Set by a failure and not reset by later requests, so it describes the list only while the
   * request state is ERROR.
   */
  getWineListRequestMessage: string;
  /** The page to request next. */
  pageIndex: number;
  sort: string;
  direction: string;
  pageSize: number;
  wineList: CabinetWineItem[];
  getWineLayerListRequestState: RequestState;
  wineLayerList: CabinetLayer[];
}

const initialState: CollectWineStore = {
  getWineListRequestState: RequestState.INITIAL,
  getWineListRequestMessage: '',
  pageIndex: 1,
  sort: '',
  direction: '',
  pageSize: 10,
  wineList: [],
  getWineLayerListRequestState: RequestState.INITIAL,
  wineLayerList: [],
};

export const CollectWineStore = sliceReducer(
  initialState,
  (state, action: CollectWineAction): CollectWineStore => {
    switch (action.type) {
      // Empties the rows alone; page, order and request state stay, and a start with page 1 is
      // what resets the position.
      case 'CLEAR_CABINET_WINES':
        return { ...state, wineList: [] };
      case 'GET_CABINET_WINES_START': {
        const { sort, direction, pageIndex } = action.params;
        // Page 1 begins a new list, so old rows go before the answer comes. Later pages keep them
        // to append to.
        return { ...state, sort, direction, pageIndex, wineList: pageIndex === 1 ? [] : state.wineList };
      }
      case 'GET_CABINET_WINES_REQUESTING':
        return { ...state, getWineListRequestState: RequestState.REQUESTING };
      case 'GET_CABINET_WINES_SUCCESS': {
        const page = appendPage(state.wineList, action.data);
        // Adds 1 only when more pages may follow: after page 2 with 20 of 24 wines, 2 becomes 3.
        // An ended, empty or failed list keeps its page.
        const pageIndex = state.pageIndex + Number(page.state === RequestState.SUCCESS);
        return { ...state, wineList: page.rows, getWineListRequestState: page.state, pageIndex };
      }
      case 'GET_CABINET_WINES_ERROR':
        return {
          ...state,
          getWineListRequestState: RequestState.ERROR,
          getWineListRequestMessage: action.err,
        };

      case 'GET_CABINET_WINES_Layer_REQUESTING':
        return { ...state, getWineLayerListRequestState: RequestState.REQUESTING };
      case 'GET_CABINET_WINES_Layer_SUCCESS': {
        const { result, cabinetType } = action.data;
        // Without a result the previous grid stays, though the request still counts as successful.
        const wineLayerList = result
          ? cabinetLayerConstructUtil.getCabinetLayerListByType(result, cabinetType)
          : state.wineLayerList;
        return { ...state, getWineLayerListRequestState: RequestState.SUCCESS, wineLayerList };
      }
      case 'GET_CABINET_WINES_Layer_ERROR':
        return { ...state, getWineLayerListRequestState: RequestState.ERROR };
      default:
        return state;
    }
  },
);
