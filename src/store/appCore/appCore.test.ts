/*
 * Checks how the app's configuration and update file are fetched and kept. The first tests fold
 * replies straight through the reducer, without a request. The others dispatch start actions to a
 * test shop and compare the callbacks, the slice and the paths that were requested.
 */
import { expect, test } from 'vitest';
import { testShop } from '@/store/kit/testShop';
import { shopHelper } from '@/utils/shopHelper';
import { type AppInitConfigReply, appCoreActions, appUpdateInfoActions } from './actions';
import { appCoreStore, initialState } from './reducer';
import { localAppIndexTabItems, type MainTabItem } from './tabItems';
import { appCoreWatchers } from './watchers';

const shop = testShop({ appCoreStore }, appCoreWatchers);
const callbacks = () => ({
  callBackSuccessFn: shop.logCall('success'),
  callBackFailFn: shop.logCall('fail'),
});

/**
 * Copying a built-in tab fills in the remaining fields, so that only the number and the label
 * differ.
 */
const item = (Id: number, TabBarLabel: string): MainTabItem => ({
  ...localAppIndexTabItems.TwoTabItem,
  Id,
  TabBarLabel,
});
/**
 * Each reply is applied to the slice that the one before it left, starting from the built-in tabs.
 */
const after = (...replies: Partial<AppInitConfigReply>[]) =>
  replies.reduce(
    (slice, reply) =>
      appCoreStore(slice, appCoreActions.AppInitConfig_requestSuccess({ ResultState: true, ...reply })),
    initialState,
  );

test('a tab is replaced whole, and only by a newer one', () => {
  const { appIndexTabItemsV8, shopMainCenterTabItemV3 } = after(
    { appMainTabItems: { OneTabItem: item(1, '同版'), TwoTabItem: item(3, '新福利') } },
    { appMainTabItems: { TwoTabItem: item(2, '旧福利') }, shopMainCenterTabItem: item(2, '中间') },
  );
  // `OneTabItem` came with Id 1, which isn't above the built-in one, so it stays. `TwoTabItem`
  // went to 3 and then ignored the later 2.
  expect(appIndexTabItemsV8).toEqual({ ...localAppIndexTabItems, TwoTabItem: item(3, '新福利') });
  expect(localAppIndexTabItems.TwoTabItem.TabBarLabel).toBe('会员福利');
  expect(shopMainCenterTabItemV3.TabBarLabel).toBe('中间');
});

// Every case starts with the key 'old' and one-key login off. A reply that leaves the switch out
// therefore turns it on again, and so does the text 'false', because only the boolean false turns
// it off.
test.each([
  ['a key', { ShanYanSecretKey: 'k' }, { ShanYanSecretKey: 'k', isEnableShanYanSdk: true }],
  ['an empty key', { ShanYanSecretKey: '' }, { ShanYanSecretKey: null }],
  ['one-key login off', { IsEnableShanYanSdk: false }, { isEnableShanYanSdk: false }],
  ['the same as text', { IsEnableShanYanSdk: 'false' }, { isEnableShanYanSdk: true }],
])('the configuration contains %s', (_, reply, slice) =>
  expect(after({ ShanYanSecretKey: 'old', IsEnableShanYanSdk: false }, reply)).toMatchObject(slice),
);

test('the configuration request is signed, and the screen gets the whole response', async () => {
  const timestamp = 1_700_000_000_000;
  const md5Code = shopHelper.getShopApiMd5SignStr(timestamp);
  const send = (code: string) =>
    shop.dispatch(appCoreActions.AppInitConfig_requestStart({ timestamp, md5Code: code, ...callbacks() }));
  send(md5Code);
  await shop.settle();
  const held = shop.state().appCoreStore;
  expect(held.ShanYanSecretKey).toBeTruthy();
  send('WRONG');
  await shop.settle();
  // `toBe` compares identity: a refused request must leave the very same slice object, not an
  // equal copy.
  expect(shop.state().appCoreStore).toBe(held);
  expect(shop.actionLog().filter(Array.isArray)).toEqual([
    ['success', expect.objectContaining({ ShanYanSecretKey: held.ShanYanSecretKey })],
    ['fail'],
  ]);
});

test('the update file of the app, that of the cabinet, and none', async () => {
  const send = async (module?: 'winecabinet') => {
    shop.dispatch(appUpdateInfoActions.appUpdateInfo_requestStart({ module, ...callbacks() }));
    await shop.settle();
  };
  await send();
  await send('winecabinet');
  // The fault makes the third request fail, yet its path is still among those recorded below.
  await shop.fault({ path: '/app/update_', status: 404 });
  await send();
  const file = expect.objectContaining({ serverVersion: expect.any(String) });
  expect(shop.actionLog().filter(Array.isArray)).toEqual([['success', file], ['success', file], ['fail']]);
  expect((await shop.requests('/app/update_')).map(({ path }) => path)).toEqual([
    '/app/update_Android.json',
    '/app/update_winecabinet_module_Android.json',
    '/app/update_Android.json',
  ]);
});
