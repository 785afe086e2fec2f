import { lazyWorkers, watch, watchWithCancel } from '@/store/kit/watch';
import { shortVideoActions } from './actions';

const worker = lazyWorkers(() => import('./workers'));

export const shortVideoWatchers = [
  watchWithCancel(
    shortVideoActions.GetListData_RequestStart,
    shortVideoActions.GetListData_Reset,
    worker('loadVideos'),
  ),
  watch(shortVideoActions.GetShortVideoInfo_RequestStart, worker('loadVideoInfo')),
];
