import { osIsIos } from '../os';
import { ask, fact, phone } from './phone';
import type { PermissionName } from './phone.types';

export const permissionTexts: Record<PermissionName, string> = {
  camera: '相机',
  album: '相册',
  audio: '麦克风',
  location: '位置',
};

export const isGranted = (name: PermissionName) => fact('permissions')[name] === 'granted';

/** The system asks the user, unless it has an answer for good; iOS asks only once. */
export const requestPermission = async (name: PermissionName): Promise<'granted' | 'denied' | 'never'> => {
  const state = fact('permissions')[name];
  if (state === 'granted' || state === 'never') return state;
  if (state === 'denied' && osIsIos) return state;
  const answer = await ask<'granted' | 'denied' | 'never'>('permission', permissionTexts[name]);
  phone.set('permissions', { ...fact('permissions'), [name]: answer });
  return answer;
};
