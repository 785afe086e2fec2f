import { requestData } from '@/store/apiRequest/flow';
import { watch } from '@/store/kit/watch';

export const fastDeliverySaga = () => ({
  GetData_watcher: watch('GetData_RequestStart_FastDelivery', requestData),
});
