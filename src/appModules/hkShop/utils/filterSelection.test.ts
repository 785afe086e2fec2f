import { expect, test } from 'vitest';
import { conditionParams, selectionOf, toggleCondition } from './filterSelection';

test.each<[string, [string, string | number][], object]>([
  [
    'a second rating replaces the first',
    [
      ['评分', 95],
      ['评分', 90],
    ],
    { rating: 90 },
  ],
  [
    'the same rating clears it, as number or text',
    [
      ['评分', 95],
      ['评分', '95'],
    ],
    { rating: null },
  ],
  [
    'countries add up',
    [
      ['国家', 'fr'],
      ['国家', 'it'],
    ],
    { country: ['fr', 'it'], grape: null },
  ],
  ['an empty channel is none', [['渠道', '']], { saleProductType: null }],
  ['an unknown section changes nothing', [['年份', 2020]], conditionParams(selectionOf())],
])('%s', (_, taps, params) => {
  const selection = taps.reduce((before, tap) => toggleCondition(before, ...tap), selectionOf());
  expect(conditionParams(selection)).toMatchObject(params);
});

test('a fixed channel wins over the selected one', () =>
  expect(conditionParams(selectionOf({ Channel: ['FUTURE'] }), ['SPOT']).saleProductType).toEqual(['SPOT']));
