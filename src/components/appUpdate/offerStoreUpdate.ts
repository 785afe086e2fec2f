import { linking } from '@/platform/linking';
import { nativeModules } from '@/platform/nativeModules';
import { osIsIos } from '@/platform/os';
import type { AppUpdateInfoFile } from '@/store/appCore/actions';
import type { InstalledApp } from '@/utils/device/installedApp';
import type { AppVersionUpdateInfoModalHandle } from './AppVersionUpdateInfoModal';
import { updateOfAndroid, updateOfIos } from './storeUpdate';

/** Opens the update dialog when the file asks the installed version to update. */
export const offerStoreUpdate = (
  dialog: AppVersionUpdateInfoModalHandle,
  file: AppUpdateInfoFile,
  installed: InstalledApp,
) => {
  const update = osIsIos ? updateOfIos(file, installed) : updateOfAndroid(file, installed);
  if (!update) return;

  const { title, content, subContent, isForced, address } = update;
  const confirm = () => {
    // The store opens above a forced dialog, which is still there when the user comes back without the update.
    if (!(osIsIos && isForced && address)) dialog.closeModel();
    if (!address) return;
    if (osIsIos) linking.openURL(address).catch(console.error);
    else nativeModules.UpdateApp?.downloadApkDialog(address);
  };
  dialog.open(title, content, subContent, confirm, isForced ? undefined : () => {}, false);
};
