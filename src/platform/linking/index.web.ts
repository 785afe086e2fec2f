import { reach } from '../backend';
import { osIsIos } from '../os';
import { isRefusedUrl, type Linking } from './types';

export const linking: Linking = {
  async openURL(url) {
    if (isRefusedUrl(url)) throw new Error('Refused to open this address');
    if (/^https?:/i.test(url)) window.open(reach(url), '_blank', 'noopener');
    else if (url === 'app-settings:') (await import('../phone/settings')).openSettings();
    else {
      (await import('../phone/box')).showNotice(`已交给系统：${url}`);
      if (matchMedia('(pointer: coarse)').matches) location.assign(url);
    }
  },
  async canOpenURL(url) {
    return (
      !isRefusedUrl(url) && (/^(https?|tel|sms|mailto):/i.test(url) || (osIsIos && url === 'app-settings:'))
    );
  },
};
