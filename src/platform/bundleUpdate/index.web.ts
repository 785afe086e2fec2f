import { bundleMakerKey } from '@/config/settings';
import { fact, phone } from '../phone/phone';
import type { BundleUpdate } from './types';

const switchLater = () => {
  phone.set('bundleUpdate', undefined);
  phone.set('freshBundle', true);
};

/** The simulated phone plays the update service; what it delivers is checked as on a phone. */
export const bundleUpdate: BundleUpdate = {
  isFirstRun: fact('freshBundle'),
  async check() {
    const metaInfo = fact('bundleUpdate')?.metaInfo;
    return (
      fact('bundleUpdate') && {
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
