import { expect, test } from 'vitest';
import { toRealUrl, toStandInUrl } from './hostPaths';

const origin = 'http://10.0.0.2:8080';
const shop = `${origin}/_host/www.marvessan.example`;

test.each([
  ['https://www.marvessan.example', shop],
  ['http://WWW.marvessan.example:81/a b?next=/../x', `${shop}/a b?next=/../x`],
  ['https://www.marvessan.example/a/../../../_control/requests', `${shop}/_control/requests`],
  ['https://www.marvessan.example/%2E%2e/.\t./x?y#z', `${shop}/x?y#z`],
  ['https://www.marvessan.example\\..\\x', `${shop}/x`],
  ['https://www.marvessan.example:1@evil.test/', 'https://www.marvessan.example:1@evil.test/'],
  ['https://evil.test/www.marvessan.example', 'https://evil.test/www.marvessan.example'],
])('%j is requested as %s', (url, expected) => expect(toStandInUrl(origin, url)).toBe(expected));

test('a URL of the stand-in maps back to its host', () => {
  expect(toRealUrl(origin, `${shop}/cart?a=1`)).toBe('https://www.marvessan.example/cart?a=1');
});

test.each([
  ['another site', origin, 'https://evil.test/_host/www.marvessan.example/x'],
  ['another port', origin, `${origin}1/_host/www.marvessan.example/x`],
  ['a path that leaves its host', origin, `${shop}/../../x`],
  ['a foreign host', origin, `${origin}/_host/evil.test\\.marvessan.example/x`],
  ['a release, which has no stand-in', '', `${shop}/x`],
])('not mapped back: %s', (_, standIn, url) => expect(toRealUrl(standIn, url)).toBe(url));
