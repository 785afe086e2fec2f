import { toRealUrl, toStandInUrl } from './hostPaths';
import { standInOrigin } from './standInOrigin';

const origin = standInOrigin ? new URL(standInOrigin).origin : '';

/** The URL under which this device finds a retailer URL. */
export const reach = (url: string): string => (origin ? toStandInUrl(origin, url) : url);

/** The reverse of `reach`. */
export const realAddress = (url: string): string => toRealUrl(origin, url);
