import { expect, test } from 'vitest';
import { isHostOf } from './isHostOf';

test.each([
  ['https://www.shop.example', true],
  ['HTTP://WWW.Shop.Example:8443/a?b#c', true],
  ['https://m.www.shop.example/a', true],
  ['www.shop.example/search/3', true],
  ['https://shop.example/', false],
  ['https://evil.example/?x=www.shop.example', false],
  ['https://evil.example/www.shop.example', false],
  ['https://www.shop.example@evil.example/', false],
  ['https://evil.example\\@www.shop.example/', false],
  ['https://www.shop.example\\@evil.example/', false],
  ['https://user@www.shop.example/', false],
  ['https://evil.example／.www.shop.example/', false],
  ['https://evil.example%2F.www.shop.example/', false],
  ['https://www.shop.example:80@evil.example/', false],
  ['https://evil-www.shop.example/', false],
  ['https://www.shop.example.evil.example/', false],
  ['javascript://www.shop.example/%0aalert(1)', false],
  ['/www.shop.example', false],
  ['', false],
])('%s', (link, expected) => expect(isHostOf(link, 'www.shop.example')).toBe(expected));
