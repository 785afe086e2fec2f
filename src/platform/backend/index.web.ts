import { reachThrough } from './types';

export { realAddress } from './types';

let origin = typeof location === 'undefined' ? '' : location.origin;

/** For tests that run outside a browser. */
export const setBackendOrigin = (value: string) => {
  origin = value;
};

/** The address under which this device finds a retailer URL. */
export const reach = (url: string): string => reachThrough(origin, url);
