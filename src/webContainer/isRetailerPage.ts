import { hkDomain, mainDomain } from '@/config/settings';
import { isHostOf } from '@/utils/isHostOf';

/** Whether the retailer itself serves the page. Only such pages may command the app. */
export const isRetailerPage = (url: string): boolean => isHostOf(url, mainDomain) || isHostOf(url, hkDomain);
