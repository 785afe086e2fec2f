import CookieManager from '@preeternal/react-native-cookie-manager';
import { hkDomain, mainDomain } from '@/config/settings';
import { reach } from '../backend';
import { standInOrigin } from '../backend/standInOrigin';
import { osIsIos } from '../os';
import { escapeCookie, expiryOf, standInPaths } from './cookieRules';
import type { Cookies } from './types';

/**
 * iOS keeps the web views' cookies apart from those of requests, but a new web view takes over the latter: a login
 * would come back after the logout. The web views' store goes first, because it passes on what it holds.
 */
const stores = osIsIos ? (['webKit', 'foundation'] as const) : (['foundation'] as const);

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
    for (const iosCookieStore of stores)
      await Promise.all(
        scopes.map(scope => CookieManager.set(url, { ...cookie, ...scope }, { iosCookieStore })),
      );
  },

  async clearByName(name) {
    // iOS finds nothing to clear in the web views' store while its process isn't running. A new cookie starts that.
    const shop = `.${mainDomain}`;
    await cookies.set({ name, value: 'null', domain: shop, origin: shop, path: '/', expiration: '' });
    for (const domain of [mainDomain, hkDomain])
      for (const iosCookieStore of stores)
        await CookieManager.clearByName(urlOf(domain), name, { iosCookieStore });
  },
};

const urlOf = (domain: string) => reach(`https://www.${domain.replace(/^\./, '')}`);
