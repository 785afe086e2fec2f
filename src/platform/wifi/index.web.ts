import { location } from '../location';
import { isGranted } from '../phone/permissions';
import { phoneSetting } from '../phone/phone';
import type { Wifi } from './types';

export const wifi: Wifi = {
  async currentSsid() {
    await location.requestOnIos();
    if (!isGranted('location') || !phoneSetting('wifiName')) throw new Error('No Wi-Fi name');
    return phoneSetting('wifiName');
  },
};
