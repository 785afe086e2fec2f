import { lazyWorkers, watch } from '@/store/kit/watch';
import { requestStart } from './actions';

/** One worker serves every feature whose screens name the operation themselves. */
export const requestData = lazyWorkers(() => import('./workers'))('requestData');

export const apiRequestWatchers = [watch(requestStart, requestData)];
