/**
 * The retailer's hosts are played by one server that keeps each under a path of its own:
 * https://img.example/a.png is /_host/img.example/a.png there. Code outside the platform layer
 * only ever sees the real addresses.
 */
export const reachThrough = (origin: string, url: string): string =>
  url.replace(/^https?:\/\/([^/:?#]+)(?::\d+)?/i, (whole, host: string) =>
    isPlayedHost(host) ? `${origin}/_host/${host.toLowerCase()}` : whole,
  );

/** The real address of one that `reachThrough` made; others come back as they are. */
export const realAddress = (url: string): string =>
  url.replace(/^(?:https?:\/\/[^/]+)?\/_host\/([^/?#]+)/, 'https://$1');

const isPlayedHost = (host: string) => /(^|\.)marvessan(hk)?\.example$/i.test(host);
