import { StoreStatusCode, sliceReducer, statusOf } from '@/store/kit/slice';
import type { SearchAction } from './actions';
import type { SearchTip } from './records';
import { historyOf, recorded, type SearchHistory } from './searchHistory';

export { searchKeyWordPopStore } from './searchKeyWordPop/reducer';

const noHistory: SearchHistory = {
  allSearchHistory: [],
  overseaSearchHistory: [],
  expectSearchHistory: [],
  airportSearchHistory: [],
};

export const searchHistoryListStore = sliceReducer(noHistory, (slice, action: SearchAction) => {
  switch (action.type) {
    case 'search_SearchHistoryList_REQUEST_DONE':
      // A new object, so that screens re-render and it is persisted.
      return { ...slice };
    case 'search_SearchHistoryList_RECORD': {
      const history = historyOf(action.productType);
      return { ...slice, [history]: recorded(slice[history], action.keyword) };
    }
    case 'search_SearchHistoryList_CLEAR':
      return { ...slice, [historyOf(action.productType)]: [] };
    default:
      return slice;
  }
});

interface FoundList<Item> {
  statusTip: string;
  statusCode: StoreStatusCode;
  productList: Item[];
  errorMessage: string | null;
}

interface FoundAction<Item> {
  type: string;
  responseData?: Item[];
  errorMessage?: string;
}

const { IDLE, DOING, DONE, FAILED } = StoreStatusCode;

/** The last result stays until a newer one arrives. */
const foundList = <Item>(type: string) => {
  const nothing: FoundList<Item> = { ...statusOf(IDLE), productList: [], errorMessage: null };
  return sliceReducer(nothing, (slice, action: FoundAction<Item>): FoundList<Item> => {
    switch (action.type) {
      case `${type}_REQUEST_DOING`:
        return { ...slice, ...statusOf(DOING) };
      case `${type}_REQUEST_DONE`:
        return { ...slice, ...statusOf(DONE), productList: action.responseData ?? slice.productList };
      case `${type}_REQUEST_ERROR`:
        return { ...slice, ...statusOf(FAILED), errorMessage: action.errorMessage ?? null };
      default:
        return slice;
    }
  });
};

export const hotProductListStore = foundList<string>('search_GetHotProductList');
export const searchTipListStore = foundList<SearchTip>('search_KeyWordTipList');
