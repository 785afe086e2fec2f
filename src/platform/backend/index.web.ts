import { toRealUrl, toStandInUrl } from './hostPaths';

let origin = typeof location === 'undefined' ? '' : location.origin;

/** For tests that run outside a browser. */
export const setBackendOrigin = (value: string) => {
  origin = value;
};

/** The URL under which this device finds a retailer URL. */
export const reach = (url: string): string => toStandInUrl(origin, url);

/** The reverse of `reach`. */
export const realAddress = (url: string): string => toRealUrl(origin, url);
