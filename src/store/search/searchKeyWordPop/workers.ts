import { put } from 'typed-redux-saga';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import type { SearchPopEntry } from '@/store/api/records';
import type { RequestCallbacks, Start } from '@/store/kit/actions';
import { ask, tell } from '@/store/kit/request';
import { searchKeyWordPopActions as actions } from './actions';

/** The file is the list itself. */
export function* loadSearchPops({ params }: Start<RequestCallbacks<SearchPopEntry[]> | undefined>) {
  const { body } = yield* ask(() => mainlandShopApi.getsearchKeyWordPopInfo());
  if (!body) return tell(params?.callBackFailFn);
  yield* put(actions.searchKeyWordPop_requestSuccess(body));
  tell(params?.callBackSuccessFn, body);
}
