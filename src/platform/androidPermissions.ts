// biome-ignore lint/correctness/useReactNativePlatformComponents: on iOS it is there, but never called.
import { PermissionsAndroid, Platform } from 'react-native';
import type { AndroidPermissions } from './androidPermissions.types';

export const androidPermissions: AndroidPermissions = {
  apiLevel: Number(Platform.Version),
  check: permission => PermissionsAndroid.check(PermissionsAndroid.PERMISSIONS[permission]),
  request: permission => PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS[permission]),
};
