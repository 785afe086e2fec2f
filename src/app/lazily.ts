import { afterInteractions } from '@/platform/host';
import { loadWithRetry } from '@/utils/loadWithRetry';

/**
 * Code that comes with its first use, once what is being drawn stands: the first screen must not wait for it.
 * The uses keep their order, and when it is there each happens within the call. A lost connection only delays them.
 */
export const lazily = <Part>(load: () => Promise<Part>) => {
  let ready: { part: Part } | undefined;
  let loading: Promise<{ part: Part }> | undefined;
  return (use: (part: Part) => void) => {
    if (ready) return use(ready.part);
    loading ??= new Promise<void>(afterInteractions)
      .then(() => loadWithRetry(load))
      .then(part => (ready = { part }));
    loading.then(({ part }) => use(part)).catch(console.error);
  };
};
