import { expect, test } from 'vitest';
import { airportIndexPageActions } from '@/store/airportIndexPage/actions';
import { airportIndexPageProductListStore } from '@/store/airportIndexPage/reducer';
import { airportIndexPageWatchers } from '@/store/airportIndexPage/watchers';
import { newExpectShopIndexPageActions } from '@/store/newExpectShopIndexPage/actions';
import { newExpectShopIndexPageProductListStore } from '@/store/newExpectShopIndexPage/reducer';
import { newExpectShopIndexPageWatchers } from '@/store/newExpectShopIndexPage/watchers';
import { newOverseaShopIndexPageActions } from '@/store/newOverseaShopIndexPage/actions';
import { newOverseaShopIndexPageProductListStore } from '@/store/newOverseaShopIndexPage/reducer';
import { newOverseaShopIndexPageWatchers } from '@/store/newOverseaShopIndexPage/watchers';
import type { ProductFilterModel } from '@/store/productList/records';
import { testShop } from './testShop';

const shop = testShop(
  {
    newExpectShopIndexPageProductListStore,
    newOverseaShopIndexPageProductListStore,
    airportIndexPageProductListStore,
  },
  newExpectShopIndexPageWatchers,
  newOverseaShopIndexPageWatchers,
  airportIndexPageWatchers,
);
const input = { Sort: 'default', Direction: '', PageIndex: 1, PageSize: 10 };

test('a changed vintage starts the futures list anew, and no page of the old one gets in', async () => {
  const list = () => shop.state().newExpectShopIndexPageProductListStore;
  const send = (more: Partial<ProductFilterModel>) =>
    shop.dispatch(newExpectShopIndexPageActions.productList_requestStart({ ...input, Type: 3, ...more }));
  await shop.fault({ path: 'GetIndexProductBySkip', delayMs: 40 });
  send({ Year: 2024 });
  shop.dispatch(newExpectShopIndexPageActions.productList_reset());
  send({ Year: 2023 });
  await shop.settle();
  const years = list().productList.flatMap(({ data }) => data.map(({ Year }) => Year));
  expect(new Set(years)).toEqual(new Set(['2023']));
  expect(list()).toMatchObject({ statusCode: '3', showFoot: 3, pageNo: 1 });

  // A list may request twice before the worker has loaded and set its loading state.
  shop.dispatch(newExpectShopIndexPageActions.productList_reset());
  send({});
  send({});
  await shop.settle();
  expect(list()).toMatchObject({ showFoot: 2, pageNo: 2, productList: { length: 1 } });

  await shop.fault({ path: 'GetIndexProductBySkip', body: { ResultState: false } });
  shop.dispatch(newExpectShopIndexPageActions.productList_reset());
  send({});
  await shop.settle();
  expect(list()).toMatchObject({ statusCode: '4', statusTip: '请求成功,数据为空', showFoot: 4 });
});

test('the airport shop has a store, whose pictures outlive a failure', async () => {
  const { getAirportAdverts_requestStart, productList_requestStart } = airportIndexPageActions;
  const list = () => shop.state().airportIndexPageProductListStore;
  shop.dispatch(getAirportAdverts_requestStart({ storeId: 1 }));
  shop.dispatch(productList_requestStart({ ...input, Type: 6, StoreId: 1 }));
  await shop.settle();
  const { adverts, productList } = list();
  expect(adverts).toHaveLength(1);
  expect(new Set(productList[0]!.data.map(({ Type }) => Type))).toEqual(new Set([6]));

  shop.dispatch(getAirportAdverts_requestStart({ storeId: 2 }));
  shop.dispatch(productList_requestStart({ ...input, Type: 6 }));
  await shop.settle();
  // Without a store id the request isn't sent.
  expect(await shop.requests('GetIndexProductBySkip')).toHaveLength(1);
  expect(list()).toMatchObject({ adverts, productList, statusCode: '-1', showFoot: -1 });
});

test('the cross-border shop loads one series per page', async () => {
  const list = () => shop.state().newOverseaShopIndexPageProductListStore;
  const { purchaseProcess } = list();
  const load = async (pageIndex: number) => {
    shop.dispatch(newOverseaShopIndexPageActions.productList_requestStart({ pageIndex }));
    await shop.settle();
  };
  await load(1);
  await load(1);
  expect(list()).toMatchObject({ pageNo: 2, topicList: { length: 1 } });
  while (list().showFoot !== 3) await load(list().pageNo);
  expect(list()).toMatchObject({ topicList: { length: list().pageNo }, purchaseProcess });
  const products = list().topicList.flatMap(({ data }) => data.Products);
  expect(new Set(products.map(({ Type }) => Type))).toEqual(new Set([4]));
});
