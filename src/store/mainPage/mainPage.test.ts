/*
 * Runs the home page's actions through its real reducer and watchers against a test shop, and
 * checks both the stored state and the order of actions and callbacks. The usual path is to
 * dispatch a start action, wait for settle, then read home() or the action log. Faults are set per
 * path before the dispatch they should affect. The main concern is what survives a failure, as the
 * requests differ in that: some keep the old value, some report to the callback and some stay
 * silent.
 */
import { expect, test } from 'vitest';
import { testShop } from '@/store/kit/testShop';
import { mainPageActions as actions, type TileParams } from './actions';
import type { HomeConfiguration } from './records';
import { initialState, mainPageStore } from './reducer';
import { mainPageWatchers } from './watchers';

const shop = testShop({ mainPageStore }, mainPageWatchers);
/**
 * Reads the state anew on each call, so a value taken before a dispatch can be compared with the
 * one after it.
 */
const home = () => shop.state().mainPageStore;
/**
 * Callbacks write to the same log as the actions, as ['success', data] for example, so one list
 * shows their order relative to each other.
 */
const callbacks = () => ({
  callBackIsRequestingFn: shop.logCall('requesting'),
  callBackSuccessFn: shop.logCall('success'),
  callBackFailFn: shop.logCall('fail'),
});

test('the configuration is stored before the page’s callback, and a failure keeps the old one', async () => {
  shop.dispatch(actions.requestStart(callbacks()));
  await shop.settle();
  // The page may read the store from its success callback, so DONE has to come before 'success'.
  // The requesting callback is not in the log, as this request signals its start by the DOING
  // action.
  expect(shop.actionLog()).toEqual([
    'MAINPAGE_REQUEST_START',
    'MAINPAGE_REQUEST_DOING',
    'MAINPAGE_REQUEST_DONE',
    ['success', expect.objectContaining({ MenuConfig: home().MenuConfigV3 })],
  ]);
  // The built-in menu has six entries, so nine proves that the server's menu was stored.
  expect(home().MenuConfigV3).toHaveLength(9);

  // A positive ResultState without data still counts as a failure.
  await shop.fault({ path: 'GetAPPHomeConfigV3', body: { ResultState: true } });
  shop.dispatch(actions.requestStart(callbacks()));
  await shop.settle();
  // On failure the order is reversed: the callback runs first, and the error is stored after it.
  expect(shop.actionLog().slice(-2)).toEqual([['fail'], 'MAINPAGE_REQUEST_ERROR']);
  expect(home()).toMatchObject({ statusCode: '-1', errorMessage: '请求失败' });
  // Still nine, so a failure neither empties the menu nor brings back the built-in six.
  expect(home().MenuConfigV3).toHaveLength(9);
});

test.each<[string, object, object]>([
  ['empty values keep what there is', { shareTitle: '', appHomeTopSwiperIntervalTime: 0 }, {}],
  ['an empty menu is a menu', { MenuConfig: [] }, { MenuConfigV3: [] }],
  ['without a guide there is none', {}, { UnPlusFeeGuide: null }],
  ['a switch is true or false, not a text', { showHKShopQiJiuTab: 'true' }, { showHKShopQiJiuTab: false }],
])('configuration: %s', (_, sent, changed) => {
  // Calls the reducer directly, with no request. No row sends a guide, so the expected state has
  // null for it each time, and "changed" holds what differs beyond that.
  const after = mainPageStore(initialState, actions.requestSuccess(sent as HomeConfiguration));
  expect(after).toEqual({
    ...initialState,
    statusCode: '2',
    statusTip: '请求成功',
    UnPlusFeeGuide: null,
    ...changed,
  });
});

test('a network failure and a rejection keep the design; an empty one clears it', async () => {
  shop.dispatch(actions.GetAPPHomeDesign_requestStart());
  await shop.settle();
  const { mainContentList } = home();
  expect(mainContentList.designs).toHaveLength(4);

  // The first fault gives no response at all, the second an envelope that says no; both must end
  // in the fail callback.
  for (const fault of [{ drop: true }, { body: { ResultState: false, ResultMessage: '系统繁忙' } }]) {
    await shop.fault({ path: 'GetAPPHomeDesign', ...fault });
    shop.dispatch(actions.GetAPPHomeDesign_requestStart(callbacks()));
    await shop.settle();
    expect(shop.actionLog().slice(-2)).toEqual([['requesting'], ['fail']]);
    // toBe checks for the same object, so even storing an equal copy would fail here.
    expect(home().mainContentList).toBe(mainContentList);
  }

  // A body without ResultState is taken as a design, so {} replaces the stored blocks and bars.
  await shop.fault({ path: 'GetAPPHomeDesign', body: {} });
  shop.dispatch(actions.GetAPPHomeDesign_requestStart());
  await shop.settle();
  expect(home().mainContentList).toEqual({});
});

