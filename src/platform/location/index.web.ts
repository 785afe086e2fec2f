import { osIsIos } from '../os';
import { requestPermission } from '../phone/permissions';
import type { Location } from './types';

export const location: Location = {
  async requestOnIos() {
    if (osIsIos) await requestPermission('location');
  },
};
