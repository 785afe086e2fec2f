import { sliceReducer } from '@/store/kit/slice';
import type { RecognisedWine } from '../api/records';
import type { WineDiscernAction } from './actions';

export interface WineDiscernStore {
  wineList: RecognisedWine[];
  /** Where the server keeps the last label photo. */
  imageLabelUrl: string;
  /** The code from a cabinet's screen; it goes back to the server unread. */
  cabinetCiphertext: string;
}

const initialState: WineDiscernStore = { wineList: [], imageLabelUrl: '', cabinetCiphertext: '' };

export const WineDiscernStore = sliceReducer(
  initialState,
  (state, action: WineDiscernAction): WineDiscernStore => {
    switch (action.type) {
      case 'GET_DISCERN_RESULT_BY_IMAGE_SUCCESS':
        if (!action.data) return state;
        return {
          ...state,
          wineList: action.data.wineList ?? [],
          imageLabelUrl: action.data.searchImageUrl ?? '',
        };
      case 'SAVE_CABINET_INFO_FROM_CABINET_EDIT_PAGE':
        return { ...state, cabinetCiphertext: action.cabinetCiphertext };
      default:
        return state;
    }
  },
);
