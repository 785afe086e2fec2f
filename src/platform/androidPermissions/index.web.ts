import { isGranted, requestPermission } from '../phone/permissions';
import type { PermissionName } from '../phone/phone.types';
import type { AndroidPermission, AndroidPermissions } from './types';

const names: Record<AndroidPermission, PermissionName> = {
  CAMERA: 'camera',
  WRITE_EXTERNAL_STORAGE: 'album',
  ACCESS_COARSE_LOCATION: 'location',
  ACCESS_FINE_LOCATION: 'location',
};

export const androidPermissions: AndroidPermissions = {
  apiLevel: 34,
  check: async permission => isGranted(names[permission]),
  async request(permission) {
    const answer = await requestPermission(names[permission]);
    return answer === 'never' ? 'never_ask_again' : answer;
  },
};
