import { expect, test } from 'vitest';
import { testShop } from '@/store/kit/testShop';
import { topicProductListPageActions as actions } from './actions';
import { topicProductListPageStore } from './reducer';
import { topicProductListPageWatchers } from './watchers';

const shop = testShop({ topicProductListPageStore }, topicProductListPageWatchers);
const list = () => shop.state().topicProductListPageStore;

test('a series is listed page by page to its end', async () => {
  const send = (pageIndex: number) =>
    actions.productList_requestStart({
      productType: 1,
      sort: 'price',
      direction: 'asc',
      pageIndex,
      topicCategoryId: 3,
    });
  shop.dispatch(send(1));
  await shop.settle();
  expect(list()).toMatchObject({ statusCode: '2', pageNo: 2, showFoot: 2 });
  shop.dispatch(send(1));
  await shop.settle();
  expect(list().productList).toHaveLength(1);

  while (list().showFoot !== 3) {
    shop.dispatch(send(list().pageNo));
    await shop.settle();
  }
  const prices = list().productList.flatMap(({ data }) => data.map(({ Price }) => Number(Price)));
  expect(prices.length).toBeGreaterThan(10);
  expect(prices).toEqual(prices.toSorted((a, b) => a - b));
});
