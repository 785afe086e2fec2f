/*
 * Follows category requests from the action to the store, then checks the series menus made from
 * the initial state. A success replaces the table of the requested type before the caller is
 * called, while type 1 ends in the account index slice. A failure changes the status and the error
 * message only.
 */
import { expect, test } from 'vitest';
import { accountIndexStore } from '@/store/accountIndex/reducer';
import { testShop } from '@/store/kit/testShop';
import { categoryActions } from './actions';
import { categoryStore, initialState } from './reducer';
import { seriesMenu } from './seriesMenu';
import { categoryWatchers } from './watchers';

/**
 * The account index reducer takes part because the type 1 reply is put as one of its actions.
 */
const shop = testShop({ categoryStore, accountIndexStore }, categoryWatchers);
const send = (type: number) =>
  shop.dispatch(categoryActions.getCategorysByType({ type, callBackSuccessFn: shop.logCall('success') }));

test.each([
  [0, 'memberShopIndexCategoryData'],
  [3, 'expectShopIndexCategoryData'],
  [4, 'overseaShopIndexCategoryData'],
  [6, 'airportShopIndexCategoryData'],
] as const)('the table of shop type %i is replaced whole, then the caller gets it', async (type, table) => {
  send(type);
  await shop.settle();
  // Splits off the requested table, so that the others can be compared with their defaults.
  const { [table]: sent, ...others } = shop.state().categoryStore;
  expect(shop.actionLog()).toEqual([
    'Category_REQUEST_START',
    `Category_REQUEST_DONE_${table}`,
    ['success', sent],
  ]);
  // The built-in tables use icon names such as 'CBEN_1855', so a URL shows that the server's table
  // has replaced them.
  expect(sent.categorys[0]!.items.row1[0]!.iconName).toMatch(/^http/);
  const { [table]: _, ...defaults } = initialState;
  expect(others).toEqual({ ...defaults, statusTip: '请求成功', statusCode: '2' });
});

test('type 1 is the menu of the member centre', async () => {
  send(1);
  await shop.settle();
  expect(shop.actionLog()[1]).toBe('accountIndex_REQUEST_DONE_accountIndexPageMenuData');
  // `toBe` asks for the very same object: not even the start action may change this slice.
  expect(shop.state().categoryStore).toBe(initialState);
});

test.each([
  ['a refusal', { body: { ResultState: false } }],
  ['no reply', { drop: true }],
])('after %s the tables stay and nobody is called', async (_, fault) => {
  await shop.fault({ path: 'GetShopConfig', ...fault });
  send(1);
  await shop.settle();
  expect(shop.actionLog()).toEqual(['Category_REQUEST_START', 'Category_REQUEST_ERROR']);
  expect(shop.state().categoryStore).toEqual({
    ...initialState,
    statusTip: '请求出错',
    statusCode: '-1',
    errorMessage: '请求失败',
  });
});

test('a success for any other type changes nothing', async () => {
  // A made-up success, so that the silence below can't come from a failed request.
  await shop.fault({ path: 'GetShopConfig', body: { ResultState: true, ResultData: { categorys: [] } } });
  send(5);
  await shop.settle();
  expect(shop.actionLog()).toEqual(['Category_REQUEST_START']);
});

test('before any reply the series menus come from the built-in tables', () => {
  const titles = (productType: number) => seriesMenu(initialState, productType).map(({ title }) => title);
  expect(seriesMenu(initialState, 3)[0]).toEqual({
    title: '全部系列',
    subtitle: '（波尔多期酒）',
    pageParams: { id: -1 },
  });
  expect(titles(3).slice(1)).toEqual([
    '1855列级庄',
    '格拉夫列级庄',
    '圣埃美隆列级',
    '波美侯名庄',
    '波尔多中级庄',
    '苏玳列级庄',
    '右岸车库酒',
  ]);
  // The built-in cross-border table has 4 + 4 + 4 + 4 + 1 series, and no '全部系列' entry comes before
  // them.
  expect(titles(4)).toHaveLength(17);
  expect(titles(4)[0]).toBe('1855列级庄');
  expect(titles(1)).toEqual(titles(0));
  // The member shop's table does contain this title, as series 0, so `seriesMenu` has to leave it
  // out.
  expect(titles(1)).not.toContain('白葡萄酒专区');
  // The airport shop's own spelling; the shared title of series 18 is '罗纳河谷'.
  expect(titles(6)).toContain('罗讷河谷');
});
