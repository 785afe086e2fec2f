import { type ActionsOf, type RequestCallbacks, requestActions } from '@/store/kit/actions';
import type { SearchPopEntry } from '@/store/search/records';

export const searchKeyWordPopActions = requestActions<
  RequestCallbacks<SearchPopEntry[]> | undefined,
  SearchPopEntry[]
>()('searchKeyWordPop');

export type SearchKeyWordPopAction = ActionsOf<typeof searchKeyWordPopActions>;
