import { put } from 'typed-redux-saga';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import type { RequestCallbacks, Start } from '@/store/kit/actions';
import { request, safeCall } from '@/store/kit/request';
import type { SearchPopEntry } from '@/store/search/records';
import { searchKeyWordPopActions as actions } from './actions';

/** The file is the list itself. */
export function* loadSearchPops({ params }: Start<RequestCallbacks<SearchPopEntry[]> | undefined>) {
  const { body } = yield* request(() => mainlandShopApi.getsearchKeyWordPopInfo());
  if (!body) return safeCall(params?.callBackFailFn);
  yield* put(actions.searchKeyWordPop_requestSuccess(body));
  safeCall(params?.callBackSuccessFn, body);
}
