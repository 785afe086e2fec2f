import { escapeCookie, expiryOf, pageHosts, standInPaths } from './cookieRules';
import type { Cookies, WebCookie } from './types';

type Cookie = Pick<WebCookie, 'name' | 'value' | 'domain' | 'expiration'>;

/** The strings to assign to `document.cookie`. */
const serialize = (cookie: Cookie): string[] => {
  const { name, value } = escapeCookie(cookie);
  const expiry = expiryOf(cookie.expiration);
  const attributes = [
    expiry && `expires=${expiry.toUTCString()}`,
    globalThis.location?.protocol === 'https:' && 'secure',
  ].filter(Boolean);
  return standInPaths(cookie.domain).map(path =>
    [`${name}=${value}`, `path=${path}`, ...attributes].join('; '),
  );
};

const write = (cookie: Cookie) => {
  // biome-ignore lint/suspicious/noDocumentCookie: the Cookie Store API needs a secure context.
  for (const text of serialize(cookie)) document.cookie = text;
};

export const cookies: Cookies = {
  set: async cookie => write(cookie),
  async clearByName(name) {
    for (const domain of pageHosts) write({ name, value: '', domain, expiration: '1970-01-01' });
  },
};
