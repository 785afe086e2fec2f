import * as updates from 'expo-updates';
import { reportError } from '@/platform/reportError';
import { hideSplash } from '../splash';
import type { BundleUpdate } from './types';

/**
 * app.config.js enables the library only with a signing certificate. It then checks the manifest's signature
 * and each file's digest itself and stores nothing that fails, so a wrong bundle ends as a failed download.
 * It also starts the newest stored bundle at the next launch, and returns to the last good one when that
 * crashes: nothing is left to do for `switchLater` and `markGood`.
 */
export const bundleUpdate: BundleUpdate = {
  isFirstRun: false,
  async check() {
    if (!updates.isEnabled) return undefined;
    const { isAvailable, manifest } = await updates.checkForUpdateAsync();
    if (!isAvailable || !manifest) return undefined;
    const metaInfo = 'metadata' in manifest ? Object(manifest.metadata).metaInfo : undefined;
    return { update: true, metaInfo: typeof metaInfo === 'string' ? metaInfo : undefined };
  },
  download: async () => (await updates.fetchUpdateAsync()).manifest?.id,
  switchNow: () =>
    void updates.reloadAsync().catch(error => {
      reportError(error);
      // The restart may have been meant to end the launch.
      hideSplash();
    }),
  switchLater() {},
  markGood() {},
};
