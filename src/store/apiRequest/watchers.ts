import { watch, workOf } from '@/store/kit/watch';

/** One worker serves every feature whose screens name the operation themselves. */
export const requestData = workOf(() => import('./workers'))('requestData');

export const apiRequestSaga = () => ({ requestData_watcher: watch('REQUEST_START_ApiRequest', requestData) });
