import { watch, watchWithCancel, workOf } from '@/store/kit/watch';
import { shortVideoActions } from './actions';

const work = workOf(() => import('./workers'));

export const shortVideoWatchers = [
  watchWithCancel(
    shortVideoActions.GetListData_RequestStart,
    shortVideoActions.GetListData_Reset,
    work('loadVideos'),
  ),
  watch(shortVideoActions.GetShortVideoInfo_RequestStart, work('loadVideoInfo')),
];
