import { lazyWorkers, watch } from '@/store/kit/watch';
import { wineLabelSearchRecordActions as actions } from './actions';

const worker = lazyWorkers(() => import('./workers'));

export const wineLabelSearchRecordWatchers = [
  watch(actions.wineLabelSearchRecordList_requestStart, worker('loadRecords')),
  watch(actions.deleteWineLabelSearchRecord_requestStart, worker('deleteRecords')),
  watch(actions.updateWineLabelMessageState_requestStart, worker('markRecordRead')),
  watch(actions.getWineLabelSearchRecordUnReadCount_requestStart, worker('countUnread')),
];
