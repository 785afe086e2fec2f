import { expect, test } from 'vitest';
import type { IndexTopicCategoryModel, ProductItemModel } from '@/store/productList/records';
import { noProducts, noTopics, pageArrived, topicArrived } from './pagedList';
import { statusOf } from './slice';

const products = (count: number) =>
  Array.from({ length: count }, (_, Id): ProductItemModel => ({ Id, Type: 1, Name: '' }));

test.each([
  ['45 wines, 20 a page', [20, 20, 5], 45, [2, 2, 3]],
  ['all there is on one page', [10], 10, [3]],
  ['an end that only an empty page reveals', [10, 0], 12, [2, 3]],
  ['nothing at all', [0], 0, [4]],
])('%s', (_, pages, TotalCount, feet) => {
  let list = { ...noProducts, ...statusOf('0') };
  const seen = pages.map(count => {
    list = pageArrived(list, { ProductList: products(count), TotalCount });
    expect(list.statusCode).toBe(String(list.showFoot));
    return list.showFoot;
  });
  expect(seen).toEqual(feet);
  expect(list.productList).toHaveLength(pages.filter(count => count > 0).length);
});

test('a page that came twice changes nothing', () => {
  const page = { ProductList: products(10), TotalCount: 30, PageIndex: 1 };
  const list = pageArrived(noProducts, page);
  expect(pageArrived(list, page)).toBe(list);
  expect(pageArrived(list, { ...page, PageIndex: 2 }).pageNo).toBe(3);
  const onlyPage = { ...page, TotalCount: 10 };
  const whole = pageArrived(noProducts, onlyPage);
  expect(pageArrived(whole, onlyPage)).toBe(whole);
});

test('series load one per page, until the last page or an empty response', () => {
  const topic: IndexTopicCategoryModel = {
    id: 3,
    productType: 1,
    showWhiteWine: false,
    Title: '1855列级庄',
    ProductCount: 8,
    Products: [],
  };
  const page = { IndexTopicCategoryModel: topic, PageCount: 2 };
  const first = topicArrived(noTopics, page);
  expect(first).toMatchObject({ pageNo: 2, showFoot: 2, topicList: [{ data: topic }] });
  expect(topicArrived(first, page)).toMatchObject({ pageNo: 2, showFoot: 3 });
  expect(topicArrived(noTopics)).toMatchObject({ showFoot: 3, topicList: [] });
});
