import { watch, watchWithCancel, workOf } from '@/store/kit/watch';
import { airportIndexPageActions } from './actions';

const work = workOf(() => import('./workers'));

export const airportIndexPageWatchers = [
  watchWithCancel(
    airportIndexPageActions.productList_requestStart,
    airportIndexPageActions.productList_reset,
    work('loadPage'),
  ),
  watch(airportIndexPageActions.getAirportAdverts_requestStart, work('loadAdverts')),
];
