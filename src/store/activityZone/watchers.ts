import { watch, workOf } from '@/store/kit/watch';
import { activityZoneActions } from './actions';

const work = workOf(() => import('./workers'));

export const activityZoneWatchers = [
  watch(activityZoneActions.activityZone_requestStart, work('loadActivities')),
];
