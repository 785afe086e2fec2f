import type { Id } from '@/store/api/params';
import { type ActionsOf, requestActions } from '@/store/kit/actions';
import type { SearchTip } from './records';

export interface HotWinesParams {
  /** The shop that is searched, as in `ProductTypes`. */
  productType: number;
  top: number;
  storeId?: Id;
}

export interface SearchTipsParams {
  productType: number;
  keyword: string;
  storeId?: Id;
  /** When the search is limited to one series. */
  topicCategoryId?: Id | number[] | null;
  /** Gets whether the keyword matched English names. */
  callBackSuccessFn?: (isEnglish: boolean) => void;
}

export const searchPageActions = {
  getSearchHistoryList_requestStart: () => ({ type: 'search_SearchHistoryList_REQUEST_START' }) as const,
  getSearchHistoryList_requestSuccess: () => ({ type: 'search_SearchHistoryList_REQUEST_DONE' }) as const,
  /** Each shop has a history of its own. */
  searchHistory_record: (productType: number, keyword: string) =>
    ({ type: 'search_SearchHistoryList_RECORD', productType, keyword }) as const,
  searchHistory_clear: (productType: number) =>
    ({ type: 'search_SearchHistoryList_CLEAR', productType }) as const,

  ...requestActions<HotWinesParams, string[] | undefined>()('getHotProductList', 'search_GetHotProductList'),
  ...requestActions<SearchTipsParams, SearchTip[]>()('getSearchTipList', 'search_KeyWordTipList'),
};

export type SearchAction = ActionsOf<typeof searchPageActions>;
