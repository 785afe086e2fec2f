import { describe, expect, test } from 'vitest';
import { ExtraUtil } from './ExtraUtil';

test.each([undefined, null, '', 'undefined', 'null', 'NULL'])('%j is empty', value =>
  expect(ExtraUtil.isNullStr(value)).toBe(true),
);
test.each(['Null', ' ', 0, false])('%j is not empty', value =>
  expect(ExtraUtil.isNullStr(value)).toBe(false),
);

test.each([
  [true, [undefined, null, '  ', [], {}]],
  [false, [0, false, 'a', [0], { a: undefined }, new Date(), () => 0]],
])('empty objects: %s', (expected, values) =>
  expect(values.map(ExtraUtil.isEmptyObj)).toEqual(values.map(() => expected)),
);

const hit = (text: string) => ({ text, highlighted: true });
const plain = (text: string) => ({ text, highlighted: false });
test.each([
  ['ab<em>cd</em>ef', [plain('ab'), hit('cd'), plain('ef')]],
  ['<em>a</em><em>b</em>', [hit('a'), hit('b')]],
  ['<em></em>x', [plain('x')]],
  ['a<em>null</em>', [plain('a')]],
  ['a<em>never closed', [plain('a'), hit('never closed')]],
  ['plain', [plain('plain')]],
  ['', []],
])('search hits of "%s"', (text, runs) =>
  expect(ExtraUtil.getHighlighterNameTextByContent(text)).toEqual(runs),
);

test.each([
  ['https://a.example/?a=1&b=x+y', 'B', 'x%20y'],
  ['https://a.example/?a=1&b=x+y', 'c', ''],
  ['https://a.example/?url=https://b.example/#/top&x=1', 'url', 'https://b.example/#/top'],
  ['https://a.example/#id=5', 'id', '5'],
  ['?WINE-AUTH=no&WINE.AUTH=yes', 'WINE.AUTH', 'yes'],
])('parameter of %s: %s', (url, name, value) => expect(ExtraUtil.getParam(url, name)).toBe(value));

test.each([
  ['a.b-c@mail.example.com', true],
  ['a@b.c', false],
  ['a..b@mail.com', false],
  ['a@mail.com\n', false],
  [`${'a'.repeat(5000)}!`, false],
])('mail address %#', (text, valid) => expect(ExtraUtil.validEmailStr(text)).toBe(valid));

describe("the cabinets' frames", () => {
  test('numbers and texts as hexadecimal digits, and back', () => {
    expect([5, 26, 300].map(ExtraUtil.ten2Hex)).toEqual(['05', '1a', '12c']);
    expect(ExtraUtil.char2Hex('A中')).toBe('41e4b8ad');
    expect(ExtraUtil.hexStrToHexArray('AA0102F')).toEqual(['AA', '01', '02', 'F']);
    expect(['', '1a', 'FF'].map(ExtraUtil.hex2int)).toEqual([0, 26, 255]);
  });

  test('bar codes repeat two characters', () => {
    expect(ExtraUtil.checkBarCode('ZN123AJG456BAB')).toBe(true);
    expect(ExtraUtil.checkBarCode('ZN123AJG456BAC')).toBe(false);
    expect(ExtraUtil.checkBarCode('ZN')).toBe(false);
  });
});

test('entities are decoded once, tags stay or go', () => {
  expect(ExtraUtil.removeHtmlTag('&#20013;&lt;b&GT;&amp;lt;&#99999999;')).toBe('中<b>&lt;&#99999999;');
  expect(ExtraUtil.removeHtmlTags('a<b class="x">c</b>&lt;<i')).toBe('ac&lt;');
});

test.each([
  ['广东省深圳市南山区 -科技园', '深圳市', '科技园'],
  ['北京市朝阳区', '北京市', ''],
  ['香港', '香港市', ''],
])('%s', (address, city, area) => {
  expect(ExtraUtil.getCityNameByFullAddress(address)).toBe(city);
  expect(ExtraUtil.getAreaAfterString(address)).toBe(area);
});

test('distance from Beijing to Shanghai', () =>
  expect(
    ExtraUtil.getLocationDistance(
      { latitude: 39.9042, longitude: 116.4074 },
      { latitude: 31.2304, longitude: 121.4737 },
    ) / 1000,
  ).toBeCloseTo(1067, 0));
