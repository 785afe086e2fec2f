/*
 * Drives the cart's watchers, sagas and reducer against a test shop, then reads back the order of
 * actions and callbacks, the requests sent and the slice. `add` builds an add-to-cart action from
 * defaults that a test overrides field by field. Tests that need a real count or claim log in
 * first.
 */
import { expect, test, vi } from 'vitest';
import { DeviceEvents } from '@/constants/events';
import { accountIndexActions } from '@/store/accountIndex/actions';
import { testShop } from '@/store/kit/testShop';
import { eventBus } from '@/utils/eventBus';
import { type AddToCart, cartActions, getGiveCoupon_requestStart } from './actions';
import { cartStore } from './reducer';
import { cartWatchers } from './watchers';

const shop = testShop({ cartStore }, cartWatchers);
const callbacks = () => ({
  callBackSuccessFn: shop.logCall('success'),
  callBackFailFn: shop.logCall('fail'),
});
const add = (wanted: Partial<AddToCart>) =>
  cartActions.cartAddOrUpdateProductNum_requestStart({
    productId: 1041,
    cartType: 0,
    num: '2',
    isUpdate: false,
    ...callbacks(),
    ...wanted,
  });

test('a member adds two bottles, and the count follows', async () => {
  await shop.logIn();
  shop.dispatch(cartActions.cartProductSum_requestStart());
  await shop.settle();
  // The cart may already hold products, so the test compares with this number and not with a fixed
  // one.
  const before = shop.state().cartStore.cartProductSum;
  shop.dispatch(add({ spec: 0 }));
  await shop.settle();
  // Only the last four entries matter, as the log still holds the first count. The success
  // callback comes before DONE, so the screen hears of the add while the status is still DOING.
  expect(shop.actionLog().slice(-4)).toEqual([
    'cartAddOrUpdateProductNum_REQUEST_START',
    'cartAddOrUpdateProductNum_REQUEST_DOING',
    ['success'],
    'cartAddOrUpdateProductNum_REQUEST_DONE',
  ]);
  const [request] = await shop.requests('/Order/AddProductToCart');
  // The spec goes in as 0 and is sent as 1. The saga passes it on unchanged, so the shift happens
  // below it, in the API layer; `num` stays the text '2'.
  expect(request?.body).toEqual({ productId: 1041, type: 0, num: '2', isUpdate: false, spec: 1 });

  shop.dispatch(cartActions.cartProductSum_requestStart());
  await shop.settle();
  expect(shop.state().cartStore).toMatchObject({
    cartProductSum: before + 2,
    cartProductSumStatusCode: '2',
    cartAddOrUpdateProductNumStatusCode: '2',
  });
});

test('a guest has no cart; open web pages are notified before the request', async () => {
  const listening = eventBus.on(DeviceEvents.webViewGetCartNum, shop.logCall('web pages count'));
  shop.dispatch(cartActions.cartProductSum_requestStart());
  await shop.settle();
  listening.remove();
  // The saga emits the event before its first action, so web pages are told even when the count
  // then fails.
  expect(shop.actionLog()).toEqual([
    'cartProductSum_REQUEST_START',
    ['web pages count', {}],
    'cartProductSum_REQUEST_DOING',
    'cartProductSum_REQUEST_ERROR',
  ]);
  expect(shop.state().cartStore).toMatchObject({
    cartProductSum: 0,
    cartProductSumStatusCode: '-1',
    cartProductSumErrorMessage: '未登录',
  });
});

// An empty message and a lost reply both reach the screen as undefined, never as an empty text.
test.each([
  ['refused with a reason', { body: { ResultState: false, ResultMessage: '库存不足' } }, '库存不足'],
  ['refused without one', { body: { ResultState: false, ResultMessage: '' } }, undefined],
  ['no reply', { drop: true }, undefined],
])(
  'a failed add, %s: the screen is called once, then the button is enabled again',
  async (_, fault, message) => {
    await shop.fault({ path: '/Order/AddProductToCart', ...fault });
    shop.dispatch(add({}));
    await shop.settle();
    // slice(2) skips START and DOING. Comparing the whole rest shows that the fail callback runs
    // exactly once, and before the error action.
    expect(shop.actionLog().slice(2)).toEqual([['fail', message], 'cartAddOrUpdateProductNum_REQUEST_ERROR']);
    expect(shop.state().cartStore.cartAddOrUpdateProductNumStatusCode).toBe('-1');
  },
);

test('what a screen throws after a real add leaves the add done', async () => {
  // Keeps the expected error out of the test output and lets the test count it.
  const logged = vi.spyOn(console, 'error').mockImplementation(() => {});
  await shop.logIn();
  shop.dispatch(
    add({
      callBackSuccessFn: () => {
        throw new Error('the page is gone');
      },
    }),
  );
  await shop.settle();
  // An error that escaped the callback would end the saga before DONE is put and leave the status
  // at DOING.
  expect(shop.state().cartStore.cartAddOrUpdateProductNumStatusCode).toBe('2');
  expect(shop.actionLog().filter(Array.isArray)).toEqual([]);
  expect(logged).toHaveBeenCalledOnce();
});

test('a logout drops a pending count', async () => {
  await shop.logIn();
  shop.dispatch(cartActions.cartProductSum_requestStart());
  await shop.settle();
  // Without this check an empty cart would let the final 0 pass for the wrong reason.
  expect(shop.state().cartStore.cartProductSum).toBeGreaterThan(0);
  shop.dispatch(cartActions.cartProductSum_requestStart());
  // The reducer sets 0 at once, and the cancelled saga can't put the old number back afterwards.
  shop.dispatch(accountIndexActions.accountInit_LoginStateFlase());
  await shop.settle();
  expect(shop.state().cartStore.cartProductSum).toBe(0);
});

test('an offered coupon is claimed once', async () => {
  await shop.logIn();
  const claim = getGiveCoupon_requestStart({ chanelCode: 'STOCK50', ...callbacks() });
  for (let times = 0; times < 2; times++) {
    shop.dispatch(claim);
    await shop.settle();
  }
  await shop.fault({ path: '/Account/GetGiveCoupon', drop: true });
  shop.dispatch(claim);
  await shop.settle();
  // The first claim uses up the coupon, the second is refused with the server's text, and the
  // third, whose reply is dropped, gets the saga's own text.
  expect(shop.actionLog().filter(Array.isArray)).toEqual([
    ['success', expect.objectContaining({ RemainNum: 0 })],
    ['fail', '您已经领取过了'],
    ['fail', '发生错误'],
  ]);
});
