import type { AppUpdateInfoFile } from '@/store/appCore/actions';
import { compareVersions } from '@/utils/compareVersions';
import type { InstalledApp } from '@/utils/device/installedApp';

/**
 * The update to offer, if any. Unlike the check at launch, which follows a staged roll-out, it compares with
 * the newest release.
 */
export const offeredUpdate = (file: AppUpdateInfoFile, installed: InstalledApp, isIos: boolean) => {
  const { versionName = '', versionCode = 0, umeng_channel_value: channel } = installed;
  const isBelow = (version?: string | number) =>
    !!version && (isIos ? compareVersions(versionName, String(version)) < 0 : versionCode < Number(version));
  const isForced = isBelow(file.lastForceUpdateVersion);
  if (!isForced && !isBelow(isIos ? file.serverVersion : file.serverVersionCode)) return undefined;

  const { downloadApkFilePath: folder, downloadApkFileName: fileName } = file;
  const request = isIos ? ',请前往AppStore更新。' : isForced ? ',请立即更新。' : '，请立即更新。';
  return {
    isForced,
    title: file.alertTitle || '澄醴阁APP升级提示',
    content:
      file.content || `澄醴阁APP新版本(${file.serverVersion ?? ''})已发布，为获得更好的使用体验${request}`,
    address: channel && folder && fileName ? `${folder}/${channel}/release/${fileName}` : file.url || '',
  };
};
