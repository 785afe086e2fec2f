import { watch, workOf } from '@/store/kit/watch';

const work = workOf(() => import('./workers'));

export const activityZone = () => ({
  watcher: watch('activityZone_REQUEST_START', work('loadActivities')),
});
