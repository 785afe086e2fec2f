import { expect, test } from 'vitest';
import { hostName } from '@/config/hosts';
import { toRealUrl, toStandInUrl } from './hostPaths';

const origin = 'http://10.0.0.2:8080';
const host = hostName('appWeb');
const shop = `${origin}/_host/${host}`;

test.each([
  [`https://${host}`, shop],
  [`http://${host.toUpperCase()}:81/a b?next=/../x`, `${shop}/a b?next=/../x`],
  [`https://${host}/a/../../../_control/requests`, `${shop}/_control/requests`],
  [`https://${host}/%2E%2e/.\t./x?y#z`, `${shop}/x?y#z`],
  [`https://${host}\\..\\x`, `${shop}/x`],
  [`https://${host}:1@evil.test/`, `https://${host}:1@evil.test/`],
  [`https://evil.test/${host}`, `https://evil.test/${host}`],
])('%j is requested as %s', (url, expected) => expect(toStandInUrl(origin, url)).toBe(expected));

test('a URL of the stand-in maps back to its host', () => {
  expect(toRealUrl(origin, `${shop}/cart?a=1`)).toBe(`https://${host}/cart?a=1`);
});

test.each([
  ['another site', origin, `https://evil.test/_host/${host}/x`],
  ['another port', origin, `${origin}1/_host/${host}/x`],
  ['a path that leaves its host', origin, `${shop}/../../x`],
  ['a host in a user name', origin, `${origin}/_host/${host}@evil.test/x`],
  ['a foreign host', origin, `${origin}/_host/evil.test\\.${host}/x`],
  ['a release, which has no stand-in', '', `${shop}/x`],
])('not mapped back: %s', (_, standIn, url) => expect(toRealUrl(standIn, url)).toBe(url));
