import { lazyWorkers, watch, watchWithCancel } from '@/store/kit/watch';
import { airportIndexPageActions } from './actions';

const worker = lazyWorkers(() => import('./workers'));

export const airportIndexPageWatchers = [
  watchWithCancel(
    airportIndexPageActions.productList_requestStart,
    airportIndexPageActions.productList_reset,
    worker('loadPage'),
  ),
  watch(airportIndexPageActions.getAirportAdverts_requestStart, worker('loadAdverts')),
];
