/*
 * Runs the product watchers and workers against a test shop and checks which callbacks a page
 * would receive. Most checks go through `received`, which dispatches one action, waits for the
 * shop to settle and returns what was logged after it. Injected faults replace or drop a reply, to
 * reach failures that ordinary requests don't produce.
 */
import { wineNamed } from '@standin/mall/seed/wines';
import type { Action } from 'redux';
import { expect, test } from 'vitest';
import { testShop } from '@/store/kit/testShop';
import { productDetailActions as actions } from './actions';
import { productDetailWatchers } from './watchers';

const shop = testShop({}, productDetailWatchers);
/**
 * Both callbacks write to the same log as the dispatched actions, as arrays that start with the
 * given label.
 */
const callbacks = () => ({
  callBackSuccessFn: shop.logCall('success'),
  callBackFailFn: shop.logCall('fail'),
});
/**
 * Kept apart from `callbacks` because it adds a log entry of its own, which tests of the outcome
 * alone would have to expect.
 */
const callBackIsRequestingFn = () => shop.logCall('requesting')();

/** The callbacks that a request ends up calling. */
const received = async (input: Action) => {
  // The dispatched action is itself logged first, so the slice starts one entry after the old
  // length. With 4 entries before, the action has index 4 and the result begins at index 5. An
  // input whose worker put further actions would show those here too.
  const before = shop.actionLog().length;
  shop.dispatch(input);
  await shop.settle();
  return shop.actionLog().slice(before + 1);
};

test('a product is found by its shop and id, by its id, and by its vintage', async () => {
  // The order matters: the requesting callback must run before the success callback.
  const found = [
    ['requesting'],
    ['success', expect.objectContaining({ Id: 1001, Year: 2009, IsPublished: true })],
  ];
  const byShop = { productId: 1001, productType: 1, storeId: 0, urlQueryParams: 'buyCode=A1&x=2' };
  // The wine's guid is looked up in the seed by name, and together with the year 2009 it must lead
  // to the same product, 1001.
  const byVintage = { wineGuid: wineNamed('拉菲古堡').guid, year: 2009 };
  for (const input of [
    actions.productDetail_requestStart({ ...byShop, ...callbacks(), callBackIsRequestingFn }),
    actions.productDetailById_requestStart({ productId: 1001, ...callbacks(), callBackIsRequestingFn }),
    actions.productDetailByGuidAndYear_requestStart({ ...byVintage, ...callbacks(), callBackIsRequestingFn }),
  ])
    expect(await received(input)).toEqual(found);
  // Only the first of the three inputs uses shop, type and link query together, so this checks
  // that `loadProduct` passes each of them on under the right name.
  const [request] = await shop.requests('GetProductInfo');
  expect(request?.body).toEqual({ id: 1001, type: 1, storeId: 0, urlQueryParams: 'buyCode=A1&x=2' });
});

// Two product requests run at once, so the cancel must stop both 1001 and 1002, not just the
// latest. 1003 was requested by id, which has its own cancel action, and must still arrive.
test('a cancel stops its own requests and no others', async () => {
  shop.dispatch(actions.productDetail_requestStart({ productId: 1001, ...callbacks() }));
  shop.dispatch(actions.productDetail_requestStart({ productId: 1002, ...callbacks() }));
  shop.dispatch(actions.productDetailById_requestStart({ productId: 1003, ...callbacks() }));
  shop.dispatch(actions.productDetail_requestCancel());
  await shop.settle();
  // Callback entries are arrays and actions are objects, so the filter leaves the callbacks. It
  // reads the whole log, which therefore must not hold callbacks from earlier tests.
  expect(shop.actionLog().filter(Array.isArray)).toEqual([
    ['success', expect.objectContaining({ Id: 1003 })],
  ]);
  // The watcher must outlive the cancel: a new request for a cancelled product gets its single
  // answer again.
  expect(
    await received(actions.productDetail_requestStart({ productId: 1001, ...callbacks() })),
  ).toHaveLength(1);
});

