import { Linking } from 'react-native';
import { standInOrigin } from '../../backend/standInOrigin';
import { linking } from '../../linking';
import { showSystemToast } from '../../systemToast';
import type { NativeModules, UMShareModule, UpdateApp, VersionModule } from '../types';
import { httpCache } from './httpCache';
import { areNotificationsEnabled, setBadge } from './notifications';
import { standInUnionPay } from './standInPayments';
import { openShareSheet, type SharedContent } from './systemShare';

const application = () => import('expo-application');

const openAppSettings = () => void Linking.openSettings().catch(console.warn);

/** Not every vendor's system has every settings screen. */
const openSettingsScreen = (...intent: Parameters<typeof Linking.sendIntent>) =>
  Linking.sendIntent(...intent).catch(openAppSettings);

const versionModule: VersionModule = {
  setAppIconBadgeNumber: setBadge,
  initUMengSDK() {},
  async isNetworkConnected() {
    const { getNetworkStateAsync } = await import('expo-network');
    return (await getNetworkStateAsync()).isConnected !== false;
  },
  isNotificationEnabled: callback => void areNotificationsEnabled().then(callback),
  showToast: showSystemToast,
  async gotoSetting() {
    const { applicationId } = await application();
    await openSettingsScreen('android.settings.APP_NOTIFICATION_SETTINGS', [
      { key: 'android.provider.extra.APP_PACKAGE', value: applicationId ?? '' },
    ]);
  },
  gotoDefaultSetting: openAppSettings,
  // Some callers pass the name of Android's constant; the action itself has no "ACTION_".
  gotoSettingByName: name => void openSettingsScreen(name.replace('.ACTION_', '.')),
  async launchAppDetail(callback) {
    const { applicationId } = await application();
    await linking
      .openURL(`market://details?id=${applicationId}`)
      .catch(() => showSystemToast('未找到应用市场'));
    callback(null);
  },
};

const updateApp: UpdateApp = {
  async getVersionInfo() {
    const { nativeApplicationVersion, nativeBuildVersion } = await application();
    return {
      versionName: nativeApplicationVersion ?? '',
      versionCode: Number(nativeBuildVersion),
      umeng_channel_value: '',
    };
  },
  // The system browser downloads the package. Over plain http it could be swapped on the way.
  downloadApkDialog(address) {
    const fail = () => showSystemToast('下载失败，请前往应用市场更新', 'long');
    if (/^https:\/\//i.test(address)) linking.openURL(address).catch(fail);
    else fail();
  },
};

/** Android's share sheet doesn't report what the user did, so only a failure reaches the callback. */
const share = (content: SharedContent, callback: (code: number, result: string) => void) =>
  void openShareSheet(content).catch(() => callback(0, 'fail'));

const shareCard: UMShareModule['shareboard'] = (_type, _path, content, _image, targetUrl, title, callback) =>
  share({ title, content, url: targetUrl }, callback);

export const androidFallbacks: NativeModules = {
  VersionModule: versionModule,
  UpdateApp: updateApp,
  HttpCache: httpCache,
  UMShareModule: {
    shareboard: shareCard,
    shareMin: shareCard,
    share: (content, _image, url, title, _media, callback) => share({ title, content, url }, callback),
    authAndShareboardShareImage: (url, callback) => share({ url }, callback),
  },
  UnionPayModule: standInOrigin ? standInUnionPay.android : undefined,
};
