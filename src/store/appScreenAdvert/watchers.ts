import { watch, watchWithCancel, workOf } from '@/store/kit/watch';

const work = workOf(() => import('./workers'));

export const appScreenAdvert = () => ({
  watcher: watchWithCancel(
    'appScreenAdvert_REQUEST_START',
    'appScreenAdvert_REQUEST_Cancel',
    work('loadScreenAdvert'),
  ),
  getBannerAd_watcher: watch('getBannerAd_REQUEST_START', work('loadBanner')),
});
