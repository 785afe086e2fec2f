import { Linking as System } from 'react-native';
import { reach } from '../backend';
import { isRefusedUrl, type Linking } from './types';

export const linking: Linking = {
  async openURL(url) {
    if (isRefusedUrl(url)) throw new Error('Refused to open this address');
    await System.openURL(reach(url));
  },
  canOpenURL: async url => !isRefusedUrl(url) && System.canOpenURL(url),
};
