import { createHash } from 'node:crypto';
import { expect, test } from 'vitest';
import { hkDomain, mainDomain, requestSalt } from '@/config/settings';
import { shopHelper } from './shopHelper';

test.each([
  ['https://a.example/Account/Login?returnUrl=x', true, false],
  ['https://a.example/account/register', false, false],
  ['https://a.example/account/%6Cogin/#top', true, false],
  ['https://a.example//account%252F.%5cx/../%4Cogin', true, false],
  ['https://a.example/x?y#/account/login?returnUrl=x', true, false],
  ['https://a.example/account/reg?x=1', true, false],
  ['https://a.example/?back=/account/login', false, false],
  [`https://www.${mainDomain}/Cart?from=app`, false, true],
  [`https://www.${mainDomain}/cart/`, false, false],
  [`https://www.${hkDomain}/cart`, false, false],
  ['?x=1/cart', false, true],
  [undefined, false, false],
])('%s: login %s, cart %s', (url, login, cart) => {
  expect(shopHelper.isShopLoginAndReg(url)).toBe(login);
  expect(shopHelper.isShopCart(url)).toBe(cart);
});

test.each(['', '酒', 1700000000000])('signature of %j', text =>
  expect(shopHelper.getShopApiMd5SignStr(text)).toBe(
    createHash('md5').update(`${text}${requestSalt}`).digest('hex').toUpperCase(),
  ),
);
