import { requestData } from '@/store/apiRequest/watchers';
import { watch } from '@/store/kit/watch';

export const fastDeliverySaga = () => ({
  GetData_watcher: watch('GetData_RequestStart_FastDelivery', requestData),
});
