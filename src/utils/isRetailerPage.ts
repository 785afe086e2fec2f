import { hkDomain, mainDomain, regionalDomains } from '@/config/settings';
import { isHostOf } from './isHostOf';

const isOnAny = (domains: string[], url: string) => domains.some(domain => isHostOf(url, domain));
const isHttps = (url: string) => /^https:/i.test(url);

/** Whether a link leads to one of the retailer's sites, in any region. */
export const isRetailerLink = (url: string): boolean =>
  isOnAny([mainDomain, hkDomain, ...regionalDomains], url);

/** Whether the retailer wrote a page. Anyone on the network can rewrite a plain-http page. */
export const isRetailerPage = (url: string): boolean => isHttps(url) && isRetailerLink(url);

/** Only pages that get the login may command the app. */
export const mayCommandApp = (url: string): boolean => isHttps(url) && isOnAny([mainDomain, hkDomain], url);
