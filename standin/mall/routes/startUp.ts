import { appVersion } from '@/config/settings';
import { UrlUtil } from '@/config/UrlUtil';
import type { MainlandShopResult } from '@/store/api/records';
import type { AppInitConfigReply, AppUpdateInfoFile } from '@/store/appCore/actions';
import { service, shopApi } from '../../routing';

/** The newest release is the installed one. The panel beside the phone can install an older one. */
const update = {
  alertTitle: '',
  content: '',
  updateMessage: '',
  serverVersion: appVersion.name,
  showUpateAlertNew: false,
  showUpateAlertInSetting: false,
  SpecificVersionArray: [],
  specificVersionForceUpdateFlag: false,
};
const forIos: AppUpdateInfoFile = {
  ...update,
  url: `${UrlUtil.getMmallBaseUrl()}/activity/downloadapp`,
  serverVersionSub: appVersion.name,
  lastForceUpdateVersion: appVersion.name,
};
const forAndroid: AppUpdateInfoFile = {
  ...update,
  url: `${UrlUtil.getAppBaseUrl()}/app/release.apk`,
  serverVersionCode: appVersion.code,
  serverVersionCodeSub: appVersion.code,
  lastForceUpdateVersion: appVersion.code,
  downloadApkFilePath: '',
  downloadApkFileName: '',
};

export default [
  shopApi<{ timestamp: number }>(
    '/Common/GetAppInitConfig',
    (): MainlandShopResult & AppInitConfigReply => ({
      ResultState: true,
      ResultCode: 200,
      ResultMessage: '',
      ShanYanSecretKey: 'sy-5f2c81d0a94e',
      IsEnableShanYanSdk: true,
    }),
    { signed: body => String(body.timestamp), bare: true },
  ),
  shopApi<{ accountId: number; deviceToken: string; timestamp: number }>(
    '/Common/SetUMPushDeviceTokenForAccountId',
    () => true,
    { signed: body => `${body.accountId}${body.deviceToken}${body.timestamp}` },
  ),

  service('appApi', 'GET', '/app/update_IOS.json', () => forIos),
  service('appApi', 'GET', '/app/update_Android.json', () => forAndroid),
  service('appApi', 'GET', '/app/update_winecabinet_module_IOS.json', () => forIos),
  service('appApi', 'GET', '/app/update_winecabinet_module_Android.json', () => forAndroid),

  // Visits and taps are kept in the request log alone.
  service('analytics', 'POST', '/*', (): Partial<MainlandShopResult> => ({ ResultState: true })),
];
