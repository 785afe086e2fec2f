import { hostName } from '@/config/hosts';
import type { Cookies, WebCookie } from './types';

// Those that serve web pages. A browser keeps no more than 180 cookies for all of them together.
const pageHosts = (['appWeb', 'mobileMall', 'knowledge', 'pointsWeb', 'hkWeb'] as const).map(kind =>
  hostName(kind),
);

/**
 * One server plays all hosts, each under a path of its own, so a cookie is planted once for each host of
 * its domain, on that host's path. Answers what `document.cookie` takes.
 */
export const plantings = ({
  name,
  value,
  domain,
  expiration,
}: Omit<WebCookie, 'origin' | 'path'>): string[] => {
  const root = domain.replace(/^\./, '').toLowerCase();
  const end = new Date(expiration);
  const expires = Number.isNaN(end.getTime()) ? '' : `; expires=${end.toUTCString()}`;
  return pageHosts
    .filter(host => host === root || host.endsWith(`.${root}`))
    .map(host => `${clean(name, /[;=\s]/g)}=${clean(value, /[;\r\n\t]/g)}; path=/_host/${host}${expires}`);
};

// Web pages choose names and values too; neither may bring attributes of its own.
const clean = (text: string, unsafe: RegExp) => text.replace(unsafe, encodeURIComponent);

export const cookies: Cookies = {
  async set(cookie) {
    plantings(cookie).forEach(plant);
  },
  async clearByName(name) {
    for (const domain of pageHosts)
      plantings({ name, value: '', domain, expiration: '1970-01-01' }).forEach(plant);
  },
};

const plant = (planting: string) => {
  // biome-ignore lint/suspicious/noDocumentCookie: pages on a plain network address have no other cookie store.
  document.cookie = planting;
};
