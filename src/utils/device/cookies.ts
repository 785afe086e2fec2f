import { hkDomain, mainDomain } from '@/config/settings';
import { cookies } from '@/platform/cookies';
import { osIsIos } from '@/platform/os';

const FAR_FUTURE = '3200-05-20T12:30:00.00-05:00';

/** Sets the cookie for every sub-domain. Failures are ignored. */
const plant = (domain: string, name: string, value: string, expiration: string) => {
  const cookie = { name, value, domain: `.${domain}`, origin: `.${domain}`, path: '/', expiration } as const;
  cookies.set(osIsIos ? { ...cookie, version: '1' } : cookie).catch(console.warn);
};

export const setCookie = (value: string, name = 'WINE.AUTH', expiration = FAR_FUTURE) =>
  plant(mainDomain, name, value, expiration);

export const setHKCookie = (value: string, name = 'WINE.AUTH', expiration = FAR_FUTURE) =>
  plant(hkDomain, name, value, expiration);

export const clearByName = (name = 'WINE.AUTH') => {
  if (osIsIos) cookies.clearByName(name).catch(console.warn);
  // Android's cookie store can't delete a cookie; the web pages treat "null" as absent.
  else setCookie('null', name);
};
