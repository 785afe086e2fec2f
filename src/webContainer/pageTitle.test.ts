import { expect, test } from 'vitest';
import { hostName } from '@/config/hosts';
import { mainDomain } from '@/config/settings';
import { UrlUtil } from '@/config/UrlUtil';
import { pageTitle } from './pageTitle';

const shop = `${UrlUtil.getAppBaseUrl()}/a`;

test.each([
  ['its own', '我的订单', shop, '我的订单'],
  ['none', '', shop, '默认'],
  ['the title "null"', 'null', shop, '默认'],
  ['the title "undefined"', 'undefined', shop, '默认'],
  ['an address', 'http://x.example/a', shop, '默认'],
  ['an address without a scheme', `${hostName('appWeb')}/a`, shop, '默认'],
  ['an address of the Hong Kong shop', `${hostName('hkWeb')}/a`, shop, '默认'],
  ['its own, on the Hong Kong shop', '香港商城', `${UrlUtil.getHKShopBaseUrl()}/`, '香港商城'],
  ['its own, but the page is foreign', '中奖了', `https://other.example/?from=${mainDomain}`, '默认'],
])('a page with %s', (_, title, url, expected) => expect(pageTitle(title, url, '默认')).toBe(expected));
