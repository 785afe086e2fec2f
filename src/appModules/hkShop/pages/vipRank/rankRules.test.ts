import { expect, test } from 'vitest';
import { progressOf, rankIndexOf, rankNameOf, runsOf } from './rankRules';

test.each([
  ['NORMAL', 1000, false, 0, 1 / 6, '注册会员'],
  ['NORMAL', null, true, 0, 0, 'Plus会员'],
  ['VIP', 8000, false, 1, 0.467, 'Plus会员'],
  ['VIP', 30_000, false, 1, 0.833, 'Plus会员'],
  ['VIPNew', 8000, false, 1, 0.467, '金卡Plus会员'],
  ['VIPNew', 0, true, 1, 1 / 3, 'Plus会员'],
  ['VIPPlusNew', 500_000, true, 2, 1, '白金会员'],
  ['BlackGoldNew', 0, true, 3, 1, '黑金会员'],
  ['STAFF', 9000, true, 0, 0, '员工'],
])('%s who spent %s, Plus %s', (accountRankType, monetary, plus, index, progress, name) => {
  const account = { accountRankType, monetary, plus };
  expect([rankIndexOf(account), progressOf(account), rankNameOf(account)]).toEqual([
    index,
    expect.closeTo(progress),
    name,
  ]);
});

test.each([
  ['满<b>2000</b>享<b>95折</b>', ['满', '*2000', '享', '*95折']],
  ['<b>never closed', ['*never closed']],
  ['a <i> stays', ['a <i> stays']],
  [null, []],
])('the runs of %s', (text, runs) =>
  expect(runsOf(text).map(run => (run.isBold ? '*' : '') + run.text)).toEqual(runs),
);
