import { expect, test } from 'vitest';
import {
  enteredPrice,
  settledCount,
  settledPrice,
  steppedCount,
  wholePrice,
  yearChoices,
  yearProblem,
} from './wineInput';

test.each([
  ['', { count: '1', price: '', less: '1', more: '2' }],
  ['0', { count: '1', price: '', less: '1', more: '1' }],
  ['1', { count: '1', price: '1', less: '1', more: '2' }],
  ['0070', { count: '70', price: '70', less: '69', more: '71' }],
])('a field that holds "%s"', (text, expected) =>
  expect({
    count: settledCount(text),
    price: settledPrice(text),
    less: steppedCount(text, -1),
    more: steppedCount(text, 1),
  }).toEqual(expected),
);

test('a stored price starts as its whole part', () =>
  expect(['1288.00', 99.5, null, '面议'].map(wholePrice)).toEqual(['1288', '99', '', '']));

test.each([
  ['88', '88.50', '88.50'],
  ['', '0.50', '0.50'],
  ['99', '88.50', '99'],
  ['', '88.50', ''],
  ['', null, ''],
])('"%s" in the field of a price of %s saves "%s"', (text, stored, saved) =>
  expect(enteredPrice(text, stored)).toBe(saved),
);

test('the year buttons start with no vintage', () =>
  expect(yearChoices(2, 2026)).toEqual(['无年份', '2026', '2025']));

test.each([
  [['无年份', '1900', '2026'], undefined],
  [['', '15', '20150', '2015年', ' 2015', 'NV'], '请输入四位有效年份或无年份'],
  [['1899', '2027'], '请输入1900到2026的年份'],
])('the years %j', (years, problem) => {
  for (const year of years) expect(yearProblem(year, 2026)).toBe(problem);
});
