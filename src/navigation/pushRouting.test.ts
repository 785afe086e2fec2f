import { beforeEach, expect, test, vi } from 'vitest';
import { hostName } from '@/config/hosts';
import { DeviceEvents } from '@/constants/events';
import { eventBus } from '@/utils/eventBus';
import { setCurrentNavigation } from './currentNavigation';
import { type HKJumpData, nativeHKPushNavigate } from './nativeHKPushNavigate';
import { nativePushNavigate, type PushPayload } from './nativePushNavigate';
import { onPushOpened, onPushReceived } from './pushMessages';
import type { RootNavigation } from './rootParams';

const open = vi.fn();
const navigationOf = (routeName: string) => ({ routeName, open }) as unknown as RootNavigation;

beforeEach(() => {
  open.mockClear();
  setCurrentNavigation(navigationOf('AppMainTabContainer'));
});

const app = hostName('appWeb');
const hk = `https://${hostName('hkWeb')}`;
const knowledge = { url: `https://${hostName('knowledge')}`, title: '红酒知识', showNavBar: true };
const webPage = (url: string) => ({ url, title: '', showNavBar: true });

test.each<[string, PushPayload | undefined, string?, object?]>([
  ['nothing', undefined],
  ['neither page nor link', { params: '{}' }],
  ['a page', { page: 'ProductInfo', params: '{"productId":1}' }, 'ProductInfo', { productId: 1 }],
  ['the page that is there', { page: 'AppMainTabContainer' }],
  ['parameters that are not JSON', { page: 'ProductInfo', params: '{' }],
  ['the knowledge site', { page: 'WineKnowledgeHome', params: '' }, 'WineKnowledgeHome', knowledge],
  ['a part of it', { page: 'WineKnowledgeHome', params: { url: 'x' } }, 'WineKnowledgeHome', { url: 'x' }],
  [
    'a tab of the member shop',
    { page: 'MemberShopTabContainer', menuType: 'OverseaShopInex' },
    'MemberShopTabContainer',
    { initialRouteName: 'OverseaShopInex' },
  ],
  [
    'a web page that is a page of the app',
    { page: 'WebViewPage', params: { url: `https://${app}/cart` } },
    'Cart',
    { isNewPage: true },
  ],
  [
    'any other web page',
    { page: 'WebViewPage', params: { url: 'https://a.example/' } },
    'WebViewPage',
    { url: 'https://a.example/' },
  ],
  ['a web page without effect', { page: 'WebViewPage', params: { url: '#' } }],
  ['an app link without a target', { uri: 'marvessan://' }],
  ['an app link', { uri: `marvessan://${app}/search/3` }, 'Search', { productType: 3 }],
  ['a link to the shop', { uri: `MARVESSAN://${app}/about` }, 'WebViewPage', webPage(`https://${app}/about`)],
  ['a link elsewhere that names the shop', { uri: `marvessan://evil.example/?x=${app}` }],
  ['a link of another kind', { uri: `ftp://${app}/about` }],
  [
    'a universal link',
    { ULink_path: '/x', ULink_params: { pagename: 'Privacy', pageparams: '{"a":1}' }, uri: 'x' },
    'Privacy',
    { a: 1 },
  ],
  ['the way back from WeChat', { IsUniversalLink: true, uri: `https://${hostName('image')}/app/wx1/?cart` }],
  ['the result of a payment', { payResultNotify: 'other', page: 'Privacy' }],
])('a push with %s', async (_, payload, routeName, params) => {
  await nativePushNavigate(payload, 'retailer');
  if (routeName) expect(open).toHaveBeenCalledExactlyOnceWith({ routeName, params });
  else expect(open).not.toHaveBeenCalled();
});

test('an Alipay result is passed on', async () => {
  const heard = vi.fn();
  const { remove } = eventBus.on(DeviceEvents.GZUNPay_Alipay, heard);
  await nativePushNavigate({ payResultNotify: 'GZUN_Alipay', errCode: '0', errStr: 'ok' }, 'retailer');
  remove();
  expect(heard).toHaveBeenCalledExactlyOnceWith({
    type: 'GZUNPay_Alipay.Resp',
    errCode: '0',
    errStr: 'ok',
  });
  expect(open).not.toHaveBeenCalled();
});

const web = (url: string, more: object) => ({ url, ...more });
const inQuery = (page: string, params: object, more = '') =>
  `${hk}/x?pagename=${page}&pageparams=${encodeURIComponent(JSON.stringify(params))}${more}`;

