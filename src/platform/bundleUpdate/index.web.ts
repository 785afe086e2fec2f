import { bundleMakerKey } from '@/config/settings';
import { phone, phoneSetting } from '../phone/phone';
import type { BundleUpdate } from './types';

const switchLater = () => {
  phone.set('bundleUpdate', undefined);
  phone.set('freshBundle', true);
};

/** The simulated phone simulates the update service; what it delivers is checked as on a phone. */
export const bundleUpdate: BundleUpdate = {
  isFirstRun: phoneSetting('freshBundle'),
  async check() {
    const metaInfo = phoneSetting('bundleUpdate')?.metaInfo;
    return (
      phoneSetting('bundleUpdate') && {
        update: true,
        metaInfo: typeof metaInfo === 'object' ? JSON.stringify(metaInfo) : metaInfo,
      }
    );
  },
  async download() {
    const [{ downloadOffered }, { isGenuine }] = await Promise.all([
      import('../phone/offeredBundle'),
      import('./bundleSeal'),
    ]);
    const { bundle, seal } = await downloadOffered();
    if (!(await isGenuine(bundle, seal, bundleMakerKey)))
      throw new Error('The downloaded bundle is not the announced one');
    return seal.digest;
  },
  switchNow() {
    switchLater();
    location.reload();
  },
  switchLater,
  markGood: () => phone.set('freshBundle', false),
};
