import { idle } from '@/store/kit/watch';

export const chineseWinesSaga = () => ({ GetListData_watcher: idle });
