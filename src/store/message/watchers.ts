import { watch, watchWithCancel, workOf } from '@/store/kit/watch';

const work = workOf(() => import('./workers'));

export const messageSaga = () => ({
  GetListData_watcher: watch('GetListData_RequestStart_Message', work('loadCategories')),
  // All categories share one list: a page of the one before must not reach it.
  GetItemListData_watcher: watchWithCancel(
    'GetItemListData_RequestStart_Message',
    'GetItemListData_Reset_Message',
    work('loadMessages'),
  ),
  SetRead_watcher: watch('SetRead_RequestStart_Message', work('markAsRead')),
});
