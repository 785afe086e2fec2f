import { osIsIos } from '../os';
import { awaitAnswer, phone, phoneSetting } from './phone';
import type { PermissionName } from './phone.types';

export const permissionTexts: Record<PermissionName, string> = {
  camera: '相机',
  album: '相册',
  audio: '麦克风',
  location: '位置',
};

export const isGranted = (name: PermissionName) => phoneSetting('permissions')[name] === 'granted';

/** Prompts unless the permission is granted or denied permanently; iOS prompts only once. */
export const requestPermission = async (name: PermissionName): Promise<'granted' | 'denied' | 'never'> => {
  const state = phoneSetting('permissions')[name];
  if (state === 'granted' || state === 'never') return state;
  if (state === 'denied' && osIsIos) return state;
  const answer = await awaitAnswer<'granted' | 'denied' | 'never'>('permission', permissionTexts[name]);
  phone.set('permissions', { ...phoneSetting('permissions'), [name]: answer });
  return answer;
};
