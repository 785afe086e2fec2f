import { watch, workOf } from '@/store/kit/watch';

const work = workOf(() => import('./workers'));

export const wineLabelSearchRecord = () => ({
  watcher_getList: watch('wineLabelSearchRecordList_REQUEST_START', work('loadRecords')),
  watcher_delete: watch('deleteWineLabelSearchRecord_REQUEST_START', work('deleteRecords')),
  watcher_updateWineLabelMessageState: watch(
    'updateWineLabelMessageState_REQUEST_START',
    work('markRecordRead'),
  ),
  watcher_getWineLabelSearchRecordUnReadCount: watch(
    'getWineLabelSearchRecordUnReadCount_REQUEST_START',
    work('countUnread'),
  ),
});
