import { osIsIos } from '../os';
import type { Location } from './types';

export const location: Location = {
  async requestOnIos() {
    // The module isn't linked on Android, where importing it would throw.
    if (osIsIos) await (await import('expo-location')).requestForegroundPermissionsAsync();
  },
};
