import { beforeEach, expect, test, vi } from 'vitest';
import { hostName } from '@/config/hosts';
import { DeviceEvents } from '@/constants/events';
import { linking } from '@/platform/linking';
import { weChat } from '@/platform/weChat';
import { ShareUtil } from '@/utils/device/ShareUtil';
import { eventBus } from '@/utils/eventBus';
import { JumpInterceptor } from './JumpInterceptor';
import type { JumpTarget } from './linkRules';
import type { RootNavigation } from './rootParams';

vi.mock('@/platform/linking', () => ({ linking: { openURL: vi.fn(async () => {}) } }));
vi.mock('@/platform/weChat', () => ({
  weChat: { registerApp: vi.fn(), isInstalled: vi.fn(), launchMiniProgram: vi.fn() },
}));
vi.mock('@/utils/device/ShareUtil', () => ({ ShareUtil: { shareByWeiXinMin: vi.fn() } }));

const open = vi.fn();
const navigation = { routeName: 'ProductInfo', open } as unknown as RootNavigation;
const { doJumpInterceptor } = JumpInterceptor;

beforeEach(() => void vi.clearAllMocks());

const app = `https://${hostName('appWeb')}`;
const miniMall = `https://${hostName('miniMall')}`;
const know = `https://${hostName('knowledge')}`;
const hk = `https://${hostName('hkWeb')}`;
const id = '0123456789-0123456789-0123456789-012';

const product = { productPictureUrls: [], buyCode: '', urlQueryParams: undefined };
const search = (productType: number) => ({ productType, contentShowViewType: 'searchResultView' });
const tab = (initialRouteName: string) => ({ initialRouteName });
const wine = (link: string, year = '') => ({ resId: id, shareUrl: link, year });
const list = { sc: '1', cty: '', bncode: 'B', title: '期 x' };

test.each<[string, string | undefined, object?]>([
  [`${app}/xproduct/12`, 'ProductInfo', { ...product, productId: '12', productType: 1 }],
  [
    `${app}/CProduct/123?buyCode=A1`,
    'ProductInfo',
    { ...product, productId: '123', productType: 4, buyCode: 'A1', urlQueryParams: 'buyCode=A1' },
  ],
  [`${miniMall}/esproduct/7#a`, 'ProductInfo', { ...product, productId: '7', productType: 3 }],
  [`${miniMall}/esproduct/7`, undefined],
  [`${app}/xproduct/`, undefined],
  [`${app}/account/login?returnUrl=/xproduct/5`, undefined],
  [
    `${app}/x/GeneralBindCabinetList`,
    'VirWineCabinetContain',
    { ...tab('GeneralBindCabinet'), initialRouteParams: {} },
  ],
  [`${app}/search/3`, 'Search', search(3)],
  [`${app}/search/10`, 'Search', search(1)],
  [`${app}/search/2`, undefined],
  [`${app}/product/chinesewine`, 'ChineseWinesIndex', {}],
  [`${app}/Product/ChineseWine`, undefined],
  [`${app}/ExpectList?sc=1&bncode=B&title=%E6%9C%9F+x`, 'ExpectShopInex', list],
  [`${app}/cbpList`, 'MemberShopTabContainer', tab('OverseaShopInex')],
  [`${app}/MemberShopIndex`, 'MemberShopTabContainer', tab('MemberShopIndex')],
  [app.toUpperCase(), 'MemberShopTabContainer', tab('MemberShopIndex')],
  [`${app}/`, undefined],
  [`${app}/topic?topicId=51`, 'TopicProductList', { productType: 1, id: 51, showWhiteWine: false }],
  [
    `${app}/topic?topicId=51&producttype=0`,
    'TopicProductList',
    { productType: 0, id: 51, showWhiteWine: false },
  ],
  [`${app}/topic`, undefined],
  [
    `${know}/wine/info/${id}?year=2015`,
    'WineRecognitionResultIndex',
    wine(`${know}/wine/info/${id}?year=2015`, '2015'),
  ],
  [`https://evil.example/${hostName('knowledge')}/wine/info/${id}`, undefined],
  [`${know}/wine/reco?id=${id}`, 'WineRecognitionResultIndex', wine(`${know}/wine/reco?id=${id}`)],
  [`${know}/wine/reco`, undefined],
  [`${app}/Cart?from=app`, 'Cart', { isNewPage: true }],
  [`${app}/x?pagename=AboutApp&pageparams=%7B%22a%22%3A1%7D`, 'AboutApp', { a: 1 }],
  [`${app}/x?pagename=AboutApp&pageparams=`, 'AboutApp', undefined],
  [`${hk}/help?pagename=`, undefined],
  [`${hk}/cart`, undefined],
  [`${app}/order/list`, undefined],
])('%s leads to %s', async (Url, pageName, pageParams) => {
  const answer = doJumpInterceptor({ Url }, navigation);
  if (!pageName) {
    await expect(answer).rejects.toBe('不拦截');
    expect(open).not.toHaveBeenCalled();
    return;
  }
  await expect(answer).resolves.toBeUndefined();
  expect(open).toHaveBeenCalledExactlyOnceWith({ routeName: pageName, params: pageParams }, 'push');
});

test('a page that is only resolved is not opened', async () => {
  expect(await doJumpInterceptor({ Url: `${app}/search/3` }, navigation, true)).toEqual({
    pageName: 'Search',
    pageParams: { productType: 3 },
  });
  expect(open).not.toHaveBeenCalled();
});

