import { type ActionsOf, type RequestCallbacks, requestActions } from '@/store/kit/actions';
import type { PushDevice } from './records';
import type { MainTabItem, MainTabItems } from './tabItems';

/** The user's consent to the privacy terms. */
export interface LaunchInfo {
  launchFrom: 'MARVESSAN_APP';
  /** Milliseconds since the epoch. */
  time: number;
}

/** The installed app as the host reports it. iOS gives only the version name. */
export interface AppVersionInfo {
  versionName?: string;
  versionCode?: number;
  umeng_channel_value?: string;
}

/** These fields are at the top of the body, not in `ResultData`. */
export interface AppInitConfigReply {
  ResultState: boolean;
  appMainTabItems?: Partial<MainTabItems> | null;
  shopMainCenterTabItem?: MainTabItem | null;
  ShanYanSecretKey?: string | null;
  IsEnableShanYanSdk?: unknown;
}

interface InitConfigParams extends RequestCallbacks<AppInitConfigReply> {
  md5Code: string;
  timestamp: number;
}

export const appCoreActions = {
  ...requestActions<InitConfigParams, AppInitConfigReply>()('AppInitConfig', 'appCore_AppInitConfig'),
  ...requestActions<PushDevice & RequestCallbacks>()('SetUMPushDeviceToken', 'appCore_SetUMPushDeviceToken'),
  saveAppVersionInfo: (appVersionInfo: AppVersionInfo) =>
    ({ type: 'SAVE_APP_VERSION_INFO', appVersionInfo }) as const,
  recordCrash: () => ({ type: 'RECORD_CRASH' }) as const,
  saveLaunchInfo: (launchInfo: LaunchInfo) => ({ type: 'SAVE_LAUNCH_INFO', launchInfo }) as const,
  save_ClientId: (clientId: string) => ({ type: 'Save_ClientId', clientId }) as const,
  update_ClientSessionId: (clientSessionId: string) =>
    ({ type: 'Update_ClientSessionId', clientSessionId }) as const,
  updateShanYanSdkInitialState: (isShanYanSdkInit: boolean) =>
    ({ type: 'UPDATE_SHANYAN_SDK_INITIAL_STATE', isShanYanSdkInit }) as const,
  updateEnableShanYanSdkState: (isEnableShanYanSdk: boolean) =>
    ({ type: 'UPDATE_EnableShanYanSdk_STATE', isEnableShanYanSdk }) as const,
};

export type AppCoreAction = ActionsOf<typeof appCoreActions>;

/** The file that says which installed versions may or must be updated. */
export interface AppUpdateInfoFile {
  alertTitle?: string;
  content?: string;
  updateMessage?: string;
  /** iOS: the store's page; Android: the package for a phone whose channel has none of its own. */
  url?: string;
  serverVersion?: string;
  /** Older ones must be updated. A version name on iOS, a version code on Android. */
  lastForceUpdateVersion?: string | number;
  SpecificVersionArray?: (string | number)[];
  specificVersionForceUpdateFlag?: boolean;
  /** Whether to prompt versions below `serverVersionSub` or `serverVersionCodeSub`. "Upate" is the server's spelling. */
  showUpateAlertNew?: boolean;
  showUpateAlertInSetting?: boolean;

  // iOS
  serverVersionSub?: string;

  // Android
  serverVersionCode?: number;
  serverVersionCodeSub?: number;
  downloadApkFilePath?: string;
  downloadApkFileName?: string;
  specificVersionContent?: string;
  specificVersionUpdateMessage?: string;
  specificVersionUrl?: string;
  specificVersionDownloadApkFileName?: string;
}

interface UpdateInfoParams extends RequestCallbacks<AppUpdateInfoFile> {
  /** The smart cabinet has a file of its own. */
  module?: 'winecabinet';
}

export const appUpdateInfoActions = requestActions<UpdateInfoParams, AppUpdateInfoFile>()('appUpdateInfo');
