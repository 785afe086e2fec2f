import { baseUrls, hosts, mainDomain, regionalDomains } from '@/config/settings';

/**
 * The stand-in serves every retailer host under a path of its own: https://img.example/a.png is
 * /_host/img.example/a.png there. Code outside the platform layer only ever sees the real URLs.
 */
export const toStandInUrl = (origin: string, url: string): string => {
  const [, host, rest = ''] = /^https?:\/\/([a-z\d.-]+)(?::\d+)?([/\\?#][\s\S]*)?$/i.exec(url) ?? [];
  return host && isRetailerHost(host) ? `${origin}/_host/${host.toLowerCase()}${resolveDots(rest)}` : url;
};

/**
 * The reverse of `toStandInUrl`. Only URLs under `origin` are mapped: any site can serve a path that begins
 * with /_host/, and would otherwise pass for the retailer.
 */
export const toRealUrl = (origin: string, url: string): string => {
  if (!origin || !url.startsWith(`${origin}/`)) return url;
  const [, host, rest = ''] =
    /^\/_host\/([a-z\d.-]+)([/?#][\s\S]*)?$/i.exec(resolveDots(url.slice(origin.length))) ?? [];
  return host && isRetailerHost(host) ? `https://${host}${rest}` : url;
};

const retailerNames = [
  mainDomain,
  ...regionalDomains,
  ...Object.values(hosts).flatMap(Object.values<string>),
  ...Object.values(baseUrls).map(url => new URL(url).hostname),
];

const isRetailerHost = (host: string) =>
  retailerNames.some(name => `.${host.toLowerCase()}`.endsWith(`.${name}`));

/** Resolves "/../" in all its spellings while it still stops at the host's root. Other paths stay untouched. */
const resolveDots = (rest: string) => {
  if (!/^[^?#]*(\.\.|%2e|[\\\t\n\r])/i.test(rest)) return rest;
  const { pathname, search, hash } = new URL(`https://host${rest}`);
  return pathname + search + hash;
};
