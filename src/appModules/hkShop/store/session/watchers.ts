import { watch, workOf } from '@/store/kit/watch';
import { setTokenActionTypes } from './actions';

const work = workOf(() => import('./workers'));

export const setTokenSaga = () => ({ watcher: watch(setTokenActionTypes.start, work('setToken')) });
