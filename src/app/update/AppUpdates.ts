import type { AppVersionUpdateInfoModalHandle } from '@/components/appUpdate/AppVersionUpdateInfoModal';
import { offerStoreUpdate } from '@/components/appUpdate/offerStoreUpdate';
import { HotUpdateAppKeys } from '@/config/settings';
import { DeviceEvents } from '@/constants/events';
import { bundleUpdate } from '@/platform/bundleUpdate';
import { osIsIos } from '@/platform/os';
import { reportError } from '@/platform/reportError';
import type { AppUpdateInfoFile } from '@/store/appCore/actions';
import { installedApp } from '@/utils/device/installedApp';
import { eventBus } from '@/utils/eventBus';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { bundleDialog } from './bundleDialog';

/** What the checks share with the launch that started them. */
interface Launch {
  /** Once true, nothing else pops up in this run. */
  isShowHotUpdateModal: boolean;
  /** True when a new bundle may take over without a dialog. */
  cancelForBundle(): boolean;
}

/** Looks for a newer app and for a newer bundle, for the life of one tab container. */
export class AppUpdates {
  private hasUpdateInfo = false;
  private isChecking = false;

  constructor(
    private readonly launch: Launch,
    private readonly dialog: Pick<AppVersionUpdateInfoModalHandle, 'open' | 'closeModel'>,
  ) {}

  /** Only the first update file is used. */
  onUpdateInfo = async (file?: AppUpdateInfoFile) => {
    if (!file || this.hasUpdateInfo) return;
    this.hasUpdateInfo = true;
    const installed = await installedApp();
    if (!installed || this.launch.isShowHotUpdateModal) return;
    offerStoreUpdate(this.dialog, file, installed);
  };

  /** Downloads a new bundle. One check runs at a time, and a failure shows nothing. */
  checkAppHotUpdate = async () => {
    if (this.isChecking) return;
    this.isChecking = true;
    try {
      const found = await bundleUpdate.check(HotUpdateAppKeys[osIsIos ? 'ios' : 'android'].appKey);
      const hash = found?.update && (await bundleUpdate.download(found));
      if (hash) this.onDownloaded(hash, found.metaInfo);
    } catch (error) {
      reportError(error);
    } finally {
      this.isChecking = false;
    }
  };

  private onDownloaded(hash: string, metaInfo?: string) {
    if (this.launch.cancelForBundle()) return bundleUpdate.switchNow(hash);
    const texts = bundleDialog(metaInfo);
    if (!texts) return bundleUpdate.switchLater(hash);

    this.launch.isShowHotUpdateModal = true;
    eventBus.emit(DeviceEvents.SplashPageClose, {});
    this.dialog.closeModel();
    NoticeUtil.closeCouponListModal();
    const { title, content, subContent, isForced } = texts;
    const switchNow = () => {
      bundleUpdate.switchNow(hash);
      this.dialog.closeModel();
    };
    const switchLater = isForced ? undefined : () => bundleUpdate.switchLater(hash);
    this.dialog.open(title, content, subContent, switchNow, switchLater, false, '下次启动', '立即重启');
  }
}
