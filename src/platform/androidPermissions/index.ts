// biome-ignore lint/correctness/useReactNativePlatformComponents: on iOS it is there, but never called.
import { PermissionsAndroid, Platform } from 'react-native';
import type { AndroidPermission, AndroidPermissions } from './types';

const apiLevel = Number(Platform.Version);

/** From Android 13 on pictures are chosen and saved without it, and the system refuses whoever still asks. */
const isNeedless = (permission: AndroidPermission) =>
  permission === 'WRITE_EXTERNAL_STORAGE' && apiLevel >= 33;

export const androidPermissions: AndroidPermissions = {
  apiLevel,
  check: async permission =>
    isNeedless(permission) || PermissionsAndroid.check(PermissionsAndroid.PERMISSIONS[permission]),
  request: async permission =>
    isNeedless(permission)
      ? 'granted'
      : PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS[permission]),
};
