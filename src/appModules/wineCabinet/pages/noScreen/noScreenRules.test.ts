import { expect, test } from 'vitest';
import { cabinetNameProblem, connectionAfter } from './noScreenRules';

test.each([
  [
    'a first offline report starts the wait',
    { isOnline: true },
    false,
    { isOnline: true, offlineSince: 20_000 },
  ],
  [
    '9 s are not enough',
    { isOnline: true, offlineSince: 11_000 },
    false,
    { isOnline: true, offlineSince: 11_000 },
  ],
  ['more than 9 s are', { isOnline: true, offlineSince: 10_999 }, false, { isOnline: false }],
  ['an online report ends the wait', { isOnline: true, offlineSince: 1000 }, true, { isOnline: true }],
  ['offline stays offline', { isOnline: false }, false, { isOnline: false }],
  ['online counts at once', { isOnline: false }, true, { isOnline: true }],
])('%s', (_, before, report, after) => expect(connectionAfter(before, report, 20_000)).toEqual(after));

test.each([
  ['', '酒柜名不能为空'],
  ['我的酒柜柜', '名称不能超过4个中文'],
  ['a'.repeat(21), '酒柜名称长度不能超过20'],
  [`我的酒柜${'a'.repeat(16)}`, undefined],
])('the name "%s"', (name, problem) => expect(cabinetNameProblem(name)).toBe(problem));
