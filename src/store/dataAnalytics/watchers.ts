import { watch, workOf } from '@/store/kit/watch';
import { dataAnalyticsActions as actions } from './actions';

const work = workOf(() => import('./workers'));

export const dataAnalyticsWatchers = [
  watch(actions.getSession_requestStart, work('getSession')),
  watch(actions.bindSessionWithUserName_requestStart, work('bindSessionWithUserName')),
  watch(actions.pageOpenLog_requestStart, work('pageOpenLog')),
  watch(actions.appMessageClick_requestStart, work('appMessageClick')),
];
