import { beforeEach, expect, test, vi } from 'vitest';
import { LoadDataStateCode } from '../../constants/LoadDataStateCode';
import { TabIndexType } from '../../constants/TabIndexType';
import {
  activateHkWineCouponsByCdkStartCreator,
  getHkCouponsByAccountStart,
  getHkWineCouponRecordsStartCreator,
  getHkWineCouponsCountStartCreator,
  presentHkCouponStart,
} from '../coupon/actions';
import { testHkShop } from '../kit/testHkShop';
import {
  addProductToCartActionStartCreate,
  requstCartTapNumActionStartCreate,
  requstUpDataCartTapInitialPageActionCreate,
  shoppingCartActions,
} from './actions';

const shop = testHkShop();
const { call, callPair, state } = shop;
const {
  getCartDataStart,
  deleteProductsStart,
  deleteSingleProductStart,
  updateCartModel,
  updateProductQuantityStart,
} = shoppingCartActions;

const loadCart = () => shop.run(getCartDataStart({ type: 'SPOT', isPage: false }));
const cart = () => state().shoppingCartStore.spotCart;

beforeEach(async () => {
  await shop.logIn();
  await loadCart();
});

test('ticks and total survive a reload that brings a new row', async () => {
  const cartModel = cart().cartModel.clone();
  cartModel.updateAllProductsCheckState(true);
  shop.dispatch(updateCartModel({ cartModel }));
  const added = await call(addProductToCartActionStartCreate, {
    params: { saleProductId: 8012, quantity: 2 },
  });
  await loadCart();
  expect(added.object).toBe(15);
  expect(cart().cartModel).toMatchObject({ totalPrice: '1067.80', isAllChecked: false });
  expect(cart().cartModel.productList.map(row => row.isChecked)).toEqual([false, true, true, true]);
});

test('a quantity that is refused has failed, and one without a response may have been set', async () => {
  const update = () => call(updateProductQuantityStart, { params: { saleProductId: 8017, quantity: 4 } });
  expect(await update()).toEqual({ code: 10002, message: '仅剩2瓶' });
  await shop.fault({ path: 'addShoppingCart', drop: true });
  expect(await update()).toEqual({
    code: 100002,
    message: '网络请求出错,请重试',
    isOutcomeUnknown: true,
  });
});

test.each([
  [{ body: { code: 10002, message: '系统繁忙' } }, '系统繁忙'],
  [{ status: 404 }, '请求地址有误'],
  [{ status: 500 }, '请求服务器失败'],
])('rows stay when a deletion or a reload meets %j', async (fault, message) => {
  const callbackError = vi.fn();
  await shop.fault({ path: 'shoppingCart', times: 2, ...fault });
  await shop.run(deleteSingleProductStart({ id: 11, cartType: 'SPOT', callbackError }));
  await loadCart();
  expect(callbackError).toHaveBeenCalledWith(message);
  expect(cart()).toMatchObject({
    loadDataStateCode: LoadDataStateCode.NetworkError,
    cartModel: { productList: { length: 3 } },
  });
});

test('a deletion reaches the store before its callback; the cart then opens on the next tab with rows', async () => {
  const rowsSeen = await new Promise(resolve =>
    shop.dispatch(
      deleteProductsStart({
        idList: '11,12,13',
        cartType: 'SPOT',
        callbackSuccess: () => resolve(cart().cartModel.productList),
      }),
    ),
  );
  expect(rowsSeen).toEqual([]);
  await shop.run(requstCartTapNumActionStartCreate());
  shop.dispatch(requstUpDataCartTapInitialPageActionCreate());
  expect(state().cartTapNumStore.InitialPage).toBe(TabIndexType.FCL);
});

test('a coupon leaves the list only when the friend got it, and typed text can’t change the request', async () => {
  const coupons = () => state().couponStore.usableCouponsRequest;
  const load = (page: number) =>
    shop.run(getHkCouponsByAccountStart({ couponState: 'unuse', page, size: 10 }));
  await load(1);
  const give = (username: string) =>
    callPair(presentHkCouponStart, { couponId: coupons().couponList[0]!.linkId!, username });
  expect((await give('13800138001#&id=1')).message).toBe('该用户不存在');
  expect(coupons().couponList).toHaveLength(4);
  await give('13800138001');
  await shop.settle();
  expect(coupons().couponList).toHaveLength(3);

  await shop.logIn('13800138001');
  await load(1);
  expect(coupons()).toMatchObject({ state: LoadDataStateCode.LoadSuccess, couponList: { length: 10 } });
  await load(2);
  expect(coupons()).toMatchObject({
    state: LoadDataStateCode.NoData,
    pageIndex: 2,
    couponList: { length: 14 },
  });
});

test('a wine-cash code tops up the balance once', async () => {
  const redeem = async () =>
    (await callPair(activateHkWineCouponsByCdkStartCreator, { cdk: 'CASH200' })).code;
  expect([await redeem(), await redeem()]).toEqual([10001, 10002]);
  expect((await callPair(getHkWineCouponsCountStartCreator, null)).object).toBe(500);
  expect(
    (await callPair(getHkWineCouponRecordsStartCreator, { page: 2, size: 10 })).object?.content,
  ).toHaveLength(6);
});
