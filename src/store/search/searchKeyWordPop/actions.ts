import type { SearchPopEntry } from '@/store/api/records';
import { type ActionsOf, type RequestCallbacks, requestActions } from '@/store/kit/actions';

export const searchKeyWordPopActions = requestActions<
  RequestCallbacks<SearchPopEntry[]> | undefined,
  SearchPopEntry[]
>()('searchKeyWordPop');

export type SearchKeyWordPopAction = ActionsOf<typeof searchKeyWordPopActions>;
