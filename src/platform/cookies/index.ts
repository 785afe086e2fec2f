import CookieManager from '@preeternal/react-native-cookie-manager';
import { hkDomain, mainDomain } from '@/config/settings';
import { reach } from '../backend';
import { standInOrigin } from '../backend/standInOrigin';
import { osIsIos } from '../os';
import { escapeCookie, expiryOf, standInPaths } from './cookieRules';
import type { Cookies } from './types';

/** iOS keeps the web views' cookies apart from those of requests. */
const useWebKit = osIsIos;

export const cookies: Cookies = {
  // `version` is not passed on: iOS ends a version 1 cookie with the session, whatever its date.
  async set({ name, value, domain, path, expiration }) {
    const url = urlOf(domain);
    const expires = expiryOf(expiration)?.toISOString();
    const cookie = {
      ...escapeCookie({ name, value }),
      ...(expires && { expires }),
      // Label recognition is plain http under the same domain and must not get the login.
      secure: url.startsWith('https:'),
    };
    const scopes = standInOrigin ? standInPaths(domain).map(path => ({ path })) : [{ domain, path }];
    await Promise.all(scopes.map(scope => CookieManager.set(url, { ...cookie, ...scope }, useWebKit)));
  },

  async clearByName(name) {
    for (const domain of [mainDomain, hkDomain])
      await CookieManager.clearByName(urlOf(domain), name, useWebKit);
  },
};

const urlOf = (domain: string) => reach(`https://www.${domain.replace(/^\./, '')}`);
