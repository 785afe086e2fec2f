import { expect, test } from 'vitest';
import { UrlUtil } from '@/config/UrlUtil';
import { chatUrl } from './chatUrl';
import { withHKUserName } from './hkUserName';

const shop = UrlUtil.getAppBaseUrl();
const hk = `${UrlUtil.getHKShopBaseUrl()}/cart`;

test.each([
  ['a login', hk, 'a&b', `${hk}?userName=a%26b`],
  ['a login, beside other values', `${hk}?x=1#top`, 'ann', `${hk}?x=1&userName=ann#top`],
  ['another login', `${hk}?userName=ann&x=1`, 'bob', `${hk}?x=1&userName=bob`],
  ['a logout', `${hk}?userName=ann`, undefined, hk],
  ['a page elsewhere', `${shop}/`, 'ann', `${shop}/`],
])('the Hong Kong member in an address: %s', (_, url, name, expected) =>
  expect(withHKUserName(url, name)).toBe(expected),
);

test.each([
  [{}, ''],
  [{ exclusive: true }, '?exclusive=true'],
  [
    { productName: '拉菲 & 木桐', orderId: 7, payload: { orderId: 7, productId: 0 } },
    '?productName=%E6%8B%89%E8%8F%B2%20%26%20%E6%9C%A8%E6%A1%90&orderId=7&orderId=7',
  ],
])('the chat about %o', (params, query) => expect(chatUrl(params)).toBe(`${shop}/Account/KeFu${query}`));
