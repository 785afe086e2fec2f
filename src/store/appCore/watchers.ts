import { watch, workOf } from '@/store/kit/watch';
import { appCoreActions, appUpdateInfoActions } from './actions';

const work = workOf(() => import('./workers'));

export const appCoreWatchers = [
  watch(appCoreActions.AppInitConfig_requestStart, work('getAppInitConfig')),
  watch(appCoreActions.SetUMPushDeviceToken_requestStart, work('setUMPushDeviceToken')),
  watch(appUpdateInfoActions.appUpdateInfo_requestStart, work('getAppUpdateInfo')),
];
