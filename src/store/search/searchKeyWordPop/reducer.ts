import { StoreStatusCode, sliceReducer, statusOf } from '@/store/kit/slice';
import type { SearchPopEntry } from '@/store/search/records';
import type { SearchKeyWordPopAction } from './actions';

interface SearchKeyWordPopStore {
  statusTip: string;
  statusCode: StoreStatusCode;
  searchKeyWordList: SearchPopEntry[];
  errorMessage: string | null;
}

const { IDLE, DOING, DONE, FAILED } = StoreStatusCode;

const initialState: SearchKeyWordPopStore = {
  ...statusOf(IDLE),
  searchKeyWordList: [],
  errorMessage: null,
};

export const searchKeyWordPopStore = sliceReducer(
  initialState,
  (slice, action: SearchKeyWordPopAction): SearchKeyWordPopStore => {
    switch (action.type) {
      case 'searchKeyWordPop_REQUEST_DOING':
        return { ...slice, ...statusOf(DOING) };
      case 'searchKeyWordPop_REQUEST_DONE':
        return { ...slice, ...statusOf(DONE), searchKeyWordList: action.responseData };
      case 'searchKeyWordPop_REQUEST_ERROR':
        return { ...slice, ...statusOf(FAILED), errorMessage: action.errorMessage ?? null };
      default:
        return slice;
    }
  },
);
