import { expect, test, vi } from 'vitest';
import {
  checkPWStr,
  getDateTimeFromTS,
  getFlowItemData,
  getMd5String,
  getModelPriceName,
  getPushTypeName,
  getRandomString,
  getSaleProductTypeName,
  getSelfGetAddress,
  getUserVipName,
  NoDoublePress,
} from './hkCommonUtil';

test.each([
  ['a bare state', 'Paid', '待发货', 'icon-fahuo', '我们将尽力为您发货'],
  ['a stored order', { orderState: 'Paid', storageOrder: true }, '寄存中', 'icon-fahuo', ''],
  ['confirmation first', { orderState: 'Paid', toConfirm: true }, '待确认', 'icon-write', '订单待确认中'],
  ['an unlisted state', 'TO_BE_PAY', '已失效', 'icon-fail', '该订单已失效，请重新购买'],
  ['nothing to read', {}, '已失效', 'icon-fail', '该订单已失效，请重新购买'],
])('the status header of an order: %s', (_, order, title, iconfontName, message) =>
  expect(getFlowItemData(order)).toEqual({ title, iconfontName, message }),
);

test.each([
  [getUserVipName, 'BlackGold', '黑金卡会员'],
  [getUserVipName, 'BLACK_GOLD', '注册会员'],
  [getPushTypeName, 'recmmand', '推荐品鉴'],
  [getPushTypeName, 'FUTURE', '波尔多2018期酒'],
  [getPushTypeName, 'TopicProductItems', '推荐酒款'],
  [getModelPriceName, 'code', '邀请码专享价'],
  [getModelPriceName, 'price', '价格'],
  [getSaleProductTypeName, 'OVERSEA', '波尔多直购'],
  [getSaleProductTypeName, 'ALL', '香港现货'],
  [getSelfGetAddress, 'elsewhere', ''],
])('%o names %s', (nameOf, value, name) => expect(nameOf(value)).toBe(name));

test.each([
  ['', true],
  ['Grape_2026!', true],
  ['`@。~', true],
  ['two words', false],
  ['quote"', false],
  ['密码', false],
])('a password of allowed characters: %j', (text, allowed) => expect(checkPWStr(text)).toBe(allowed));

test('digests, random texts and dates', () => {
  expect(getMd5String('酒')).toBe('811ba9ddbf8ba61af81f99bffcc90b47');
  expect(getRandomString(2000)).toMatch(/^[A-HJKMNP-TW-Za-fh-kmnpr-tw-z2-8]{2000}$/);
  expect(getRandomString()).toHaveLength(32);
  expect(getDateTimeFromTS('1700000000000')).toBeNull();
  expect(getDateTimeFromTS(new Date(2024, 2, 5, 9, 7).getTime())).toMatchObject({
    month: 3,
    hour: 9,
    minutes: 7,
  });
});

test('a tap soon after another one is dropped', () => {
  vi.useFakeTimers();
  const action = vi.fn(() => 'done');
  expect(NoDoublePress.onPress(action)).toBe('done');
  vi.advanceTimersByTime(300);
  expect(NoDoublePress.onPress(action)).toBeUndefined();
  vi.advanceTimersByTime(300);
  expect(NoDoublePress.onPress(action)).toBe('done');
  vi.useRealTimers();
});
