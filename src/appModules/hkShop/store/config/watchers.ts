import { idle, watch, workOf } from '@/store/kit/watch';
import { GET_HK_ConfigData_START } from './actions';

const work = workOf(() => import('./workers'));

export const configSaga = () => ({ watcher_getConfig: watch(GET_HK_ConfigData_START, work('getConfig')) });
export const vipInfoSaga = () => ({ watcher_getVipInfo: idle });
