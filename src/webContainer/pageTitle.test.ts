import { expect, test } from 'vitest';
import { pageTitle } from './pageTitle';

const shop = 'https://www.marvessan.example/a';

test.each([
  ['its own', '我的订单', shop, '我的订单'],
  ['none', '', shop, '默认'],
  ['the title "null"', 'null', shop, '默认'],
  ['the title "undefined"', 'undefined', shop, '默认'],
  ['an address', 'http://x.example/a', shop, '默认'],
  ['an address without a scheme', 'www.marvessan.example/a', shop, '默认'],
  ['its own, on the Hong Kong shop', '香港商城', 'https://www.marvessanhk.example/', '香港商城'],
  ['its own, but the page is foreign', '中奖了', 'https://other.example/?from=marvessan.example', '默认'],
])('a page with %s', (_, title, url, expected) => expect(pageTitle(title, url, '默认')).toBe(expected));
