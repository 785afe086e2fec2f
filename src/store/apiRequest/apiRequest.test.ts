/*
 * Checks the requests in which a screen passes the API method itself, along with its callbacks.
 * The actions run through the real watchers against a test shop, and `logCall` writes each
 * callback into the same log as the actions. The tests share that one shop, and `settle` lets a
 * request finish before the next step. The last test covers only the reducer that keeps the carts.
 */
import { expect, test } from 'vitest';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import { chineseWinesActions } from '@/store/chineseWines/actions';
import { chineseWinesWatchers } from '@/store/chineseWines/watchers';
import { fastDeliveryActions, type ShopCart } from '@/store/fastDelivery/actions';
import { fastDeliveryStore } from '@/store/fastDelivery/reducer';
import { fastDeliveryWatchers } from '@/store/fastDelivery/watchers';
import { testShop } from '@/store/kit/testShop';
import { requestStart } from './actions';
import { apiRequestWatchers } from './watchers';

const shop = testShop({ fastDeliveryStore }, apiRequestWatchers, chineseWinesWatchers, fastDeliveryWatchers);
/**
 * Callback entries are arrays, which sets them apart from the dispatched actions in the log.
 */
const callbackLog = () => shop.actionLog().filter(Array.isArray);

// Three features have their own action types but must behave alike, so the same steps run for
// each.
test.each([
  ['the generic request', requestStart],
  ['Chinese wines', chineseWinesActions.GetListData_RequestStart],
  ['fast delivery', fastDeliveryActions.GetData_RequestStart],
])('%s: the screen names the operation, and only its callbacks get the result', async (_, start) => {
  const send = async () => {
    shop.dispatch(
      start(mainlandShopApi.getMyAddressList, {}, shop.logCall('success'), shop.logCall('error')),
    );
    await shop.settle();
  };
  await send();
  await shop.logIn();
  await send();
  // 0 is falsy, so the worker reports an error although `ResultState` is true. The empty list
  // below is truthy and counts as a success.
  await shop.fault({ path: 'GetMyAddress', body: { ResultState: true, ResultData: 0 } });
  await send();
  await shop.fault({ path: 'GetMyAddress', body: { ResultState: true, ResultData: [] } });
  await send();
  expect(callbackLog()).toEqual([
    ['error'],
    ['success', { List: [expect.anything(), expect.anything()] }],
    ['error'],
    ['success', []],
  ]);
  // What remains after the callbacks is one repeated entry, the start action: no success or
  // failure action follows it.
  expect(new Set(shop.actionLog().filter(step => !Array.isArray(step))).size).toBe(1);
});

test('invalid params and a throwing success callback both reach the error callback', async () => {
  const failing = () => {
    throw new Error('the page is gone');
  };
  // @ts-expect-error This operation needs a record.
  shop.dispatch(requestStart(mainlandShopApi.getMyAddressList, undefined, undefined, shop.logCall('error')));
  // The login comes after the first request, which needs none: undefined params fail inside the
  // method with a TypeError. The second needs it to get data, or `failing` would never be called.
  await shop.logIn();
  shop.dispatch(requestStart(mainlandShopApi.getMyAddressList, {}, failing, shop.logCall('error')));
  await shop.settle();
  expect(callbackLog()).toEqual([
    ['error', expect.any(TypeError)],
    ['error', new Error('the page is gone')],
  ]);
});

test('Chinese wineries and nearby shops return their pages’ data', async () => {
  const { ChineseWinesController: wines, FastDeliveryController: delivery } = mainlandShopApi;
  const requestWines = chineseWinesActions.GetListData_RequestStart;
  const requestShops = fastDeliveryActions.GetData_RequestStart;
  const centre = { lat: 31.2, lng: 121.44 };
  for (const start of [
    requestWines(wines.GetBrandInfo, { Id: 1 }, ({ Name }) => shop.logCall('winery')(Name)),
    requestWines(wines.GetChineseWineList, undefined, ({ BrandCategoryList }) =>
      shop.logCall('cellars')(
        BrandCategoryList?.slice(0, 3).map(({ Products }) => Products.map(({ Id }) => Id)),
      ),
    ),
    requestWines(wines.GetHighScoreChineseWines, { type: '2', pageIndex: 3 }, shop.logCall('past the end')),
    requestWines(wines.GetBillBoardWines, { Id: 1 }, ({ ShopWines }) =>
      shop.logCall('best')(ShopWines[0]?.Position),
    ),
    requestShops(delivery.GetFastDeliveryShopList, { pageIndex: 1, pageSize: 20, ...centre }, shops =>
      shop.logCall('near')(shops.map(({ SaleChannelId }) => SaleChannelId)),
    ),
    requestShops(
      delivery.GetFastDeliveryShopList,
      { pageIndex: 1, pageSize: 20, lat: 0, lng: 0 },
      shop.logCall('far'),
    ),
    requestShops(
      delivery.GetAllDiscountPrice,
      { cartSelectModels: [{ ProductId: 2003, Quantity: 2, CartType: 10 }] },
      ({ DiscountModel }) => shop.logCall('price')(DiscountModel),
    ),
  ]) {
    // Waiting for each request in turn keeps the callbacks in the order of the list, which the
    // expected log relies on.
    shop.dispatch(start);
    await shop.settle();
  }
  // Finding nothing is still a success: page 3 of the high scores and the shops near 0, 0 both
  // give an empty list.
  expect(callbackLog()).toEqual([
    ['winery', '贺兰云岭酒庄'],
    ['cellars', [[1088], [1089], [1090]]],
    ['past the end', []],
    ['best', 1],
    ['near', [12, 13]],
    ['far', []],
    ['price', { OriginTotalPrice: 776, DeliveryFee: 0 }],
  ]);
});

test('each nearby shop keeps one cart', () => {
  const cart = (saleChannelId: number | string, id: number): ShopCart => ({
    saleChannelId,
    productList: [{ id, buyQuantity: 1 }],
  });
  // The third cart takes the place of the first, as both have 12, and keeps its position. The text
  // '12' isn't equal to the number 12, so the fourth is added as another shop.
  const carts = [cart(12, 1), cart(13, 2), cart(12, 3), cart('12', 4)];
  for (const each of carts) shop.dispatch(fastDeliveryActions.SaveShopCartData(each));
  expect(shop.state().fastDeliveryStore.allShopCartData).toEqual([carts[2], carts[1], carts[3]]);
});
