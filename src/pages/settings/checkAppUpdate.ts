import type { AppVersionUpdateInfoModalHandle } from '@/components/appUpdate/AppVersionUpdateInfoModal';
import { showUpdateDialog } from '@/components/appUpdate/offerStoreUpdate';
import { osIsIos } from '@/platform/os';
import { type AppUpdateInfoFile, appCoreActions, appUpdateInfoActions } from '@/store/appCore/actions';
import { currentStore } from '@/store/currentStore';
import { installedApp } from '@/utils/device/installedApp';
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
    if (!update) onNewest?.();
    else if (dialog.current)
      showUpdateDialog(dialog.current, { ...update, subContent: file.updateMessage || '' });
  };
  dispatch(appUpdateInfoActions.appUpdateInfo_requestStart({ callBackSuccessFn: compare }));
};
