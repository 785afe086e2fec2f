import { linking } from '@/platform/linking';
import { nativeModules } from '@/platform/nativeModules';
import { osIsIos } from '@/platform/os';
import { reportError } from '@/platform/reportError';
import type { AppUpdateInfoFile } from '@/store/appCore/actions';
import type { InstalledApp } from '@/utils/device/installedApp';
import { NoticeUtil } from '@/utils/NoticeUtil';
import type { AppVersionUpdateInfoModalHandle } from './AppVersionUpdateInfoModal';
import { type StoreUpdate, updateOfAndroid, updateOfIos } from './storeUpdate';

/** Opens the update dialog when the file asks the installed version to update. */
export const offerStoreUpdate = (
  dialog: AppVersionUpdateInfoModalHandle,
  file: AppUpdateInfoFile,
  installed: InstalledApp,
) => {
  const update = osIsIos ? updateOfIos(file, installed) : updateOfAndroid(file, installed);
  if (update) showUpdateDialog(dialog, update);
};

export const showUpdateDialog = (dialog: AppVersionUpdateInfoModalHandle, update: StoreUpdate) => {
  const { title, content, subContent, isForced, address } = update;
  const confirm = () => {
    // The store opens above a forced dialog, which is still there when the user comes back without the update.
    if (!(osIsIos && isForced && address)) dialog.closeModel();
    if (address) startUpdate(address);
  };
  dialog.open(title, content, subContent, confirm, isForced ? undefined : () => {}, false);
};

const startUpdate = (address: string) => {
  if (osIsIos) linking.openURL(address).catch(reportError);
  // Over plain http the package could be swapped on the way.
  else if (/^https:\/\//i.test(address)) nativeModules.UpdateApp?.downloadApkDialog(address);
  else NoticeUtil.showToast({ text: '下载失败，请前往应用市场更新' });
};
