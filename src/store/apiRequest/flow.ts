/*
 * Supplies only an `idle` watcher; `apiRequestWatchers` handles the requests.
 */
import { idle } from '@/store/kit/watch';

export const apiRequestSaga = () => ({ requestData_watcher: idle });
