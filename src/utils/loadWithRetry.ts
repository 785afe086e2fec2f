import { reportError } from '@/platform/reportError';

const RETRY_DELAY_MS = 3000;

/** Retries a dynamic import until it succeeds, for code that can't report a failure to the user. */
export const loadWithRetry = async <Module>(load: () => Promise<Module>): Promise<Module> => {
  while (true)
    try {
      return await load();
    } catch (error) {
      reportError(error);
      await new Promise(resolve => setTimeout(resolve, RETRY_DELAY_MS));
    }
};
