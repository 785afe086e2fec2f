import { put } from 'typed-redux-saga';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import { dataOf, request } from '@/store/kit/request';
import { loadPageOf } from '@/store/kit/shopListWorker';
import { airportIndexPageActions as actions } from './actions';

export const loadPage = loadPageOf(actions);

export function* loadAdverts({ params }: ReturnType<typeof actions.getAirportAdverts_requestStart>) {
  const { body } = yield* request(() => mainlandShopApi.getAirportAdverts(params.storeId));
  const adverts = dataOf(body);
  if (adverts) yield* put(actions.getAirportAdverts_requestSuccess(adverts));
}
