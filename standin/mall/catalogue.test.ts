import { expect, test } from 'vitest';
import { filterOptions, findProducts, listItem, type ProductQuery, pageOf } from './catalogue';
import { seedProducts } from './seed/products';

const products = seedProducts();
const find = (query: ProductQuery) => findProducts(products, query);

test.each<[string, ProductQuery, (found: ReturnType<typeof find>) => unknown, unknown]>([
  ['a series fills five pages', { Type: '1', TopicCategoryIds: '3' }, found => found.length, 45],
  [
    '0 and -1 stand for all',
    { Type: 0, TopicCategoryIds: -1, AreaIds: '0' },
    found => found,
    products.filter(p => p.published),
  ],
  [
    'one of several ids is enough',
    { AreaIds: '7,8' },
    found => new Set(found.map(p => p.wine?.regionId)),
    new Set([701, 702, 801]),
  ],
  [
    'all conditions hold at once',
    { AreaIds: '1', VarietyIds: '5', Type: '3' },
    found => found.map(p => p.id),
    [3012],
  ],
  ['an estate has its own wines', { BrandId: 1, Type: '1' }, found => found.map(p => p.id), [1088]],
  ['an unknown estate has none', { BrandId: 0, Type: '1' }, found => found, []],
  [
    'a promotion counts as the price',
    { PriceIds: '2', SearchValue: '拉布西埃' },
    found => found.map(p => p.id),
    [2003, 6005],
  ],
  [
    'every word is looked for, in names and places',
    { SearchValue: '波美侯 2015' },
    found => found.map(p => p.id),
    [1055],
  ],
  ['the dearest first', { Sort: 'price', Direction: 'desc', Type: '1' }, found => found[0]?.id, 1001],
  ['the youngest last', { Sort: 'year', Direction: 'asc', Type: '1' }, found => found.at(-1)?.year, 2022],
  ['what is not on sale stays away', { SearchValue: '2015年钟楼园' }, found => found, []],
])('%s', (_, query, seen, answer) => expect(seen(find(query))).toEqual(answer));

test('each option of a filter finds as many products as its count says', () => {
  const { Countrys, Score, Prices, TopicGrading } = filterOptions(find({}));
  for (const [field, options] of Object.entries({
    AreaIds: Countrys,
    ScoreId: Score,
    PriceIds: Prices,
    TopicGradingIds: TopicGrading,
  }))
    for (const { Id, Count } of options!) expect(find({ [field]: Id })).toHaveLength(Count!);
});

test('pages count from 1, and hits are marked in both names', () => {
  expect(pageOf([1, 2, 3, 4, 5], '2', '2')).toEqual([3, 4]);
  expect(pageOf([1, 2, 3], 3, 2)).toEqual([]);
  const item = listItem(products[0]!, '拉菲 LAFITE (');
  expect([item.HightlighterName, item.HightlighterNameEn]).toEqual([
    '2009年<em>拉菲</em>古堡红葡萄酒',
    '2009 Château <em>Lafite</em>, Pauillac',
  ]);
});
