import { watch, watchWithCancel, workOf } from '@/store/kit/watch';

const work = workOf(() => import('./workers'));

export const shortVideoSaga = () => ({
  GetListData_watcher: watchWithCancel(
    'GetListData_RequestStart_ShortVideo',
    'GetListData_Reset_ShortVideo',
    work('loadVideos'),
  ),
  GetShortVideoInfo_watcher: watch('GetShortVideoInfo_RequestStart_ShortVideo', work('askAboutVideo')),
});
