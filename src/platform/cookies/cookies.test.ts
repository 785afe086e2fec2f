import { afterEach, expect, test, vi } from 'vitest';
import { hostName } from '@/config/hosts';
import { hkDomain, mainDomain } from '@/config/settings';
import { cookies } from './index.web';
import type { WebCookie } from './types';

afterEach(() => vi.unstubAllGlobals());

const FAR_FUTURE = '3200-05-20T12:30:00.00-05:00';
const pathOf = (kind: Parameters<typeof hostName>[0]) => `path=/_host/${hostName(kind)}`;
const hkPath = pathOf('hkWeb');

const written = async (cookie: Partial<WebCookie>, page = 'http://localhost') => {
  const texts: string[] = [];
  vi.stubGlobal('location', new URL(page));
  vi.stubGlobal('document', Object.defineProperty({}, 'cookie', { set: text => texts.push(text) }));
  const domain = `.${hkDomain}`;
  await cookies.set({
    name: 'Aun',
    value: 'a1',
    domain,
    origin: domain,
    path: '/',
    expiration: '',
    ...cookie,
  });
  return texts;
};

test('a cookie reaches the pages of its own domain and of no other', async () => {
  expect(await written({})).toEqual([`Aun=a1; ${hkPath}`]);
  const main = await written({ domain: `.${mainDomain}` });
  expect(main).toContain(`Aun=a1; ${pathOf('appWeb')}`);
  expect(main).toContain(`Aun=a1; ${pathOf('knowledge')}`);
  expect(main.join()).not.toContain(hkPath);
});

test('a name or value adds no attribute', async () => {
  expect(await written({ name: 'a;b', value: '1;\r\n path=/' })).toEqual([
    `a%3Bb=1%3B%0D%0A path=/; ${hkPath}`,
  ]);
});

test('a value has no blanks around it', async () => {
  expect(await written({ value: ' 首页\u3000' })).toEqual([`Aun=首页; ${hkPath}`]);
});

test.each([
  ['lasts on localhost', 'http://localhost', FAR_FUTURE, '; expires=Sat, 20 May 3200 17:30:00 GMT'],
  ['is Secure on https', 'https://demo.test', FAR_FUTURE, '; expires=Sat, 20 May 3200 17:30:00 GMT; secure'],
  ['without a date ends with the session', 'http://10.0.0.2', '', ''],
])('a cookie %s', async (_, page, expiration, attributes) => {
  expect(await written({ expiration }, page)).toEqual([`Aun=a1; ${hkPath}${attributes}`]);
});
