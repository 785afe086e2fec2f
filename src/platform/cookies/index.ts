import store from '@preeternal/react-native-cookie-manager';
import { hkDomain, mainDomain } from '@/config/settings';
import { osIsIos } from '../os';
import type { Cookies } from './types';

export const cookies: Cookies = {
  // iOS would end a cookie of version 1 with the session, whatever its date.
  async set({ domain, origin: _, version: __, expiration, ...cookie }) {
    const end = new Date(expiration);
    const expires = Number.isNaN(end.getTime()) ? undefined : end.toISOString();
    // iOS keeps the web views' cookies apart from those of requests.
    await store.set(urlOf(domain), { ...cookie, domain, ...(expires && { expires }) }, osIsIos);
  },
  async clearByName(name) {
    for (const domain of [mainDomain, hkDomain]) await store.clearByName(urlOf(domain), name, osIsIos);
  },
};

// The library looks for the domain, dot included, within the host of this address.
const urlOf = (domain: string) => `https://www.${domain.replace(/^\./, '')}`;
