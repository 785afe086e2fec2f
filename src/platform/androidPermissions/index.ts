// biome-ignore lint/correctness/useReactNativePlatformComponents: on iOS it is there, but never called.
import { PermissionsAndroid, Platform } from 'react-native';
import type { AndroidPermission, AndroidPermissions } from './types';

const apiLevel = Number(Platform.Version);

/** From Android 13 on pictures are chosen and saved without it, and the system denies every request for it. */
const isObsolete = (permission: AndroidPermission) =>
  permission === 'WRITE_EXTERNAL_STORAGE' && apiLevel >= 33;

const request = async (permission: AndroidPermission) => {
  const { PERMISSIONS } = PermissionsAndroid;
  if (permission !== 'ACCESS_FINE_LOCATION') return PermissionsAndroid.request(PERMISSIONS[permission]);
  // Android 12 ignores a request for the fine location that comes without the coarse one.
  const answers = await PermissionsAndroid.requestMultiple([
    PERMISSIONS.ACCESS_COARSE_LOCATION,
    PERMISSIONS.ACCESS_FINE_LOCATION,
  ]);
  return answers['android.permission.ACCESS_FINE_LOCATION'];
};

export const androidPermissions: AndroidPermissions = {
  apiLevel,
  check: async permission =>
    isObsolete(permission) || PermissionsAndroid.check(PermissionsAndroid.PERMISSIONS[permission]),
  request: async permission => (isObsolete(permission) ? 'granted' : request(permission)),
};
