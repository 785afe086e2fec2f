import { watch, watchWithCancel, workOf } from '@/store/kit/watch';

const work = workOf(() => import('./workers'));

export const airportIndexPageProductList = () => ({
  watcher: watchWithCancel(
    'airportIndexPage_ProductList_REQUEST_START',
    'airportIndexPage_ProductList_RESET',
    work('loadPage'),
  ),
  watcher_getAirportAdverts: watch('airportIndexPage_getAirportAdverts_REQUEST_START', work('loadAdverts')),
});