test.each<[Partial<TileParams>, string | undefined]>([
  [{ requestType: 'learnWine' }, '左岸与右岸'],
  [{ requestType: 'todayRecommend', code: 'MQJBANNER' }, undefined],
  [{ requestType: 'jfShop' }, '积分好礼'],
])('the right tile from %o', async (sent, mainTitle) => {
  // The row is spread last and so overrides the 'none', which is there to satisfy the type.
  shop.dispatch(
    actions.learnWineAdverts_requestStart({ directionType: 'right', requestType: 'none', ...sent }),
  );
  await shop.settle();
  // Three servers with different field names end up in one shape; undefined means that the banner
  // came without a main title.
  expect(home().rightTopSwiperAdverts[0]).toMatchObject({
    imgUrl: expect.stringMatching(/^https/),
    mainTitle,
  });
  // A request for the right side must leave the left one alone.
  expect(home().leftTopSwiperAdverts).toEqual([]);

  shop.dispatch(actions.learnWineAdverts_requestStart({ directionType: 'right', requestType: 'none' }));
  await shop.settle();
  expect(home().rightTopSwiperAdverts).toEqual([]);
});

test('recommended blocks are filed by their code', async () => {
  // The requests are sent without waiting in between, so each answer has to find its own field by
  // its code.
  shop.dispatch(actions.requestStart_recommend({ code: 'BZTH_D', pageSize: 6 }));
  shop.dispatch(actions.requestStart_recommend({ code: 'KJDSYHTZ', pageSize: 2 }));
  shop.dispatch(actions.requestStart_StationSystemMessage({ pageIndex: 1, pageSize: 2 }));
  await shop.settle();
  expect(home().BZTH_DModel?.Products).toHaveLength(6);
  expect(home().overseaShopSuitProductList).toHaveLength(2);
  // The page holds two messages while the sum is three: the count covers the messages beyond this
  // page too.
  expect(home().stationSystemMessageList).toHaveLength(2);
  expect(home().stationSystemMessageSumCount).toBe(3);

  const before = home();
  // An unknown code must return the very same state, not a copy, so that nothing appears to have
  // changed.
  expect(mainPageStore(before, actions.requestSuccess_recommend(null, 'OTHER'))).toBe(before);
  shop.dispatch(actions.requestSuccess_recommend(null, 'BZTH_D'));
  expect(home().BZTH_DModel).toBeNull();
});

test('each page of recommended products sends its own request', async () => {
  // "as const" keeps the three names as literals, which pageType requires.
  for (const pageType of ['appHome', 'memberShopIndex', 'overseaShopIndex'] as const)
    shop.dispatch(actions.requestStart_AIRecommendProductBySkip({ pageType, pageIndex: 2, ...callbacks() }));
  await shop.settle();
  const sent = await shop.requests('AIRecommendProductBySkip');
  // Sorted, since the test doesn't rely on the order in which the requests arrive, and put in
  // lower case so that the spelling of the path doesn't matter.
  expect(sent.map(({ path }) => path.split('/').pop()?.toLowerCase()).toSorted()).toEqual([
    'getairecommendproductbyskip',
    'getkjairecommendproductbyskip',
    'getxhairecommendproductbyskip',
  ]);
  // The page index goes out as text although the action holds a number.
  expect(sent.map(({ body }) => (body as { PageIndex: string }).PageIndex)).toEqual(['2', '2', '2']);
});

test('articles come with their page count, and any failure reaches the callback', async () => {
  shop.dispatch(actions.requestStart_mrjd({ pageIndex: 1, ...callbacks() }));
  await shop.settle();
  // slice(1) drops the start action; the rest must be the two callbacks and no success action, as
  // articles are not stored.
  expect(shop.actionLog().slice(1)).toEqual([
    ['requesting'],
    ['success', expect.objectContaining({ Count: 2 })],
  ]);
  // No response, an HTTP error and a rejection look the same to the page: one fail call with the
  // same message.
  for (const fault of [{ drop: true }, { status: 500 }, { body: { ResultState: false } }]) {
    await shop.fault({ path: 'getmrjdjson', ...fault });
    shop.dispatch(actions.requestStart_mrjd({ pageIndex: 1, ...callbacks() }));
    await shop.settle();
    expect(shop.actionLog().at(-1)).toEqual(['fail', '请求失败']);
  }
});

test('only a response removes an advert, a network failure does not', async () => {
  const send = () => actions.requestStart_GetAppPopupAd({ pageCode: 'AppHome_AdFloat', ...callbacks() });
  shop.dispatch(send());
  await shop.settle();
  expect(shop.actionLog().at(-1)).toEqual(['success', expect.objectContaining({ AdType: 2 })]);
  await shop.fault({ path: 'GetAppPopupAd', drop: true });
  shop.dispatch(send());
  await shop.settle();
  // The start action is still the last entry, so neither callback ran and the page keeps its
  // advert.
  expect(shop.actionLog().at(-1)).toBe('GetAppPopupAd_REQUEST_START');
  shop.dispatch(actions.requestStart_GetLiveAdver(callbacks()));
  await shop.settle();
  // Here a response did arrive, but without an advert, so fail runs with no message.
  expect(shop.actionLog().at(-1)).toEqual(['fail']);
});
