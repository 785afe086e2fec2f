import { FooterRequestState } from '@/constants/enums';
import { patched, sliceReducer } from '@/store/kit/slice';
import { RequestState } from '../../constants/enums';
import type { CabinetItem, CabinetPictures, CabinetWineStatisticsItem, CurrentCabinet } from '../api/records';
import { endFooter } from '../paging';
import type { BindCabinetAction } from './actions';

export interface BindCabinetStore {
  /** Whose cabinets these are. */
  ownerName: string;
  cabinetList: CabinetItem[];
  getCabinetListState: RequestState;
  getCabinetListMessage: string;
  currentCabinet: CurrentCabinet | null;
  /** From an auth failure until the list page has the focus again. */
  isRedirecting: boolean;
  cabinetTopFourWinesPictureList: CabinetPictures[];
  getCabinetTopFourWinesPictureState: RequestState;
  cabinetWineStatisticsList: CabinetWineStatisticsItem[];
  cabinetWineStatisticsPageNo: number;
  cabinetWineStatisticsShowFoot: FooterRequestState;
}

const noStatistics = {
  cabinetWineStatisticsList: [],
  cabinetWineStatisticsPageNo: 1,
  cabinetWineStatisticsShowFoot: FooterRequestState.INITIAL,
};

const initialState: BindCabinetStore = {
  ownerName: '',
  cabinetList: [],
  getCabinetListState: RequestState.INITIAL,
  getCabinetListMessage: '',
  currentCabinet: null,
  isRedirecting: false,
  cabinetTopFourWinesPictureList: [],
  getCabinetTopFourWinesPictureState: RequestState.INITIAL,
  ...noStatistics,
};

export const BindCabinetStore = sliceReducer(
  initialState,
  (state, action: BindCabinetAction): BindCabinetStore => {
    switch (action.type) {
      case 'SAVE_CURRENT_UserName':
        return { ...state, ownerName: action.userName };
      case 'GET_CABINET_LIST_START':
        return patched(state, { ownerName: action.params.userName });
      // The list page polls, so a loaded list keeps its status: an unchanged response must change nothing here.
      case 'GET_CABINET_LIST_REQUESTING':
        return state.cabinetList.length > 0
          ? state
          : { ...state, getCabinetListState: RequestState.REQUESTING };
      case 'GET_CABINET_LIST_SUCCESS':
        return patched(state, {
          getCabinetListState: RequestState.SUCCESS,
          cabinetList: action.data.cabinets ?? [],
        });
      case 'GET_CABINET_LIST_ERROR':
        return patched(state, {
          getCabinetListState: RequestState.ERROR,
          getCabinetListMessage: action.err,
        });
      case 'UpdateCabinetSortList':
      case 'UpdateCabinetList':
        return { ...state, cabinetList: action.cabinetList };
      case 'SAVE_CURRENT_CABINET':
        return { ...state, currentCabinet: action.cabinet };
      case 'REDIRECT_CABINET_LIST_START':
        return { ...state, isRedirecting: true };
      case 'REDIRECT_CABINET_LIST_FINISH':
        return { ...state, isRedirecting: false };

      case 'GetCabinetQuantityTopFourWinesPicture_REQUESTING':
        return { ...state, getCabinetTopFourWinesPictureState: RequestState.REQUESTING };
      case 'GetCabinetQuantityTopFourWinesPicture_SUCCESS':
        return {
          ...state,
          getCabinetTopFourWinesPictureState: RequestState.SUCCESS,
          cabinetTopFourWinesPictureList: action.data,
        };
      case 'GetCabinetQuantityTopFourWinesPicture_ERROR':
        return { ...state, getCabinetTopFourWinesPictureState: RequestState.ERROR };

      case 'GET_CabinetWineStatisticsList_RESET':
        return { ...state, ...noStatistics };
      case 'GET_CabinetWineStatisticsList_REQUESTING':
        return { ...state, cabinetWineStatisticsShowFoot: FooterRequestState.REQUESTING };
      case 'GET_CabinetWineStatisticsList_SUCCESS':
        if (!action.data.length)
          return { ...state, cabinetWineStatisticsShowFoot: endFooter(state.cabinetWineStatisticsList) };
        return {
          ...state,
          cabinetWineStatisticsList: [...state.cabinetWineStatisticsList, ...action.data],
          cabinetWineStatisticsPageNo: state.cabinetWineStatisticsPageNo + 1,
          cabinetWineStatisticsShowFoot: FooterRequestState.SUCCESS,
        };
      case 'GET_CabinetWineStatisticsList_ERROR':
        return { ...state, cabinetWineStatisticsShowFoot: FooterRequestState.ERROR };
      default:
        return state;
    }
  },
);
