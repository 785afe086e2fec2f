import { expect, test } from 'vitest';
import { testShop } from '@/store/kit/testShop';
import { memberShopIndexPageActions as actions } from './actions';
import { memberShopIndexPageFirstScreenStore, memberShopIndexPageTopicStore } from './reducer';
import { memberShopIndexPageWatchers } from './watchers';

const shop = testShop(
  { memberShopIndexPageFirstScreenStore, memberShopIndexPageTopicStore },
  memberShopIndexPageWatchers,
);

test('the slice keeps the member shop; other shops only get a callback', async () => {
  shop.dispatch(actions.firstScreen_requestStart());
  await shop.settle();
  const kept = shop.state().memberShopIndexPageFirstScreenStore;
  expect(kept).toMatchObject({ statusCode: '2', isLoading: false });
  expect(kept.responseData.Adverts).toHaveLength(3);

  shop.dispatch(
    actions.firstScreen_requestStart({ type: 4, callBackSuccessFn: shop.logCall('cross-border') }),
  );
  await shop.settle();
  expect(shop.actionLog().at(-1)).toEqual([
    'cross-border',
    expect.objectContaining({ Adverts: expect.anything() }),
  ]);
  await shop.fault({ path: '/product/index', drop: true });
  shop.dispatch(actions.firstScreen_requestStart({ type: 3, callBackFailFn: shop.logCall('fail') }));
  await shop.settle();
  expect(shop.actionLog().at(-1)).toEqual(['fail', '请求失败']);
  expect(shop.state().memberShopIndexPageFirstScreenStore.responseData).toBe(kept.responseData);
});

test('series load until a response has none', async () => {
  const send = (pageIndex: number) =>
    actions.topic_requestStart({
      pageIndex,
      callBackSuccessFn: shop.logCall('page'),
      callBackFailFn: shop.logCall('fail'),
    });
  shop.dispatch(send(1));
  await shop.settle();
  expect(shop.actionLog().at(-1)).toEqual(['page', expect.objectContaining({ PageIndex: 1, PageCount: 4 })]);
  expect(shop.state().memberShopIndexPageTopicStore).toMatchObject({ pageNo: 2, showFoot: 2 });

  shop.dispatch(send(9));
  await shop.settle();
  expect(shop.actionLog().at(-1)).toEqual(['page', undefined]);
  expect(shop.state().memberShopIndexPageTopicStore.showFoot).toBe(3);

  await shop.fault({ path: 'GetIndexTopicCategory', status: 500 });
  shop.dispatch(send(2));
  await shop.settle();
  expect(shop.actionLog().at(-1)).toEqual(['fail', '请求失败']);
});
