import { expect, test } from 'vitest';
import {
  advertTarget,
  blockProducts,
  blockTarget,
  categoryTarget,
  panelCells,
  stripTarget,
} from './homeRules';

test.each([
  ['saleProduct|拉图|12', 'ProductInfo', { data: { id: '12', productName: '拉图' } }],
  ['saleProduct|拉图', undefined, undefined],
  ['web', undefined, undefined],
  ['Topic|3', undefined, undefined],
  ['topic|3', 'SpotWineList', { topicCategory: '3' }],
  ['specifiedPage', 'Recommend', { headerTitle: '精选' }],
  ['specifiedPage|Search|{"showProductList":true}', 'Search', { showProductList: true }],
  ['specifiedPage|Search|{oops', 'Search', undefined],
])('the advert %s', (appRnUrl, routeName, params) =>
  expect(advertTarget({ appRnUrl, pageName: 'Recommend', params: { headerTitle: '精选' } })).toEqual(
    routeName && { routeName, params },
  ),
);

test.each([
  [
    { mobileIco: 'box', pageName: 'Recommend', pageParams: '{"headerTitle":"A"}' },
    'Recommend',
    { headerTitle: 'A' },
  ],
  [{ mobileIco: 'cbico_qj', urlParam: '?productCapacity=3L' }, 'HKQijiuIndex', { productCapacity: '3L' }],
  [{ mobileIco: 'cbico_qj', urlParam: 'productCapacity=3L' }, 'HKQijiuIndex', { productCapacity: '' }],
  [{ mobileIco: 'new', id: 7 }, 'SpotWineList', { topicCategory: 7 }],
])('the category %j', (category, routeName, params) =>
  expect(categoryTarget(category)).toEqual({ routeName, params }),
);

test('a strip and a block differ in their series and in direct purchase', () => {
  const topic = { id: 1, pushType: 'topicproductitems', urlParam: '?topicCategoryId=2' };
  expect([stripTarget(topic).params, blockTarget(topic).params]).toEqual([
    { topicCategory: 1 },
    { topicCategory: '2' },
  ]);
  expect(stripTarget({ pushType: 'OVERSEA' }).routeName).toBe('PushPageTwoColumnWithoutHeader');
  expect(blockTarget({ pushType: 'OVERSEA' }).routeName).toBe('BoxWineList');
  expect(blockTarget({ pushType: 'NEWPRO' }).params).toEqual({ pushType: 'newPro' });
});

const numbered = (length: number) => Array.from({ length }, (_, id) => ({ id }));

test('the panel holds twelve cells, the last of which leads to the rest', () => {
  expect(panelCells([...numbered(12), { hideInPanel: true }])).toEqual(numbered(12));
  expect(panelCells(numbered(13)).slice(10)).toMatchObject([{ id: 10 }, { topicCategoryName: '更多' }]);
  expect(panelCells([...numbered(11), { id: 99, isMoreBtn: true }, {}]).at(-1)?.id).toBe(99);
  expect(panelCells(numbered(30), true)).toHaveLength(30);
});

test.each([
  ['TopicProductItems', 1, undefined],
  ['TopicProductItems', 3, 2],
  ['TopicProductItems', 5, 5],
  ['recmmand', 3, 3],
])('a %s block of %i products shows %s', (pushType, count, shown) =>
  expect(blockProducts({ pushType, saleProductMobileList: numbered(count) })?.length).toBe(shown),
);
