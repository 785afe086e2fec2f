import { hkDomain, mainDomain } from '@/config/settings';
import { isHostOf } from '@/utils/isHostOf';

export const isRetailerLink = (url: string): boolean => isHostOf(url, mainDomain) || isHostOf(url, hkDomain);

/** Only such pages may command the app. Anyone on the network can rewrite a plain-http page. */
export const isRetailerPage = (url: string): boolean => /^https:\/\//i.test(url) && isRetailerLink(url);
