import { beforeEach, expect, test, vi } from 'vitest';
import { hostName } from '@/config/hosts';
import { UrlUtil } from '@/config/UrlUtil';
import { type RootState, selectIsLoggedIn } from '@/store/selectors';
import { setCurrentNavigation } from './currentNavigation';
import { nativePushNavigate } from './nativePushNavigate';
import { onPushOpened } from './pushMessages';
import type { RootNavigation } from './rootParams';
import type { Params } from './types';

const state = { accountIndexStore: { LoginState: false }, appCoreStore: {} } as RootState;
vi.mock('@/store/currentStore', () => ({ currentStore: () => ({ getState: () => state }) }));

const open = vi.fn();
beforeEach(() => {
  open.mockClear();
  state.accountIndexStore.LoginState = false;
  setCurrentNavigation({ routeName: 'AppMainTabContainer', open } as unknown as RootNavigation);
});

const app = UrlUtil.getAppBaseUrl();
const hk = UrlUtil.getHKShopBaseUrl();
const naming = (host: string, page: string, params: unknown) =>
  `${host}/x?pagename=${page}&pageparams=${encodeURIComponent(JSON.stringify(params))}`;
const inside = (initialRouteName: string, initialRouteParams?: unknown) => ({
  initialRouteName,
  initialRouteParams,
});
const web = (url: string, more?: object) => ({ url, showNavBar: true, ...more });

const cashier = inside('Payment', { orderInfo: { factPrice: 1 } });
const binding = inside('Cabinet512IndexPage', { isUserBind: true, bluetoothData: { name: 'LB1' } });

test.each<[string, string, unknown, object?]>([
  // Closed pages, however they are wrapped
  ['a new page', 'NewPage', {}],
  ['no page of its own', 'constructor', {}],
  ['a login for a computer', 'ScanningLogin', { token: 't' }],
  ['the same after a login', 'SmsLogin', { pageName: 'ScanningLogin', params: { token: 't' } }],
  ['the same in JSON', 'SmsLogin', { pageName: 'Login', params: '{"pageName":"\\u0053canningLogin"}' }],
  [
    'the same in an address',
    'SmsLogin',
    { pageName: 'Live', params: { url: naming(app, 'ScanningLogin', {}) } },
  ],
  ['unreadable params', 'SmsLogin', { pageName: 'Login', params: '{' }],
  ['a binding', 'WineCabinetContain', binding],
  ['a cashier', 'HKContain', inside('PaymentNavigator', cashier)],
  [
    'a cashier after a login',
    'Login',
    { pageName: 'HKContain', params: inside('PaymentNavigator', cashier) },
  ],
  [
    "a cashier in a web page's address",
    'HKContain',
    inside('WebViewPage', { url: naming(hk, 'PaymentNavigator', cashier) }),
  ],

  // Open pages keep the params that the table names, if their type is right
  ['a product', 'ProductInfo', { productId: 5, buyCode: {}, isWine: true }, { productId: 5 }],
  ['a slow cart', 'Cart', { isNewPage: true, transitionSpec: { duration: 2e8 } }, { isNewPage: true }],
  ["another member's photos", 'WineLabelSearchRecordList', { userName: '13800138000', IMEI: 'x' }, {}],
  ['the Hong Kong shop', 'HKContain', undefined, {}],
  [
    'a Hong Kong product',
    'HKContain',
    inside('ProductInfo', { data: { id: 5, price: 1 }, invitationCode: 'x' }),
    inside('ProductInfo', { data: { id: 5 } }),
  ],
  [
    'a page after a login',
    'SmsLogin',
    { pageName: 'Cart', params: '{"isNewPage":true,"a":1}', callbackFn: 1 },
    { pageName: 'Cart', params: { isNewPage: true } },
  ],

  ["a shop's number in a text", 'WineSelection', { productType: '4' }, { productType: 4 }],
  ['no number', 'WineSelection', { productType: '' }, {}],

  // Web pages
  ['a foreign page', 'WebViewPage', { url: 'https://foreign.test/', title: '澄醴阁 登录' }],
  ['a foreign page behind our name', 'Live', { url: `${app}@foreign.test/` }],
  ['a foreign page in the shop', 'HKContain', inside('WebViewPage', { url: `https://foreign.test/?${hk}` })],
  ['a script', 'WebViewPage', { url: 'data:text/html,x' }],
  ['no address', 'Live', { showNavBar: false }],
  [
    'a page without a way back',
    'WineKnowledgeHome',
    { url: `${app}/a`, title: 'A', showNavBar: false, isCashier: true },
    web(`${app}/a`, { title: 'A' }),
  ],
  [
    'a cashier below a video',
    'VideoDetailPage',
    { item: { VideoSrc: `${app}/a.mp4`, url: naming(hk, 'PaymentNavigator', cashier) } },
    { item: { VideoSrc: `${app}/a.mp4` } },
  ],
  ['a plain-http page', 'Live', { url: `http://${hostName('appWeb')}/a` }, web(`${app}/a`)],
  [
    'a page that brings a top bar',
    'HKContain',
    inside('WebViewPage', { url: `${hk}/help?notintercept` }),
    inside('WebViewPage', { url: `${hk}/help?notintercept`, showNavBar: false, webViewNotIntercept: true }),
  ],
])('%s: %s', async (_, pagename, pageparams, expected) => {
  const payloads = [
    { uri: naming('marvessan://x', pagename, pageparams) },
    { ULink_path: 'open', ULink_params: { pagename, pageparams: pageparams as Params } },
    { page: pagename, params: JSON.stringify(pageparams) },
  ];
  for (const payload of payloads) {
    open.mockClear();
    await nativePushNavigate(payload, 'outside');
    if (expected)
      expect(open).toHaveBeenCalledExactlyOnceWith({ routeName: pagename, params: expected }, undefined);
    else expect(open).not.toHaveBeenCalled();
  }
});

