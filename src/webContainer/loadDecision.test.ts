import { expect, test } from 'vitest';
import { hostName } from '@/config/hosts';
import { UrlUtil } from '@/config/UrlUtil';
import { type LoadDecision, loadDecision, type ShownPage } from './loadDecision';

const shop = UrlUtil.getAppBaseUrl();
const mobileMall = UrlUtil.getMmallBaseUrl();
const mall = `https://${hostName('mall')}`;
const hk = UrlUtil.getHKShopBaseUrl();
const know = UrlUtil.getWineKnowledgeBaseUrl();
const shown: ShownPage = {
  source: `${shop}/first`,
  currentUrl: `${shop}/now`,
  isLoadingFinished: true,
  loginRoute: 'SmsLogin',
};

const load: LoadDecision = { action: 'load' };
const stop: LoadDecision = { action: 'stop' };
const opens = (routeName: string, params: object, replaces = false) =>
  ({ action: 'open', routeName, params, replaces }) as LoadDecision;
const webPage = (url: string, replaces = false) =>
  opens('WebViewPage', { url, title: '', showNavBar: true }, replaces);
const logsIn = (url: string, showNavBar = true, hideStatusBar = false) => ({
  ...opens('SmsLogin', {
    pageName: 'WebViewPage',
    params: { url, title: '', showNavBar, hideStatusBar },
  }),
  replaces: true,
  logsOut: true,
});

test.each<[string, string, Partial<ShownPage>, object]>([
  ['another page of the shop', `${shop}/order/list`, {}, load],
  ['a foreign page', 'https://other.example/account/login', {}, load],
  ['nothing', 'null', {}, stop],
  ['a link to the top of the first page', `${shop}/first#`, {}, stop],
  ['another app', 'weixin://dl/business', {}, stop],
  ['the phone', 'tel:4000000000', {}, { action: 'handToSystem' }],
  ['"tel:" within a web address', `${shop}/search?q=hotel:1`, {}, load],
  ['Alipay', 'alipays://platformapi/startapp?a=1', {}, { action: 'payByAlipay' }],

  [
    'the futures shop',
    `${shop}/ExpectList?bncode=B1&title=%E6%9C%9F%E9%85%92`,
    {},
    opens('ExpectShopInex', { sc: '', cty: '', bncode: 'B1', title: '期酒' }, true),
  ],
  [
    'the shop itself',
    `${shop}/`,
    {},
    opens('MemberShopTabContainer', { initialRouteName: 'MemberShopIndex' }, true),
  ],
  ['a product', `${shop}/cproduct/123?buyCode=A1&x=2`, {}, { action: 'openProduct' }],
  ['a product of the mini mall', `https://${hostName('miniMall')}/xproduct/12?a=1`, {}, load],

  ['the cart', `${shop}/cart?from=1`, {}, opens('Cart', { isNewPage: true })],
  [
    'the cart as the first page',
    `${shop}/cart`,
    { source: `${shop}/cart` },
    opens('Cart', { isNewPage: true }, true),
  ],
  ['the cart within a cart page', `${shop}/cart`, { inCartPage: true }, load],

  [
    'a login with a way back',
    `${shop}/Account/Login?returnUrl=${encodeURIComponent(`${shop}/a?b=1`)}&showNavBar=FALSE&hideStatusBar=True`,
    {},
    logsIn(`${shop}/a?b=1`, false, true),
  ],
  ['a login without one', `${shop}/account/reg`, {}, logsIn(shown.currentUrl)],
  [
    'a login with a way to another site',
    `${shop}/account/login?returnUrl=${encodeURIComponent('https://other.example/')}`,
    {},
    logsIn(shown.currentUrl),
  ],
  [
    'the same as a path',
    `${shop}/account/login?returnUrl=.other.example/`,
    {},
    logsIn(`${shop}/.other.example/`),
  ],
  [
    'a login from a login page',
    `${shop}/account/reg`,
    { currentUrl: `${shop}/account/login` },
    logsIn(shown.source),
  ],
  [
    'a login that would lead back to itself',
    `${shop}/account/login`,
    { source: `${shop}/account/login`, currentUrl: `${shop}/account/login` },
    { action: 'open', routeName: 'SmsLogin', replaces: true, logsOut: true },
  ],
  [
    'a login from a foreign page',
    `${shop}/account/login`,
    { isForeign: true },
    opens('WebViewPage', { url: `${shop}/account/login` }),
  ],
  [
    'a login in the tab of the cart',
    `${shop}/account/login`,
    { inCartPage: true },
    { action: 'open', routeName: 'SmsLogin', replaces: false, logsOut: true },
  ],

  ['a page of the mobile mall', `${mobileMall}/a/b?c=1`, {}, webPage(`${shop}/a/b?c=1`)],
  ['the mobile mall itself', `${mobileMall}/`, {}, load],
  [
    'the first page, when it is of the mall',
    `${mall}/a`,
    { source: `${mall}/a` },
    webPage(`${shop}/a`, true),
  ],

  ['the Hong Kong shop', `${hk}/goods/1`, {}, { action: 'openHKShop', replaces: false }],
  [
    'the Hong Kong shop, by a redirect',
    `${hk}/goods/1`,
    { isLoadingFinished: false },
    { action: 'openHKShop', replaces: true },
  ],
  ['a Hong Kong page that the app lacks', `${hk}/help`, {}, load],
  ['the Hong Kong shop where it may stay', `${hk}/`, { webViewNotIntercept: true }, load],
  [
    'a foreign link that names the Hong Kong shop',
    `https://other.example/?to=${hostName('hkWeb')}`,
    {},
    load,
  ],

  ['a page of the knowledge site', `${know}/winery/7`, {}, webPage(`${know}/winery/7`)],
  ['the same by a redirect', `${know}/winery/7`, { isLoadingFinished: false }, load],
  ['the same once more', `${know}/winery/7`, { currentUrl: `${know}/winery/7` }, load],
  ['the live shows', `${know}/live`, {}, load],
  ['the live shows from the home page', `${know}/live`, { isFirstIndex: true }, webPage(`${know}/live`)],
  ['one live show', `${know}/live/3`, {}, webPage(`${know}/live/3`)],
])('%s', (_, url, page, decision) => expect(loadDecision(url, { ...shown, ...page })).toEqual(decision));
