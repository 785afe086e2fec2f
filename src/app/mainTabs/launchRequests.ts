import { bundleUpdate } from '@/platform/bundleUpdate';
import { exitApp } from '@/platform/host';
import { nativeModules } from '@/platform/nativeModules';
import { osIsIos } from '@/platform/os';
import { type AppUpdateInfoFile, appCoreActions, appUpdateInfoActions } from '@/store/appCore/actions';
import { appScreenAdvertActions } from '@/store/appScreenAdvert/actions';
import type { ScreenAdvertModel } from '@/store/appScreenAdvert/records';
import { installedApp } from '@/utils/device/installedApp';
import { store } from '../store';

const { dispatch, getState } = store;

export const requestAdvert = () =>
  new Promise<ScreenAdvertModel | undefined>((callBackSuccessFn, callBackFailFn) => {
    const { accountIndexStore, appCoreStore } = getState();
    dispatch(
      appScreenAdvertActions.appScreenAdvert_requestStart({
        userName: (accountIndexStore.LoginState && accountIndexStore.UserInfo.UserName) || '',
        time: appCoreStore.launchInfo?.time ?? '',
        callBackSuccessFn,
        callBackFailFn,
      }),
    );
  });

export const cancelAdvert = () => dispatch(appScreenAdvertActions.appScreenAdvert_requestCancel());

export const requestUpdateInfo = (callBackSuccessFn: (file: AppUpdateInfoFile) => void) =>
  dispatch(appUpdateInfoActions.appUpdateInfo_requestStart({ callBackSuccessFn }));

export const setAppVersionInfo = async () => {
  const installed = await installedApp();
  if (installed) dispatch(appCoreActions.saveAppVersionInfo(installed));
};

/** Marks a new bundle as working, so that it isn't rolled back. */
export const confirmBundle = () => {
  if (bundleUpdate.isFirstRun) bundleUpdate.markGood();
};

export const onExitApp = () => {
  if (osIsIos) nativeModules.RNBridgeModule?.exitApp();
  else exitApp();
};
