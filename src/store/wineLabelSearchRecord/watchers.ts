import { watch, workOf } from '@/store/kit/watch';
import { wineLabelSearchRecordActions as actions } from './actions';

const work = workOf(() => import('./workers'));

export const wineLabelSearchRecordWatchers = [
  watch(actions.wineLabelSearchRecordList_requestStart, work('loadRecords')),
  watch(actions.deleteWineLabelSearchRecord_requestStart, work('deleteRecords')),
  watch(actions.updateWineLabelMessageState_requestStart, work('markRecordRead')),
  watch(actions.getWineLabelSearchRecordUnReadCount_requestStart, work('countUnread')),
];
