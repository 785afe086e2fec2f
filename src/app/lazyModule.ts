import { afterInteractions } from '@/platform/host';
import { reportError } from '@/platform/reportError';
import { loadWithRetry } from '@/utils/loadWithRetry';

/**
 * Loads a module on its first use, after the current frame, and retries until it arrives. Callbacks run in the
 * order of their calls, and synchronously once the module is loaded.
 */
export const lazyModule = <Module>(load: () => Promise<Module>) => {
  let loaded: { module: Module } | undefined;
  let loading: Promise<{ module: Module }> | undefined;
  return (callback: (module: Module) => void) => {
    if (loaded) return callback(loaded.module);
    loading ??= new Promise<void>(afterInteractions)
      .then(() => loadWithRetry(load))
      .then(module => (loaded = { module }));
    loading.then(({ module }) => callback(module)).catch(reportError);
  };
};
