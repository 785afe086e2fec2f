/*
 * Connects three start actions to the sagas that serve them; the saga module comes through a
 * dynamic import instead of a static one.
 */
import { lazyWorkers, watch } from '@/store/kit/watch';
import { appCoreActions, appUpdateInfoActions } from './actions';

const worker = lazyWorkers(() => import('./workers'));

export const appCoreWatchers = [
  watch(appCoreActions.AppInitConfig_requestStart, worker('getAppInitConfig')),
  watch(appCoreActions.SetUMPushDeviceToken_requestStart, worker('setUMPushDeviceToken')),
  watch(appUpdateInfoActions.appUpdateInfo_requestStart, worker('getAppUpdateInfo')),
];
