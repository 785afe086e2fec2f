import { linking } from '@/platform/linking';
import { nativeModules } from '@/platform/nativeModules';
import { osIsIos } from '@/platform/os';

const SETTINGS = 'app-settings:';

/** Wraps the host app's native modules. */
const host = () => (osIsIos ? nativeModules.RNBridgeModule : nativeModules.VersionModule);

export const RNBridgeModuleUtil = {
  /** The icon shows no more than 99. */
  setAppIconBadgeNumber(count: unknown) {
    if (typeof count === 'number') host()?.setAppIconBadgeNumber(Math.min(count, 99));
  },

  /** Starts the analytics SDK. Call it only after the user has accepted the privacy terms. */
  initUMengSDK: () => host()?.initUMengSDK(),

  async gotoAppSetting() {
    try {
      if (osIsIos || (await linking.canOpenURL(SETTINGS))) return await linking.openURL(SETTINGS);
    } catch (error) {
      console.warn(error);
    }
    nativeModules.VersionModule?.gotoDefaultSetting();
  },
};
