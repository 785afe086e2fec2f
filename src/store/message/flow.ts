import { idle } from '@/store/kit/watch';

export const messageSaga = () => ({
  GetListData_watcher: idle,
  GetItemListData_watcher: idle,
  SetRead_watcher: idle,
});
