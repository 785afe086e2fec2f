import { lazyWorkers, watch, watchWithCancel } from '@/store/kit/watch';
import { MessageActions as actions } from './actions';

const worker = lazyWorkers(() => import('./workers'));

export const messageWatchers = [
  watch(actions.GetListData_RequestStart, worker('loadCategories')),
  // All categories share one list, so a reset cancels the previous category's pending page.
  watchWithCancel(
    actions.GetItemListData_RequestStart,
    actions.GetItemListData_Reset,
    worker('loadMessages'),
  ),
  watch(actions.SetRead_RequestStart, worker('markAsRead')),
];
