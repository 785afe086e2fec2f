import { watch, workOf } from '@/store/kit/watch';

const work = workOf(() => import('./workers'));

export const appCoreInit = () => ({
  watcher_AppInitConfig: watch('appCore_AppInitConfig_REQUEST_START', work('getAppInitConfig')),
  watcher_SetUMPushDeviceToken: watch(
    'appCore_SetUMPushDeviceToken_REQUEST_START',
    work('setUMPushDeviceToken'),
  ),
});

export const appUpdateInfo = () => ({
  watcher: watch('appUpdateInfo_REQUEST_START', work('getAppUpdateInfo')),
});
