import { requestData } from '@/store/apiRequest/watchers';
import { watch } from '@/store/kit/watch';

export const chineseWinesSaga = () => ({
  GetListData_watcher: watch('GetListData_RequestStart_ChineseWines', requestData),
});
