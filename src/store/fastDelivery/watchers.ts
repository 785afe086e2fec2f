import { requestData } from '@/store/apiRequest/watchers';
import { watch } from '@/store/kit/watch';
import { fastDeliveryActions } from './actions';

export const fastDeliveryWatchers = [watch(fastDeliveryActions.GetData_RequestStart, requestData)];
