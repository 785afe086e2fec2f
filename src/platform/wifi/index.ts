import { location } from '../location';
import type { Wifi } from './types';

export const wifi: Wifi = {
  async currentSsid() {
    await location.requestOnIos();
    // Imported late and without its reachability test, which would call an outside server.
    const { default: NetInfo } = await import('@react-native-community/netinfo');
    NetInfo.configure({ shouldFetchWiFiSSID: true, reachabilityShouldRun: () => false });
    const { details } = await NetInfo.fetch('wifi');
    if (details && 'ssid' in details && typeof details.ssid === 'string' && details.ssid) return details.ssid;
    throw new Error('No Wi-Fi name');
  },
};
