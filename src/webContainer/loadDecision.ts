import { UrlUtil } from '@/config/UrlUtil';
import { hasHKPage } from '@/navigation/nativeHKPushNavigate';
import { pathOnHost } from '@/navigation/pathOnHost';
import { returnUrlOf } from '@/navigation/retailerUrl';
import type { RootParams, RootRoute } from '@/navigation/rootParams';
import { decodeText } from '@/utils/decodeText';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { Hepler } from '@/utils/Hepler';
import { isRetailerLink } from '@/utils/isRetailerPage';
import { shopHelper } from '@/utils/shopHelper';

/** What the container does when a page navigates. */
export interface ShownPage {
  /** The address that the app gave the container. */
  source: string;
  currentUrl: string;
  /** Its links count as links from outside. */
  isForeign?: boolean;
  isLoadingFinished: boolean;
  loginRoute: 'OneKeyLogin' | 'SmsLogin';
  inCartPage?: boolean;
  isNewCartPage?: boolean;
  isFirstIndex?: boolean;
  webViewNotIntercept?: boolean;
}

export type LoadDecision =
  | { action: 'load' | 'stop' | 'payByAlipay' | 'openProduct' | 'handToSystem' }
  | { action: 'openHKShop'; replaces: boolean }
  | { action: 'open'; routeName: RootRoute; params?: object; replaces: boolean; logsOut?: boolean };

type Rule = (url: string, page: ShownPage) => LoadDecision | false | undefined;

const opens = <Name extends RootRoute>(
  routeName: Name,
  params: RootParams[Name],
  replaces = true,
): LoadDecision => ({ action: 'open', routeName, params, replaces });

/** The first matching rule wins. */
const rules: Rule[] = [
  url => ExtraUtil.isNullStr(url) && { action: 'stop' },
  url => url.startsWith('alipays://') && { action: 'payByAlipay' },
  (url, { source }) =>
    (url === '#' || url === `${source}#` || /^javascript:/i.test(url)) && { action: 'stop' },
  url => {
    const value = (name: string) => ExtraUtil.getParam(url, name);
    return (
      /\/expectlist/i.test(url) &&
      opens('ExpectShopInex', {
        sc: value('sc'),
        cty: value('cty'),
        bncode: value('bncode'),
        title: decodeText(value('title')),
      })
    );
  },
  url => /\/cbplist/i.test(url) && opens('MemberShopTabContainer', { initialRouteName: 'OverseaShopInex' }),
  url =>
    (/\/membershopindex/i.test(url) || /^\/?$/.test(pathOnHost(url, 'appWeb') ?? 'elsewhere')) &&
    opens('MemberShopTabContainer', { initialRouteName: 'MemberShopIndex' }),
  url => /\/product\/chinesewine/i.test(url) && opens('ChineseWinesIndex', {}),
  url => isProductUrl(url) && !isMiniMallProduct(url) && { action: 'openProduct' },
  (url, page) => shopHelper.isShopLoginAndReg(url) && isRetailerLink(url) && logsIn(url, page),
  // The first page of a container would leave it blank behind the cart.
  (url, { inCartPage, source }) =>
    shopHelper.isShopCart(url) && !inCartPage && opens('Cart', { isNewPage: true }, url === source),
  (url, { source }) => {
    const path = pathOnHost(url, 'mall') ?? pathOnHost(url, 'mobileMall') ?? '/';
    const appHostPage = { url: UrlUtil.getAppBaseUrl() + path, title: '', showNavBar: true };
    return !/^\/?$/.test(path) && opens('WebViewPage', appHostPage, url === source);
  },
  (url, { webViewNotIntercept, isLoadingFinished, source }) =>
    pathOnHost(url, 'hkWeb') !== undefined &&
    !webViewNotIntercept &&
    hasHKPage(url) && { action: 'openHKShop', replaces: url === source || !isLoadingFinished },
  (url, { isLoadingFinished, currentUrl, isFirstIndex }) => {
    const path = pathOnHost(url, 'knowledge');
    return (
      path !== undefined &&
      isLoadingFinished &&
      url !== currentUrl &&
      (knowledgePages.test(path) || (isFirstIndex && knowledgeLists.test(path))) &&
      opens('WebViewPage', { url, title: '', showNavBar: true }, false)
    );
  },
  url => /^(tel|sms):/i.test(url) && { action: 'handToSystem' },
];

export const loadDecision = (url: string, page: ShownPage): LoadDecision => {
  for (const rule of rules) {
    const decision = rule(url, page);
    if (decision) return decision;
  }
  return { action: ExtraUtil.isHttpStartUrl(url) ? 'load' : 'stop' };
};

export const isProductUrl = (url: string): boolean => /\/[xce]s?product\//i.test(url);

/** The mini mall shows its products itself. */
const isMiniMallProduct = (url: string) =>
  /^\/[xce]s?product\/[\w\- ./?%&=]*$/i.test(pathOnHost(url, 'miniMall') ?? '');

const knowledgePages = /^\/(mrjd\/|culture|winery|wine|live\/|qa|topic)|^\/(area|grape)$/;
const knowledgeLists = /^\/(live|littlevideo|learnvideo)$/;

/** The login replaces the page, and then opens the link's target or the page again. */
const logsIn = (url: string, page: ShownPage): LoadDecision => {
  if (page.isForeign) return opens('WebViewPage', { url }, false);
  const { loginRoute, inCartPage, isNewCartPage } = page;
  const login = { action: 'open', routeName: loginRoute, logsOut: true } as const;
  if (inCartPage && !isNewCartPage) return { ...login, replaces: false };

  const query = url.slice(url.indexOf('?') + 1);
  const value = (name: string) => Hepler.GetUrlQueryString(query, name) ?? '';
  const shown = shopHelper.isShopLoginAndReg(page.currentUrl) ? page.source : page.currentUrl;
  const target = returnUrlOf(url) ?? shown;
  // A login page would log the member out again, and another site might ask for the password again.
  if (shopHelper.isShopLoginAndReg(target) || !isRetailerLink(target)) return { ...login, replaces: true };
  const params = {
    url: target,
    title: '',
    showNavBar: value('showNavBar').toLowerCase() !== 'false',
    hideStatusBar: value('hideStatusBar').toLowerCase() === 'true',
  };
  return { ...login, params: { pageName: 'WebViewPage', params }, replaces: true };
};
