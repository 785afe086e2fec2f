import { idle } from '@/store/kit/watch';

export const wineLabelSearchRecord = () => ({
  watcher_getList: idle,
  watcher_delete: idle,
  watcher_updateWineLabelMessageState: idle,
  watcher_getWineLabelSearchRecordUnReadCount: idle,
});