// Each row holds the path to disturb, the expected message and a function that builds the action.
// The function lets every dispatch have a fresh action. Messages with and without the exclamation
// mark are different texts in the workers, so the mark is part of the check.
test.each([
  [
    'GetProductInfo',
    '请求商品数据失败',
    () => actions.productDetail_requestStart({ productId: 7, ...callbacks() }),
  ],
  [
    'GetProductPromotions',
    '获取商品优惠信息失败!',
    () => actions.productPromotions_requestStart({ productId: 7, type: 1, ...callbacks() }),
  ],
  [
    'GetAllGradeAndAward',
    '请求历年评价数据失败',
    () => actions.productAllGradeAndAward_requestStart({ productId: 7, ...callbacks() }),
  ],
  [
    'GetCombinationRelated',
    '获取关联商品列表失败!',
    () =>
      actions.combinationRelatedProductList_requestStart({
        combinationProductId: 1001,
        type: 1,
        ...callbacks(),
      }),
  ],
  [
    'StoreProduct',
    '收藏失败',
    () =>
      actions.productFavoriteOrCancel_requestStart({
        productId: 1001,
        productType: 1,
        action: true,
        ...callbacks(),
      }),
  ],
])('%s fails with its own message, rejected or dropped', async (path, words, input) => {
  // No fault is set yet, so this failure comes from the shop's own answer; the second one comes
  // from a dropped reply.
  expect(await received(input())).toEqual([['fail', words]]);
  await shop.fault({ path, drop: true });
  expect(await received(input())).toEqual([['fail', words]]);
});

// Logs in first, since favourites belong to a member. Setting comes before clearing, so the second
// round starts from a marked product and each round changes something.
test('a favourite is set and cleared, and the product record follows', async () => {
  await shop.logIn();
  for (const action of [true, false]) {
    const mark = { productId: 1001, productType: 1, action, ...callbacks() };
    expect(await received(actions.productFavoriteOrCancel_requestStart(mark))).toEqual([['success', action]]);
    expect(await received(actions.productDetail_requestStart({ productId: 1001, ...callbacks() }))).toEqual([
      ['success', expect.objectContaining({ isStoreProductOfUser: action })],
    ]);
  }
});

// The columns are product, code, whether it is a code for buying again, fault and the one expected
// callback. An empty server message must reach the page as it is, while a missing reply gets the
// worker's own text.
test.each([
  ['an invitation', 2007, 'GRAPE888', false, {}, ['success', undefined]],
  ['a wrong invitation', 2007, 'GRAPE', false, {}, ['fail', '邀请码无效']],
  ['a code for buying again', 2004, 'AGAIN024', true, {}, ['success', { quantity: 6 }]],
  ['a refusal without a word', 2007, 'GRAPE888', false, { body: { ResultMessage: '' } }, ['fail', '']],
  ['no reply', 2004, 'AGAIN024', true, { drop: true }, ['fail', '检验失败']],
])('purchase code: %s', async (_, productId, CDKey, IsOnlyTwiceCDkeyBuy, fault, outcome) => {
  // An empty fault object means the row runs undisturbed.
  if (Object.keys(fault).length) await shop.fault({ path: '/Product/Check', ...fault });
  const check = { productId, CDKey, IsOnlyTwiceCDkeyBuy, ...callbacks() };
  expect(await received(actions.productCheckCDKey_requestStart(check))).toEqual([outcome]);
});

test('the storehouse stops a purchase only with a reason', async () => {
  const check = (quantity: number) =>
    received(actions.checkProductStoreHouse_requestStart({ productId: 2005, quantity, ...callbacks() }));
  // The success callback gets no argument here, hence an entry with the label alone.
  expect(await check(1)).toEqual([['success']]);
  expect(await check(500)).toEqual([['fail', expect.stringContaining('保税仓现有')]]);
  // Neither fault gives a reason, one having an empty message and the other no reply, so 500
  // bottles now pass although they were refused above.
  await shop.fault({ path: 'CheckProductStoreHouse', body: { ResultState: false, ResultMessage: '' } });
  await shop.fault({ path: 'CheckProductStoreHouse', drop: true });
  expect([await check(500), await check(500)]).toEqual([[['success']], [['success']]]);
  // The check passes no `type`, yet the request carries '1': the default is filled in below the
  // worker.
  expect((await shop.requests('CheckProductStoreHouse'))[0]?.body).toEqual({
    id: 2005,
    quantity: 1,
    type: '1',
  });
});

test('a wine has its grades by vintage, and a bundle its bottles', async () => {
  const wine = { productId: 2001, ...callbacks(), callBackIsRequestingFn };
  expect(await received(actions.productAllGradeAndAward_requestStart(wine))).toEqual([
    ['requesting'],
    ['success', { TastingNoteModels: expect.any(Array), AwardModels: expect.any(Array) }],
  ]);
  const bundle = { combinationProductId: 2008, type: 1, ...callbacks() };
  const [answer] = await received(actions.combinationRelatedProductList_requestStart(bundle));
  // The sum counts bottles and the list counts products, so 4 bottles fit in 3 rows. Matching on
  // `length` checks the number of rows without fixing their contents.
  expect(answer).toEqual([
    'success',
    { SumCount: 4, CombinationRelatedProductModelList: expect.objectContaining({ length: 3 }) },
  ]);
});
