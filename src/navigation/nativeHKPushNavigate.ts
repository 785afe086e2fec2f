import { UrlUtil } from '@/config/UrlUtil';
import { AppRnUrlTypes, LinkURLTypes } from '@/constants/hkLinks';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { currentNavigation } from './currentNavigation';
import { pageInQuery } from './pageInQuery';
import { pathOnHost } from './pathOnHost';
import type { RootOpener, WebViewPageParams } from './rootParams';
import type { Params } from './types';

/** A page of the Hong Kong shop, named in one of several ways. */
export interface HKJumpData {
  jumpPageName?: string;
  jumpPageParams?: Params;
  /** A kind and two values, separated by "|". */
  appRnUrl?: string;
  LinkURL?: string;
}

interface HKPage {
  route?: string;
  params?: Params;
  /** Replaces the calling page. */
  inPlace?: boolean;
}

/**
 * Opens the Hong Kong shop on the page that the data names, or on its home without data. Returns whether
 * anything was opened.
 */
export const nativeHKPushNavigate = (
  data?: HKJumpData | null,
  replace = false,
  navigation: RootOpener | undefined = currentNavigation(),
): boolean => {
  const page = data ? hkPageOf(data) : {};
  if (!navigation || !page || (data && !page.route)) return false;
  const params = page.route ? { initialRouteName: page.route, initialRouteParams: page.params } : undefined;
  // The tabs stay below everything: without them there would be no way back to the main app.
  const inPlace = (replace || page.inPlace) && navigation.routeName !== 'AppMainTabContainer';
  navigation.open({ routeName: 'HKContain', params }, inPlace ? 'replace' : 'push');
  return true;
};

/** Whether the shop has a page of its own for the link. */
export const hasHKPage = (LinkURL: string) => !!hkPageOf({ LinkURL })?.route;

const hkPageOf = (data: HKJumpData): HKPage | undefined => {
  const named = { route: data.jumpPageName, params: data.jumpPageParams };
  if (data.appRnUrl) return pageOfAppRnUrl(data.appRnUrl) ?? named;
  const webPage = data.jumpPageName === 'WebViewPage' ? data.jumpPageParams?.['url'] : undefined;
  const link = data.LinkURL || webPage;
  if (!link) return named;
  try {
    for (const rule of hkLinkRules) {
      const page = rule(String(link));
      if (page) return { ...page, route: page.route || named.route, params: page.params ?? named.params };
    }
  } catch {
    return undefined; // Invalid JSON.
  }
  return named;
};

const pageOfAppRnUrl = (appRnUrl: string): HKPage | undefined => {
  const [type, first, second] = appRnUrl.split('|');
  if (type === AppRnUrlTypes.saleProduct && second)
    return { route: 'ProductInfo', params: { data: { id: second, productName: first } } };
  if (type === AppRnUrlTypes.activite && first)
    return { route: 'ActivityPage', params: { activiteCode: first } };
  if (type === AppRnUrlTypes.web && first) return { route: 'WebViewPage', params: { url: first } };
  return undefined;
};

const after = (link: string, marker: string) =>
  link.includes(marker) ? link.slice(link.lastIndexOf(marker) + marker.length).split(/[?#]/)[0] : undefined;

const product = (id?: string) => id !== undefined && { route: 'ProductInfo', params: { data: { id } } };

/** The first matching rule wins. */
const hkLinkRules: ((link: string) => HKPage | false | undefined)[] = [
  link => pathOnHost(link, 'hkWeb')?.toLowerCase() === '/oversea' && { route: 'BoxWineList' },
  link => pathOnHost(link, 'hkWeb')?.toLowerCase() === '/future' && { route: 'HKQijiuIndex' },
  link => {
    const topic = /^\/SpotTopicList\/(\d+)\/./i.exec(pathOnHost(link, 'hkWeb') ?? '');
    return topic !== null && { route: 'SpotWineList', params: { topicCategory: topic[1] } };
  },
  link => {
    const [, pushType, headerTitle] = /^app:\/\/hkshop\/topicWithoutHead\/(\w+)\/(.*)$/i.exec(link) ?? [];
    return !!pushType && { route: 'PushPageTwoColumnWithoutHeader', params: { pushType, headerTitle } };
  },
  link => product(after(link, LinkURLTypes.saleProduct)),
  link => product(after(link, LinkURLTypes.goods)),
  link => {
    const code = after(link, LinkURLTypes.activite);
    return code !== undefined && { route: 'ActivityPage', params: { activiteCode: code } };
  },
  link => {
    const title = after(link, LinkURLTypes.recommend);
    return title !== undefined && { route: 'Recommend', params: { headerTitle: title } };
  },
  link => {
    const page = pageInQuery(link);
    if (!page) return undefined;
    const { pageName: route, pageParams: params } = page;
    if (route !== 'WebViewPage' || !params?.['url']) return { route, params };
    const webViewNotIntercept = ExtraUtil.getParam(link, 'webviewnotintercept') === 'true';
    return { route, params: { ...params, webViewNotIntercept }, inPlace: true };
  },
  link => {
    const options = withoutTopBar(link);
    return options && { route: 'WebViewPage', params: { url: link, ...options } };
  },
];

/** How the shop shows its own pages that bring a top bar. */
export const withoutTopBar = (link: string): WebViewPageParams | undefined =>
  pathOnHost(link, 'hkWeb') !== undefined &&
  link !== UrlUtil.getHKShopBaseUrl() &&
  link.includes('notintercept')
    ? { showNavBar: false, webViewNotIntercept: true }
    : undefined;
