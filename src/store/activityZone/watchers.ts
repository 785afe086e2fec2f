import { lazyWorkers, watch } from '@/store/kit/watch';
import { activityZoneActions } from './actions';

const worker = lazyWorkers(() => import('./workers'));

export const activityZoneWatchers = [
  watch(activityZoneActions.activityZone_requestStart, worker('loadActivities')),
];
