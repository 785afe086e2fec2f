import { put } from 'typed-redux-saga';
import { osIsIos } from '@/platform/os';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import { ask, tell } from '@/store/kit/request';
import { appCoreActions, type appUpdateInfoActions } from './actions';

export function* getAppInitConfig({ params }: ReturnType<typeof appCoreActions.AppInitConfig_requestStart>) {
  const { body } = yield* ask(() => mainlandShopApi.getAppInitConfig(params.md5Code, params.timestamp));
  if (!body?.ResultState) return tell(params.callBackFailFn);
  yield* put(appCoreActions.AppInitConfig_requestSuccess(body));
  tell(params.callBackSuccessFn, body);
}

export function* setUMPushDeviceToken({
  params,
}: ReturnType<typeof appCoreActions.SetUMPushDeviceToken_requestStart>) {
  const { body } = yield* ask(() => mainlandShopApi.SetUMPushDeviceToken(params));
  if (body?.ResultState) tell(params.callBackSuccessFn);
  else tell(params.callBackFailFn);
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
  const { body } = yield* ask(updateFiles[params.module ?? 'app']);
  if (body) tell(params.callBackSuccessFn, body);
  else tell(params.callBackFailFn);
}
