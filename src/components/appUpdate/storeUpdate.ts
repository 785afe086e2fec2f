import type { AppUpdateInfoFile } from '@/store/appCore/actions';
import { compareVersions } from '@/utils/compareVersions';
import type { InstalledApp } from '@/utils/device/installedApp';

/** The dialog for an app update. */
export interface StoreUpdate {
  title: string;
  content: string;
  /** The release notes. */
  subContent: string;
  /** The dialog can't be dismissed. */
  isForced: boolean;
  /** The store's page on iOS, the package on Android; '' when there is none. */
  address: string;
}

const APP_UPDATE_TITLE = '澄醴阁APP升级提示';

/** The update dialog to show on iOS, if any. */
export const updateOfIos = (
  file: AppUpdateInfoFile,
  { versionName = '' }: InstalledApp,
): StoreUpdate | undefined => {
  const isBelow = (version?: string | number) =>
    !!version && compareVersions(versionName, String(version)) < 0;
  const update = (isForced: boolean): StoreUpdate => ({
    title: file.alertTitle || APP_UPDATE_TITLE,
    content: file.content || announce(file, '请前往AppStore更新。'),
    subContent: file.updateMessage || '',
    isForced,
    address: file.url || '',
  });

  if (isBelow(file.lastForceUpdateVersion)) return update(true);
  if (file.SpecificVersionArray?.includes(versionName)) return update(!!file.specificVersionForceUpdateFlag);
  if (isBelow(file.serverVersionSub) && file.showUpateAlertNew) return update(false);
  return undefined;
};

/** The same on Android, where the host app downloads a package made for the phone's channel. */
export const updateOfAndroid = (
  file: AppUpdateInfoFile,
  { versionCode = 0, umeng_channel_value: channel }: InstalledApp,
): StoreUpdate | undefined => {
  const isBelow = (version?: string | number) => !!version && versionCode < Number(version);
  const update = (isForced: boolean, texts: Texts): StoreUpdate => {
    const { downloadApkFilePath: folder } = file;
    const { content, updateMessage, fileName, url } = texts;
    return {
      title: file.alertTitle || APP_UPDATE_TITLE,
      content: content || announce(file, '请立即更新。'),
      subContent: updateMessage || '',
      isForced,
      address: channel && folder && fileName ? `${folder}/${channel}/release/${fileName}` : url || '',
    };
  };
  const main = { ...file, fileName: file.downloadApkFileName };

  if (isBelow(file.lastForceUpdateVersion)) return update(true, main);
  if (file.SpecificVersionArray?.includes(versionCode))
    return update(!!file.specificVersionForceUpdateFlag, {
      content: file.specificVersionContent,
      updateMessage: file.specificVersionUpdateMessage,
      fileName: file.specificVersionDownloadApkFileName,
      url: file.specificVersionUrl,
    });
  if (isBelow(file.serverVersionCodeSub) && file.showUpateAlertNew) return update(false, main);
  return undefined;
};

interface Texts {
  content?: string;
  updateMessage?: string;
  fileName?: string;
  url?: string;
}

const announce = ({ serverVersion = '' }: AppUpdateInfoFile, request: string) =>
  `澄醴阁APP新版本(${serverVersion})已发布，为获得更好的使用体验，${request}`;
