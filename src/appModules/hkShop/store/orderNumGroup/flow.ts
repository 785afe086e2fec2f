import { watch, workOf } from '@/store/kit/watch';
import { getUserOrderNumGroupActionTypes } from './actions';

const work = workOf(() => import('./work'));

export const getUserOrderNumGroupSaga = () => ({
  watcher: watch(getUserOrderNumGroupActionTypes.start, work('getUserOrderNumGroup')),
});
