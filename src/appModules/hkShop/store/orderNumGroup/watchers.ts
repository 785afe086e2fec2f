import { watch, workOf } from '@/store/kit/watch';
import { getUserOrderNumGroupActionTypes } from './actions';

const work = workOf(() => import('./workers'));

export const getUserOrderNumGroupSaga = () => ({
  watcher: watch(getUserOrderNumGroupActionTypes.start, work('getUserOrderNumGroup')),
});