test.each<[string, JumpTarget | undefined, unknown[]?]>([
  ['no target', undefined],
  ['a web page without parameters', { PageName: 'WebViewPage' }],
  ['a link to nothing', { Url: '#' }],
  ['a script', { Url: 'javascript:void(0)' }],
  ['an unnamed page', { Url: `${app}/x?pagename=&pageparams=` }],
  ['a page by name', { PageName: 'Privacy', PageParams: '{"a":1}' }, ['Privacy', { a: 1 }]],
  ['a page without parameters', { PageName: 'Privacy', PageParams: '' }, ['Privacy', undefined]],
  [
    "a record's own topic",
    { Url: '/topic?topicId=1', topicId: 9, Type: 4, showWhiteWine: true },
    ['TopicProductList', { productType: 4, id: 9, showWhiteWine: true }],
  ],
  [
    'a web page',
    { PageName: 'WebViewPage', PageParams: { url: '/order/list', title: 'x' } },
    ['WebViewPage', { url: `${app}/order/list`, title: 'x' }],
  ],
  [
    "a web page's link to a page of the app",
    { PageName: 'WebViewPage', PageParams: `{"url":"${app}/cart"}` },
    ['Cart', { isNewPage: true }],
  ],
])('%s', async (_, target, opened) => {
  expect(await doJumpInterceptor(target, navigation, false, true)).toBeUndefined();
  if (!opened) expect(open).not.toHaveBeenCalled();
  else expect(open).toHaveBeenCalledExactlyOnceWith({ routeName: opened[0], params: opened[1] }, 'replace');
});

test.each<[string, JumpTarget]>([
  ['parameters', { PageName: 'Privacy', PageParams: '{' }],
  ["a link's parameters", { Url: `${app}/x?pagename=Privacy&pageparams={` }],
  ['escapes', { Url: `${app}/x?pagename=Privacy&pageparams=%` }],
])('unreadable %s open nothing', async (_, target) => {
  await expect(doJumpInterceptor(target, navigation)).rejects.toBeInstanceOf(Error);
  expect(open).not.toHaveBeenCalled();
});

test('a Hong Kong link opens its shop even when it is only resolved', async () => {
  expect(await doJumpInterceptor({ Url: `${hk}/goods/5` }, navigation, true)).toEqual({});
  const params = { initialRouteName: 'ProductInfo', initialRouteParams: { data: { id: '5' } } };
  expect(open).toHaveBeenCalledExactlyOnceWith({ routeName: 'HKContain', params }, 'push');
});

test('a marked link goes to the browser, and the home page is notified on Android', async () => {
  const leaving = vi.fn();
  const { remove } = eventBus.on(DeviceEvents.HijackingSafeWhite, leaving);
  const Url = `${app}/xproduct/1?next=openBrowser=true`;
  expect(await doJumpInterceptor({ Url }, navigation)).toBeUndefined();
  remove();
  expect(linking.openURL).toHaveBeenCalledWith(Url);
  expect(leaving).toHaveBeenCalledOnce();
  expect(open).not.toHaveBeenCalled();
});

test.each([
  [false, false, '调起微信分享失败,向微信注册App失败!'],
  [true, false, '请先安装微信APP'],
  [true, true, undefined],
])('mini program; registered %s, installed %s', async (registered, installed, text) => {
  vi.mocked(weChat.registerApp).mockResolvedValue(registered);
  vi.mocked(weChat.isInstalled).mockResolvedValue(installed);
  vi.mocked(weChat.launchMiniProgram).mockResolvedValue();
  const notice = vi.fn();
  const { remove } = eventBus.on(DeviceEvents.NOTICE_OPERATIONS, notice);
  const Url = `${app}/openWxMinPage?wxappid=wx1&wxuserName=gh_1&wxtype=1&wxpath=pages/a?b=1&c=2`;
  expect(await doJumpInterceptor({ Url }, navigation)).toBeUndefined();
  await vi.waitFor(() => expect(text ? notice : weChat.launchMiniProgram).toHaveBeenCalled(), 5000);
  remove();
  expect(weChat.registerApp).toHaveBeenCalledWith('wx1');
  if (text) expect(notice.mock.calls[0]![0].params.text).toBe(text);
  else
    expect(weChat.launchMiniProgram).toHaveBeenCalledWith({
      userName: 'gh_1',
      path: 'pages/a?b=1&c=2',
      type: 1,
    });
});

test.each([
  [
    '&weburl=https://a.example/?x=1&y=2&imgurl=https://i.example/a.png?z',
    'https://a.example/?x=1&y=2',
    'https://i.example/a.png?z',
  ],
  ['&weburl=https://a.example/', '', ''],
])('a card for a mini program: %s', async (addresses, webUrl, imageUrl) => {
  const Url = `${app}/openShareWxMini?title=%E9%85%92&content=50%&wxtype=1${addresses}&wxpath=pages/xproduct/1?a=1&b`;
  expect(await doJumpInterceptor({ Url }, navigation)).toBeUndefined();
  await vi.waitFor(() => expect(ShareUtil.shareByWeiXinMin).toHaveBeenCalled());
  const card = ['1', 'pages/xproduct/1?a=1&b', '酒', '50%', webUrl, imageUrl];
  expect(ShareUtil.shareByWeiXinMin).toHaveBeenCalledExactlyOnceWith(...card, expect.any(Function));
});
