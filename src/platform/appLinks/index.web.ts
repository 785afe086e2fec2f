import type { OnAppLink } from './types';

/** The simulated phone reports links and shortcuts through its push module, as a host app does. */
export const onAppLink: OnAppLink = () => ({ remove() {} });
