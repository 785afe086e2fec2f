import { expect, test } from 'vitest';
import { startParamsOfAndroid, startParamsOfIos, tabParams } from './startParams';

const push = { page: 'ProductInfo', params: { productId: 1 } };

test.each([
  [
    'a push wins',
    { UIApplicationLaunchOptionsRemoteNotificationKey: push, URLKey: 'marvessan://x' },
    { isPush: true, ...push },
  ],
  [
    'a push without a page',
    { UIApplicationLaunchOptionsRemoteNotificationKey: { params: '{}' } },
    { isPush: true, page: '', params: '{}' },
  ],
  [
    'an empty push counts as none',
    { UIApplicationLaunchOptionsRemoteNotificationKey: {}, URLKey: 'marvessan://x' },
    { uri: 'marvessan://x' },
  ],
  [
    'a shortcut',
    { UIApplicationLaunchOptionsShortcutItemKey: 'x.com.marvessan.marvessan.OverseaShop' },
    { page: 'MemberShopTabContainer', params: { initialRouteName: 'OverseaShopInex' } },
  ],
  [
    'an unknown shortcut',
    { UIApplicationLaunchOptionsShortcutItemKey: 'other', URLKey: 'marvessan://x' },
    undefined,
  ],
  ['nothing', {}, undefined],
])('iOS: %s', (_, options, answer) => expect(startParamsOfIos(options)).toEqual(answer));

test('Android always has all three', () =>
  expect(startParamsOfAndroid({ uri: 'marvessan://x' })).toEqual({
    page: '',
    params: '',
    uri: 'marvessan://x',
  }));

test.each([
  ['the first launch', undefined, false, { IsOpenSplashScreenPage: false }],
  ['a later one', { page: '', params: '', uri: '' }, true, { IsOpenSplashScreenPage: true }],
  ['a push with a page', push, true, { ...push, IsOpenSplashScreenPage: false }],
])('the tabs at %s', (_, start, hasConsent, params) => expect(tabParams(start, hasConsent)).toEqual(params));
