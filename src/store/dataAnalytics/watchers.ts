import { watch, workOf } from '@/store/kit/watch';

const work = workOf(() => import('./workers'));

export const dataAnalytics = () => ({
  watcher_getSession: watch('dataAnalytics_getSession_REQUEST_START', work('getSession')),
  watcher_bindSessionWithUserName: watch(
    'dataAnalytics_bindSessionWithUserName_REQUEST_START',
    work('bindSessionWithUserName'),
  ),
  watcher_pageOpenLog: watch('dataAnalytics_pageOpenLog_REQUEST_START', work('pageOpenLog')),
  watcher_appMessageClick: watch('dataAnalytics_appMessageClick_REQUEST_START', work('appMessageClick')),
});
