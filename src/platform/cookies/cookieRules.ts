import { hostName } from '@/config/hosts';
import type { WebCookie } from './types';

/** Only the hosts that serve web pages: a browser keeps no more than 180 cookies for the whole stand-in. */
export const pageHosts = (['appWeb', 'mobileMall', 'knowledge', 'pointsWeb', 'hkWeb'] as const).map(kind =>
  hostName(kind),
);

/** The stand-in serves each host under a path, so a domain cookie becomes one cookie for each path. */
export const standInPaths = (domain: string): string[] => {
  const root = domain.replace(/^\./, '').toLowerCase();
  return pageHosts.filter(host => host === root || host.endsWith(`.${root}`)).map(host => `/_host/${host}`);
};

/**
 * Web pages choose names and values too; neither may add attributes or a header line. On Android a value with a
 * full-width blank at its end would crash the app at its next request.
 */
export const escapeCookie = ({ name, value }: Pick<WebCookie, 'name' | 'value'>) => ({
  name: name.replace(/[;=\s\p{Cc}]/gu, encodeURIComponent),
  value: value.trim().replace(/[;\p{Cc}]/gu, encodeURIComponent),
});

/** Undefined for a session cookie. */
export const expiryOf = (expiration: string): Date | undefined => {
  const date = new Date(expiration);
  return Number.isNaN(date.getTime()) ? undefined : date;
};
