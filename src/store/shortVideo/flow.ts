import { idle } from '@/store/kit/watch';

export const shortVideoSaga = () => ({ GetListData_watcher: idle, GetShortVideoInfo_watcher: idle });
