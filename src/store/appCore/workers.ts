/*
 * Sagas for the app's configuration, the push token and the update check. Each sends one request
 * and answers the screen through the callbacks in the action's params. Only the configuration also
 * goes to the store, through a success action.
 */
import { put } from 'typed-redux-saga';
import { osIsIos } from '@/platform/os';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import { request, safeCall } from '@/store/kit/request';
import { appCoreActions, type appUpdateInfoActions } from './actions';

export function* getAppInitConfig({ params }: ReturnType<typeof appCoreActions.AppInitConfig_requestStart>) {
  const { body } = yield* request(() => mainlandShopApi.getAppInitConfig(params.md5Code, params.timestamp));
  // A missing body and a refusal end alike: the fail callback gets no argument and no action is
  // put.
  if (!body?.ResultState) return safeCall(params.callBackFailFn);
  // Put before the callback, so the store has handled the configuration by the time the screen
  // reacts.
  yield* put(appCoreActions.AppInitConfig_requestSuccess(body));
  safeCall(params.callBackSuccessFn, body);
}

export function* setUMPushDeviceToken({
  params,
}: ReturnType<typeof appCoreActions.SetUMPushDeviceToken_requestStart>) {
  const { body } = yield* request(() => mainlandShopApi.SetUMPushDeviceToken(params));
  if (body?.ResultState) safeCall(params.callBackSuccessFn);
  else safeCall(params.callBackFailFn);
}

const updateFiles = osIsIos
  ? {
      app: mainlandShopApi.getIOSAppUpdateInfo,
      winecabinet: mainlandShopApi.getIOSApp_WineCabientModule_UpdateInfo,
    }
  : {
      app: mainlandShopApi.getAndroidAppUpdateInfo,
      winecabinet: mainlandShopApi.getAndroidApp_WineCabientModule_UpdateInfo,
    };

export function* getAppUpdateInfo({
  params = {},
}: ReturnType<typeof appUpdateInfoActions.appUpdateInfo_requestStart>) {
  // Without a module the app's own update file is read. The body is checked for presence only, not
  // for a `ResultState`.
  const { body } = yield* request(updateFiles[params.module ?? 'app']);
  if (body) safeCall(params.callBackSuccessFn, body);
  else safeCall(params.callBackFailFn);
}