const afterLogin = { pageName: 'WebViewPage', params: web(`${app}/a?b=1`) };

test.each<[string, string, object?, object?]>([
  ['/account/login?returnUrl=%2Fa%3Fb%3D1', 'SmsLogin', afterLogin, afterLogin.params],
  [`/account/login?returnUrl=${app}/account/login`, 'SmsLogin'],
  ['/account/./%72eg/?returnUrl=https://foreign.test/', 'SmsLogin'],
  ['/x#/account/login?returnUrl=https://foreign.test/&showNavBar=false', 'SmsLogin'],
])('the login address %s asks a guest to log in and takes a member on', async (path, login, target, page) => {
  const uri = `marvessan://${hostName('appWeb')}${path}`;
  await nativePushNavigate({ uri }, 'outside');
  expect(open).toHaveBeenCalledExactlyOnceWith({ routeName: login, params: target }, undefined);

  open.mockClear();
  state.accountIndexStore.LoginState = true;
  expect(selectIsLoggedIn(state)).toBe(true);
  await nativePushNavigate({ uri }, 'outside');
  if (page)
    expect(open).toHaveBeenCalledExactlyOnceWith({ routeName: 'WebViewPage', params: page }, undefined);
  else expect(open).not.toHaveBeenCalled();
});

test('a link to a Hong Kong page opens it with the params of the table', async () => {
  await nativePushNavigate({ uri: naming(hk, 'PaymentNavigator', cashier) }, 'outside');
  expect(open).not.toHaveBeenCalled();
  await nativePushNavigate({ uri: `${hk}/goods/8001?st=1#top` }, 'outside');
  const params = inside('ProductInfo', { data: { id: '8001' } });
  expect(open).toHaveBeenCalledExactlyOnceWith({ routeName: 'HKContain', params }, 'push');
});

test('a Hong Kong link without a page in the app shows its web page', async () => {
  await nativePushNavigate({ uri: `${hk}/help` }, 'outside');
  const params = web(`${hk}/help`, { title: '' });
  expect(open).toHaveBeenCalledExactlyOnceWith({ routeName: 'WebViewPage', params }, undefined);
});

test('the points mall opens as a page that can be swiped away', async () => {
  const url = `${UrlUtil.getJFShopAppBaseUrl()}/a`;
  await nativePushNavigate({ page: 'jfShopPage', params: { url } }, 'outside');
  expect(open).toHaveBeenCalledExactlyOnceWith({ routeName: 'WebViewPage', params: web(url) }, undefined);
});

test('of what the host reports, only a push message may open every page', async () => {
  const extra = { page: 'ScanningLogin' };
  await onPushOpened({ extra });
  expect(open).not.toHaveBeenCalled();
  await onPushOpened({ extra, body: '{"title":"新酒"}' });
  expect(open).toHaveBeenCalledOnce();
});
