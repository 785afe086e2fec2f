import { nativeModules } from '@/platform/nativeModules';
import { osIsIos } from '@/platform/os';
import { RNBridgeModuleUtil } from '../nativeModules/RNBridgeModuleUtil';
import { PermissionUtil } from './PermissionUtil';

/** Whether the user lets the app show notifications. */
export const areNotificationsOn = (): Promise<boolean> =>
  osIsIos
    ? PermissionUtil.checkPermission(PermissionUtil.Permissions.Notification)
    : new Promise(resolve => nativeModules.VersionModule?.isNotificationEnabled(resolve));

export const openNotificationSettings = () => {
  if (osIsIos) RNBridgeModuleUtil.gotoAppSetting();
  else nativeModules.VersionModule?.gotoSetting();
};
