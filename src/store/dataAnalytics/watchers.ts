import { lazyWorkers, watch } from '@/store/kit/watch';
import { dataAnalyticsActions as actions } from './actions';

const worker = lazyWorkers(() => import('./workers'));

export const dataAnalyticsWatchers = [
  watch(actions.getSession_requestStart, worker('getSession')),
  watch(actions.bindSessionWithUserName_requestStart, worker('bindSessionWithUserName')),
  watch(actions.pageOpenLog_requestStart, worker('pageOpenLog')),
  watch(actions.appMessageClick_requestStart, worker('appMessageClick')),
];
