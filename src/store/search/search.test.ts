import { expect, test } from 'vitest';
import { testShop } from '@/store/kit/testShop';
import { type SearchTipsParams, searchPageActions } from './actions';
import { hotProductListStore, searchHistoryListStore, searchTipListStore } from './reducer';
import { searchWatchers } from './watchers';

const shop = testShop({ searchHistoryListStore, hotProductListStore, searchTipListStore }, searchWatchers);
const history = () => shop.state().searchHistoryListStore;
const search = (productType: number, ...keywords: string[]) => {
  for (const keyword of keywords) shop.dispatch(searchPageActions.searchHistory_record(productType, keyword));
};

test('each shop remembers its last fifteen keywords, the newest first and none twice', async () => {
  search(1, 'B', 'A', 'C', 'B', 'A', '', 'null');
  search(0, 'D');
  search(4, 'K');
  search(3, 'E');
  search(6, 'J');
  expect(history()).toEqual({
    allSearchHistory: ['D', 'A', 'B', 'C'],
    overseaSearchHistory: ['K'],
    expectSearchHistory: ['E'],
    airportSearchHistory: ['J'],
  });
  search(4, ...Array.from({ length: 15 }, (_, index) => `${index}`));
  expect(history().overseaSearchHistory).toHaveLength(15);
  expect(history().overseaSearchHistory).not.toContain('K');

  shop.dispatch(searchPageActions.searchHistory_clear(4));
  const before = history();
  expect(before.overseaSearchHistory).toEqual([]);
  expect(before.allSearchHistory).toHaveLength(4);
  shop.dispatch(searchPageActions.getSearchHistoryList_requestStart());
  await shop.settle();
  expect(history()).toEqual(before);
  expect(history()).not.toBe(before);
});

test('hot wines stay until newer ones arrive', async () => {
  const send = searchPageActions.getHotProductList_requestStart({ productType: 4, top: 8 });
  shop.dispatch(send);
  await shop.settle();
  const { productList } = shop.state().hotProductListStore;
  expect(new Set(productList).size).toBe(8);
  await shop.fault({ path: 'GetTopHotSaleWine', body: { ResultState: false } });
  await shop.fault({ path: 'GetTopHotSaleWine', drop: true });
  for (const status of [
    { statusCode: '2', statusTip: '请求成功', errorMessage: null },
    { statusCode: '-1', statusTip: '请求出错', errorMessage: '请求失败' },
  ]) {
    shop.dispatch(send);
    await shop.settle();
    expect(shop.state().hotProductListStore).toEqual({ ...status, productList });
  }
});

test('only the last keyword gets its tips, and a rejection changes nothing', async () => {
  const type = (keyword: string, limits: Partial<SearchTipsParams> = {}) =>
    shop.dispatch(
      searchPageActions.getSearchTipList_requestStart({
        productType: 1,
        keyword,
        callBackSuccessFn: shop.logCall('is English'),
        ...limits,
      }),
    );
  const tips = () => shop.state().searchTipListStore;
  await shop.fault({ path: 'GetTopProductInfoListByKeyWord', delayMs: 40 });
  type('拉');
  type('margaux');
  await shop.settle();
  expect(shop.actionLog().filter(Array.isArray)).toEqual([['is English', true]]);
  expect(tips().productList.length).toBeGreaterThan(1);
  for (const { HighlighterNameEn } of tips().productList)
    expect(HighlighterNameEn).toMatch(/<em>Margaux<\/em>/);

  const { productList } = tips();
  await shop.fault({ path: 'GetTopProductInfoListByKeyWord', body: { ResultState: false } });
  type('拉菲');
  await shop.settle();
  expect(tips()).toMatchObject({ statusCode: '1', productList });
  type('拉菲', { topicCategoryId: 5 });
  await shop.settle();
  expect(tips()).toMatchObject({ statusCode: '2', productList: [] });
  expect(shop.actionLog().filter(Array.isArray)).toHaveLength(2);
});
