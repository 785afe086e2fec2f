import { afterEach, expect, test, vi } from 'vitest';
import { hostName } from '@/config/hosts';
import { clearByName, setCookie, setHKCookie } from './cookies';

afterEach(() => vi.unstubAllGlobals());

test.each([
  ['a login for the shop', () => setCookie('abc'), 'appWeb', 'WINE.AUTH=abc', /expires=.* 3200 /],
  ['one that ends with the session', () => setCookie('1', 'a', ''), 'appWeb', 'a=1', /\/_host\/[^;]+$/],
  ['one for Hong Kong alone', () => setHKCookie('true', 'isRNApp'), 'hkWeb', 'isRNApp=true', /expires/],
  ['what Android leaves of a cleared one', () => clearByName('Aun'), 'appWeb', 'Aun=null', /expires/],
] as const)('%s', (_, plant, kind, pair, end) => {
  const planted: string[] = [];
  vi.stubGlobal('document', {
    set cookie(text: string) {
      planted.push(text);
    },
  });
  plant();
  const onHost = (host: string) => planted.filter(text => text.includes(`path=/_host/${host}`));
  expect(onHost(hostName(kind))).toEqual([expect.stringMatching(end)]);
  expect(planted.every(text => text.startsWith(`${pair};`))).toBe(true);
  expect(onHost(hostName(kind === 'hkWeb' ? 'appWeb' : 'hkWeb'))).toEqual([]);
});
