/*
 * Binds the advert start actions to their sagas; only the launch advert is paired with a cancel
 * action that stops it.
 */
import { lazyWorkers, watch, watchWithCancel } from '@/store/kit/watch';
import { appScreenAdvertActions } from './actions';

const worker = lazyWorkers(() => import('./workers'));

export const appScreenAdvertWatchers = [
  watchWithCancel(
    appScreenAdvertActions.appScreenAdvert_requestStart,
    appScreenAdvertActions.appScreenAdvert_requestCancel,
    worker('loadScreenAdvert'),
  ),
  watch(appScreenAdvertActions.getBannerAd_requestStart, worker('loadBanner')),
];
