import { watch, watchWithCancel, workOf } from '@/store/kit/watch';
import { appScreenAdvertActions } from './actions';

const work = workOf(() => import('./workers'));

export const appScreenAdvertWatchers = [
  watchWithCancel(
    appScreenAdvertActions.appScreenAdvert_requestStart,
    appScreenAdvertActions.appScreenAdvert_requestCancel,
    work('loadScreenAdvert'),
  ),
  watch(appScreenAdvertActions.getBannerAd_requestStart, work('loadBanner')),
];
