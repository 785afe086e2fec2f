import { osIsAndroid } from '../os';
import type { ShowSystemToast } from './types';

export const showSystemToast: ShowSystemToast = async (text, duration = 'short') => {
  if (osIsAndroid) (await import('../phone/box')).showNotice(text, duration === 'long' ? 3500 : 2000);
};
