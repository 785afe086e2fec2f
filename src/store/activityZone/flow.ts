import { watch, workOf } from '@/store/kit/watch';

const work = workOf(() => import('./work'));

export const activityZone = () => ({
  watcher: watch('activityZone_REQUEST_START', work('loadActivities')),
});
