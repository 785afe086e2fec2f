import { reachThrough } from './types';

export { realAddress } from './types';

/** Set for trying the app on a phone against the stand-in server, e.g. http://192.168.1.20:8080. */
const origin = process.env.EXPO_PUBLIC_BACKEND;

/** The address under which this device finds a retailer URL. */
export const reach = (url: string): string => (origin ? reachThrough(origin, url) : url);