test.each<[HKJumpData, string?, object?]>([
  [{}],
  [
    { jumpPageName: 'OrderListPage', jumpPageParams: { orderState: 'ALL' } },
    'OrderListPage',
    { orderState: 'ALL' },
  ],
  [{ appRnUrl: 'saleProduct|酒|5' }, 'ProductInfo', { data: { id: '5', productName: '酒' } }],
  [{ appRnUrl: 'saleProduct|酒|' }],
  [{ appRnUrl: 'activite|A1' }, 'ActivityPage', { activiteCode: 'A1' }],
  [{ appRnUrl: 'web|https://a.example' }, 'WebViewPage', { url: 'https://a.example' }],
  [{ LinkURL: `${hk}/Oversea` }, 'BoxWineList'],
  [{ LinkURL: `${hk}/oversea/1` }],
  [{ LinkURL: `${hk}/future` }, 'HKQijiuIndex'],
  [{ LinkURL: `${hk}/spotTopicList/12/x` }, 'SpotWineList', { topicCategory: '12' }],
  [
    { LinkURL: 'app://hkshop/topicWithoutHead/newPro/新品/上线' },
    'PushPageTwoColumnWithoutHeader',
    { pushType: 'newPro', headerTitle: '新品/上线' },
  ],
  [{ LinkURL: `${hk}/suitgoods/7?a=1` }, 'ProductInfo', { data: { id: '7' } }],
  [{ LinkURL: `${hk}/activiteList/A1?a=1` }, 'ActivityPage', { activiteCode: 'A1' }],
  [{ LinkURL: `${hk}/recommend/%E9%85%92?a=1` }, 'Recommend', { headerTitle: '%E9%85%92' }],
  [{ LinkURL: inQuery('CouponPage', { a: 1 }) }, 'CouponPage', { a: 1 }],
  [{ LinkURL: `${hk}/x?pagename=CouponPage&pageparams={` }],
  [
    { LinkURL: `${hk}/help?notintercept` },
    'WebViewPage',
    web(`${hk}/help?notintercept`, { showNavBar: false, webViewNotIntercept: true }),
  ],
  [{ LinkURL: `https://evil.example/?notintercept&x=${hk}` }],
  [{ LinkURL: hk }],
  [
    { jumpPageName: 'WebViewPage', jumpPageParams: { url: `${hk}/goods/5` } },
    'ProductInfo',
    { data: { id: '5' } },
  ],
  [
    { jumpPageName: 'WebViewPage', jumpPageParams: { url: 'https://a.example' } },
    'WebViewPage',
    { url: 'https://a.example' },
  ],
])('Hong Kong: %j', (data, initialRouteName, initialRouteParams) => {
  expect(nativeHKPushNavigate(data)).toBe(!!initialRouteName);
  if (!initialRouteName) expect(open).not.toHaveBeenCalled();
  else
    expect(open).toHaveBeenCalledExactlyOnceWith(
      { routeName: 'HKContain', params: { initialRouteName, initialRouteParams } },
      'push',
    );
});

test('the Hong Kong shop replaces a page, but never the tabs', () => {
  const page = navigationOf('WebViewPage');
  const ways = () => open.mock.calls.map(([, how]) => how);
  const link = { LinkURL: inQuery('WebViewPage', { url: 'x' }, '&webviewnotintercept=true') };
  expect(nativeHKPushNavigate(null, true, page)).toBe(true);
  expect(nativeHKPushNavigate(link, false, page)).toBe(true);
  expect(nativeHKPushNavigate(null, true)).toBe(true);
  expect(ways()).toEqual(['replace', 'replace', 'push']);
  expect(open.mock.calls[0]![0]).toEqual({ routeName: 'HKContain', params: undefined });
  expect(open.mock.calls[1]![0].params.initialRouteParams).toEqual({ url: 'x', webViewNotIntercept: true });
  setCurrentNavigation(undefined);
  expect(nativeHKPushNavigate()).toBe(false);
});

test('a message on Android: announced when it arrives, followed when it is tapped', async () => {
  const notices = vi.fn();
  const badge = vi.fn();
  const subscriptions = [
    eventBus.on(DeviceEvents.NOTICE_OPERATIONS, notices),
    eventBus.on(DeviceEvents.setAppIconBadgeNumber, badge),
  ];
  const body = '{"title":"新酒","text":"到货"}';
  onPushReceived({ body });
  expect(notices).not.toHaveBeenCalled();
  onPushReceived({ body, extra: '{"page":"Privacy"}' });
  onPushReceived({ body, extra: { page: 'Privacy', showMessage: true } });
  expect(badge).toHaveBeenCalledTimes(3);
  expect(notices.mock.calls.map(([notice]) => notice.component)).toEqual(['message', 'dialog']);
  const { params } = notices.mock.calls[0]![0];
  expect(params).toMatchObject({ tipTitle: '新消息', title: '新酒：到货' });

  params.callbackConfirm();
  await onPushOpened({ body, extra: '{"page":"AboutApp"}' });
  await onPushOpened({ body });
  await onPushOpened({ extra: '{' });
  expect(open.mock.calls.map(([target]) => target.routeName)).toEqual(['Privacy', 'AboutApp']);
  for (const subscription of subscriptions) subscription.remove();
});
