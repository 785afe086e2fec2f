import type { AppVersionUpdateInfoModalHandle } from '@/components/appUpdate/AppVersionUpdateInfoModal';
import { linking } from '@/platform/linking';
import { nativeModules } from '@/platform/nativeModules';
import { osIsIos } from '@/platform/os';
import { type AppUpdateInfoFile, appCoreActions, appUpdateInfoActions } from '@/store/appCore/actions';
import { currentStore } from '@/store/currentStore';
import { installedApp } from '@/utils/device/installedApp';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { offeredUpdate } from './offeredUpdate';

interface Options {
  /** Empty once the page has closed. */
  dialog: { current: AppVersionUpdateInfoModalHandle | null };
  /** The server may keep the settings page from prompting. */
  mode: 'settings' | 'about';
  onNewest?: () => void;
}

/** Saves the installed version and offers a newer one. A failure shows nothing. */
export const checkAppUpdate = ({ dialog, mode, onNewest }: Options) => {
  const { dispatch } = currentStore();
  const reading = installedApp().catch(() => undefined);
  reading.then(installed => installed && dispatch(appCoreActions.saveAppVersionInfo(installed)));

  const compare = async (file: AppUpdateInfoFile) => {
    const installed = await reading;
    if (!installed || (mode === 'settings' && !file.showUpateAlertInSetting)) return;
    const update = offeredUpdate(file, installed, osIsIos);
    if (!update) return onNewest?.();

    const { title, content, isForced, address } = update;
    const confirm = () => {
      // A forced dialog is still there when the user returns from the store without the update.
      if (!(osIsIos && isForced && address)) dialog.current?.closeModel();
      if (address) startUpdate(address);
    };
    dialog.current?.open(title, content, file.updateMessage, confirm, isForced ? undefined : () => {});
  };
  dispatch(appUpdateInfoActions.appUpdateInfo_requestStart({ callBackSuccessFn: compare }));
};

const startUpdate = (address: string) => {
  if (osIsIos) linking.openURL(address).catch(console.warn);
  // Over plain http the package could be swapped on the way.
  else if (/^https:\/\//i.test(address)) nativeModules.UpdateApp?.downloadApkDialog(address);
  else NoticeUtil.showToast({ text: '下载失败，请前往应用市场更新' });
};
