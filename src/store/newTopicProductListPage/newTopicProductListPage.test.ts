import { expect, test } from 'vitest';
import { testShop } from '@/store/kit/testShop';
import { newTopicProductListPageActions as actions, type ProductListParams } from './actions';
import { newTopicProductListPageStore } from './reducer';
import { newTopicProductListPageWatchers } from './watchers';

const shop = testShop({ newTopicProductListPageStore }, newTopicProductListPageWatchers);
const list = () => shop.state().newTopicProductListPageStore;
const prices = () => list().productList.flatMap(({ data }) => data.map(({ Price }) => Number(Price)));

const send = (input: Partial<ProductListParams> = {}) =>
  shop.dispatch(
    actions.newProductList_requestStart({
      Type: 1,
      Sort: 'price',
      Direction: 'asc',
      PageIndex: list().pageNo,
      PageSize: 10,
      ...input,
    }),
  );

test('a series of 45 wines fills in five pages, and there is no sixth', async () => {
  while ([0, 2].includes(list().showFoot)) {
    send({ TopicCategoryIds: [3] });
    await shop.settle();
  }
  const sent = await shop.requests('/Product/GetIndexProductBySkip');
  expect(sent.map(({ body }) => body)).toEqual(
    ['1', '2', '3', '4', '5'].map(PageIndex => ({
      Type: '1',
      TopicCategoryIds: '3',
      PageIndex,
      PageSize: '10',
      version: 'new',
    })),
  );
  expect(list().showFoot).toBe(3);
  expect(prices()).toHaveLength(45);
  expect(prices()).toEqual(prices().toSorted((a, b) => a - b));
});

test('repeating a search does not make the list grow', async () => {
  for (let count = 0; count < 3; count++) {
    send({ TopicCategoryIds: [3], PageIndex: 1, PageSize: 50 });
    await shop.settle();
  }
  expect(prices()).toHaveLength(45);
});

test('a failed page keeps the others and is retried', async () => {
  send();
  await shop.settle();
  await shop.fault({ path: 'GetIndexProductBySkip', status: 500 });
  send({ callBackFailFn: shop.logCall('fail') });
  await shop.settle();
  expect(list()).toMatchObject({ showFoot: -1, pageNo: 2, errorMessage: '请求失败' });
  expect(shop.actionLog().at(-1)).toEqual(['fail', '请求失败']);
  send();
  await shop.settle();
  expect(list()).toMatchObject({ showFoot: 2, pageNo: 3 });
});

test('a response requested before a reset never reaches the list, even with the right page index', async () => {
  send();
  await shop.settle();
  await shop.fault({ path: 'GetIndexProductBySkip', delayMs: 20 });
  await shop.fault({ path: 'GetIndexProductBySkip', delayMs: 50 });
  for (const Direction of ['asc', 'desc']) {
    shop.dispatch(actions.newProductList_reset());
    send({ Direction });
  }
  await shop.settle();
  expect(await shop.requests('GetIndexProductBySkip')).toHaveLength(3);
  expect(list()).toMatchObject({ showFoot: 2, pageNo: 2 });
  expect(prices()).toHaveLength(10);
  expect(prices()).toEqual(prices().toSorted((a, b) => b - a));
});
