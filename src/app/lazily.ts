import { afterInteractions } from '@/platform/host';

/**
 * Code that comes with its first use, once what is being drawn stands: the first screen must not wait for it.
 * The uses keep their order, and when it is there each happens within the call.
 */
export const lazily = <Part>(load: () => Promise<Part>) => {
  let ready: { part: Part } | undefined;
  let loading: Promise<{ part: Part }> | undefined;
  return (use: (part: Part) => void) => {
    if (ready) return use(ready.part);
    loading ??= new Promise<void>(afterInteractions).then(load).then(
      part => (ready = { part }),
      error => {
        loading = undefined;
        throw error;
      },
    );
    loading.then(({ part }) => use(part)).catch(console.error);
  };
};
