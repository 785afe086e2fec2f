import { expect, test, vi } from 'vitest';
import { isRetailerLink, isRetailerPage, mayCommandApp } from './isRetailerPage';

vi.mock('@/config/settings', () => ({
  mainDomain: 'shop.example',
  hkDomain: 'shophk.example',
  regionalDomains: ['shophk.example', 'shopsg.example'],
}));

test.each([
  ['https://www.shop.example/', true, true, true],
  ['https://www.shophk.example/', true, true, true],
  ['https://www.shopsg.example/', true, true, false],
  ['http://www.shop.example/', true, false, false],
  ['https://shop.example.org/', false, false, false],
])('%s: a link to the retailer %s, its page %s, commands the app %s', (url, isLink, isPage, commands) =>
  expect([isRetailerLink(url), isRetailerPage(url), mayCommandApp(url)]).toEqual([isLink, isPage, commands]),
);
