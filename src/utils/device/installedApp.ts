import { nativeModules } from '@/platform/nativeModules';
import { osIsIos } from '@/platform/os';

/** The host app's version info. iOS reports only the version name. */
export interface InstalledApp {
  /** "8.1.4" */
  versionName?: string;
  versionCode?: number;
  /** The distribution channel that the package was built for. */
  umeng_channel_value?: string;
}

/** Undefined when the host app doesn't report it. */
export const installedApp = async (): Promise<InstalledApp | undefined> => {
  const { RNBridgeModule, UpdateApp } = nativeModules;
  if (!osIsIos) return UpdateApp?.getVersionInfo().catch(() => undefined);
  return new Promise(resolve => {
    if (!RNBridgeModule) return resolve(undefined);
    RNBridgeModule.RNInvokeOCGetAppInfoCallBack({}, (error, info) =>
      resolve(error || !info ? undefined : { versionName: info.nowVersion }),
    );
  });
};
