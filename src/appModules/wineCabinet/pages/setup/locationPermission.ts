import { osIsAndroid } from '@/platform/os';
import { PermissionUtil } from '@/utils/device/PermissionUtil';
import { RNBridgeModuleUtil } from '@/utils/nativeModules/RNBridgeModuleUtil';
import { showAlert } from '../../utils/cabinetNotices';

/** Android shows Bluetooth devices and Wi-Fi names only to an app that may know its location. */
export const lacksLocation = async (permission: Parameters<typeof PermissionUtil.checkPermission>[0]) =>
  osIsAndroid && !(await PermissionUtil.checkPermission(permission).catch(() => false));

export const showLocationRefused = (purpose: string, onClosed?: () => void) =>
  showAlert(`${purpose}需要允许位置信息权限；请检查下:手机设置-澄醴阁-位置信息权限是否允许`, {
    callbackConfirm: RNBridgeModuleUtil.gotoAppSetting,
    onClosed,
  });
