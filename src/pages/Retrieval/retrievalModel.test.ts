import { expect, test } from 'vitest';
import {
  getAllCheckedItemNames,
  getFilterItemShowBlackNameList,
  remoldData,
  toggleOption,
} from './filterSections';
import { chosenConditions, initialRetrievalState, pageQuery, sortAfterTap } from './retrievalModel';

const options = (...ids: number[]) => ids.map(Id => ({ Id, Name: `选项${Id}` }));

test('sections keep their own order, without empty or hidden ones and without the "any price" option', () => {
  const response = {
    Score: options(1),
    Prices: options(0, 3),
    Grapes: options(2),
    Countrys: [],
    Channel: options(1),
  };
  expect(remoldData(response, ['渠道']).map(({ title, data }) => [title, data])).toEqual([
    ['酿酒葡萄品种', options(2)],
    ['价格', options(3)],
    ['评分', options(1)],
  ]);
});

test.each([
  [{ Type: 6, TopicCategoryIds: -1, AreaIds: 0 }, ['渠道']],
  [{ Type: 6, TopicCategoryIds: 12, PriceIds: 3 }, ['渠道', '系列']],
  [{ Type: [6], TopicCategoryIds: [12] }, []],
])('%j hides %j', (state, titles) => expect(getFilterItemShowBlackNameList(state)).toEqual(titles));

test('chosen options are named in the order of their sections', () => {
  const sections = remoldData({
    Countrys: options(5, 4, 3),
    Varietys: options(0, 1),
    TopicCategorys: options(12),
  });
  expect(getAllCheckedItemNames(chosenConditions({ AreaIds: [3, 5] }), sections)).toEqual(['选项5', '选项3']);
});

test.each([
  ['AreaIds', [0], 3, [3]],
  ['AreaIds', [3], 5, [3, 5]],
  ['AreaIds', [5], 5, [0]],
  ['TopicCategoryIds', [-1], 12, [12]],
  ['TopicCategoryIds', [12], 12, [-1]],
  ['ScoreId', [2], 3, [3]],
  ['ScoreId', [2], 2, [2]],
] as const)('%s %j and a tap on %i give %j', (field, ids, id, expected) =>
  expect(toggleOption(field, [...ids], id)).toEqual(expected),
);

test.each([
  ['price', 'asc', 'price', 'desc'],
  ['price', 'desc', 'price', 'asc'],
  ['price', 'asc', 'score', 'asc'],
  ['default', 'asc', 'default', 'asc'],
])('from %s %s, a tap on %s sorts %s', (Sort, Direction, tapped, expected) =>
  expect(sortAfterTap({ Sort, Direction }, tapped)).toEqual({ Sort: tapped, Direction: expected }),
);

test('a filter from a web page is checked, because its sort order goes into the address', () => {
  const given = JSON.parse(
    '{"AreaIds":"3,5","GrapeIds":{},"TopicCategoryIds":[],"Sort":"price&x=1","Direction":"desc"}',
  );
  expect(initialRetrievalState(given)).toMatchObject({
    AreaIds: [3, 5],
    GrapeIds: 0,
    TopicCategoryIds: -1,
    Sort: 'default',
    Direction: 'desc',
  });
});

test('only a search sends a keyword, and only the airport shop gets a default store', () => {
  const browsing = pageQuery(1, initialRetrievalState({ Type: 1 }));
  expect([browsing.SearchValue, browsing.Iscombination, browsing.StoreId]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
  expect(pageQuery(1, { ...initialRetrievalState({ Type: [6] }), SearchValue: '拉菲' })).toMatchObject({
    SearchValue: '拉菲',
    Iscombination: 'all',
    StoreId: 1,
  });
});
