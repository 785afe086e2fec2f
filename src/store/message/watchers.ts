import { watch, watchWithCancel, workOf } from '@/store/kit/watch';
import { MessageActions as actions } from './actions';

const work = workOf(() => import('./workers'));

export const messageWatchers = [
  watch(actions.GetListData_RequestStart, work('loadCategories')),
  // All categories share one list, so a reset cancels the previous category's pending page.
  watchWithCancel(actions.GetItemListData_RequestStart, actions.GetItemListData_Reset, work('loadMessages')),
  watch(actions.SetRead_RequestStart, work('markAsRead')),
];
