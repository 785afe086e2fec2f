// Follows every destination in the built-in menus, the stand-in's responses and its web pages, by the app's rules.
import { encipher } from '@standin/cabinet/api';
import { findProducts } from '@standin/mall/catalogue';
import { createServer } from '@standin/server';
import { Shop } from '@standin/shop';
import { expect, test, vi } from 'vitest';
import { advertTarget, categoryTarget } from '@/appModules/hkShop/pages/home/homeRules';
import { hkRoutes } from '@/appModules/hkShop/routes';
import { configStore } from '@/appModules/hkShop/store/config/reducer';
import { virCabinetRoutes } from '@/appModules/vir_wineCabinet/routes';
import { cabinetRoutes } from '@/appModules/wineCabinet/routes';
import { AppConfig } from '@/config/AppConfig';
import { hostName } from '@/config/hosts';
import { cabinetAuth, type hosts } from '@/config/settings';
import { UrlUtil } from '@/config/UrlUtil';
import { linkRules, product } from '@/navigation/linkRules';
import { nativeHKPushNavigate } from '@/navigation/nativeHKPushNavigate';
import { outsideTarget } from '@/navigation/outsideTarget';
import type { RootNavigation } from '@/navigation/rootParams';
import type { Target } from '@/navigation/types';
import { tileTarget } from '@/pages/chineseWines/channelLinks';
import { toRealUrl, toStandInUrl } from '@/platform/backend/hostPaths';
import { localAppIndexTabItems } from '@/store/appCore/tabItems';
import { memberShop } from '@/store/category/defaultCategories';
import { initialState as categories } from '@/store/category/reducer';
import { seriesMenu } from '@/store/category/seriesMenu';
import { localMenu, localPlusFeeGuide } from '@/store/mainPage/homeDefaults';
import { loadDecision } from '@/webContainer/loadDecision';
import { routes } from './routes';

vi.mock('./mainTabs/AppMainTabContainer', () => ({ default: null }));

// biome-ignore lint/suspicious/noExplicitAny: responses of every shape are searched.
type Json = any;

const shop = new Shop();
const server = await createServer();
const login = (
  await server.inject({ method: 'POST', url: '/_control/login', body: { account: '13800138000' } })
).json();
const headers = {
  'WINE.AUTH': login.Secret,
  Aun: login.Aun,
  AuthHeaderKey: encipher(`${cabinetAuth.tokenPrefix}&${Date.now()}`),
};

const request = async (host: keyof typeof hosts, path: string, body?: object): Promise<Json> => {
  const url = `/_host/${hostName(host)}${path}`;
  return (await server.inject({ method: body ? 'POST' : 'GET', url, headers, body })).json();
};
const api = (path: string, body = {}) => request('appApi', path, body);
const hkApi = (path: string, body?: object) => request('hkWeb', `/hkshop${path}`, body);
const forEach = <Item>(items: Item[], load: (item: Item) => Promise<Json>) => Promise.all(items.map(load));

const subApps: Record<string, object> = {
  HKContain: hkRoutes,
  WineCabinetContain: cabinetRoutes,
  VirWineCabinetContain: virCabinetRoutes,
};

/** Whether the shop has what a screen's params name. */
const rootContent: Record<string, (params: Json) => unknown> = {
  ProductInfo: ({ productId }) => shop.product(productId),
  // The list's title is the menu's name for the series.
  TopicProductList: ({ productType, id }) =>
    !(id > 0) ||
    (seriesMenu(categories, productType).some(({ pageParams }) => pageParams?.['id'] === id) &&
      findProducts(shop.products, { Type: productType, TopicCategoryIds: id }).length),
  WineRecognitionResultIndex: ({ resId }) => shop.products.some(({ wine }) => wine?.guid === resId),
};
const hkContent: typeof rootContent = {
  ProductInfo: async ({ data }) => (await hkApi(`/saleproduct/getSaleProductById/${data.id}`, {})).object,
  ActivityPage: async ({ activiteCode }) =>
    (await hkApi(`/Activite/getActivitePlanByCode?code=${activiteCode}`)).object,
};

const ORIGIN = 'http://standin';
const NOT_FOUND = /没有找到|没有这款商品|活动已结束|已经过期|暂无酒款/;
const NOT_A_PAGE = /\.(png|jpg|mp4|css)(\?|$)|\/account\/(chooseorderaddress|addressinfo)|_kefu\.html/i;

/** Returns how many destinations it found in the data, and those that lead nowhere. */
const crawl = async (data: Json, stack: object) => {
  const seen = new Set<string>();
  const deadEnds: string[] = [];
  const isNew = (key: string) => !seen.has(key) && seen.add(key);

  const search = async (value: Json, stack: object): Promise<void> => {
    if (typeof value === 'string') {
      if (/^(https?:\/)?\/\S+$/.test(value)) return openLink(new URL(value, UrlUtil.getAppBaseUrl()).href);
      for (const [, href] of value.matchAll(/href=["']([^"']+)/g)) await search(href, stack);
    }
    if (!value || typeof value !== 'object') return;
    if (value.jumpPageName) return openRoute(hkRoutes, value.jumpPageName, value.jumpPageParams);
    const name = value.routeName ?? value.PageName ?? value.pageName;
    if (name) await openRoute(stack, name, value.params ?? value.PageParams ?? value.pageParams);
    for (const [key, field] of Object.entries(value))
      if (!name || !/^(PageName|Url|LinkURL|MoreUrl|(page)?params)$/i.test(key)) await search(field, stack);
  };

  const openRoute = async (stack: object, name: string, params: Json): Promise<void> => {
    const key = `${name} ${JSON.stringify(params)}`;
    if (!isNew(key)) return;
    const hasContent = (stack === hkRoutes ? hkContent : rootContent)[name] ?? (() => true);
    if (!(name in stack) || !(await hasContent(params ?? {}))) deadEnds.push(key);
    else if (subApps[name] && params?.initialRouteName)
      await openRoute(subApps[name], params.initialRouteName, params.initialRouteParams);
    else await search(params, routes);
  };

  const openLink = async (url: string) => {
    const found = linkRules.map(rule => rule(url, {})).find(Boolean);
    if (found && !found.action) await openLinkedPage({ routeName: found.pageName, params: found.pageParams });
    else if (found && found.action === 'openBrowser') await fetchPage(url);
    else await loadInWebView(url);
  };

  const loadInWebView = async (url: string, source = url) => {
    if (NOT_A_PAGE.test(url)) return;
    const page = { source, currentUrl: source, isLoadingFinished: false, loginRoute: 'SmsLogin' } as const;
    const decision = loadDecision(url, page);
    if (decision.action === 'open') await openRoute(routes, decision.routeName, decision.params);
    if (decision.action === 'openProduct') await search(product(url) ?? { pageName: url }, routes);
    if (decision.action === 'load') await fetchPage(url);
    if (decision.action === 'openHKShop') await openHKLink(url);
  };

  const openHKLink = (LinkURL: string) => {
    const open = vi.fn();
    nativeHKPushNavigate({ LinkURL }, false, { open } as unknown as RootNavigation);
    return openLinkedPage(open.mock.calls[0]![0]);
  };

  /** The same link works outside the app. */
  const openLinkedPage = (target: Target) => {
    if (!outsideTarget(target)) deadEnds.push(`closed to links: ${JSON.stringify(target)}`);
    return openRoute(routes, target.routeName, target.params);
  };

  const fetchPage = async (url: string) => {
    const path = toStandInUrl('', url);
    if (path === url || !isNew(url)) return; // An external link, or one that was visited already.
    const { statusCode, body } = await server.inject({ url: path, headers });
    if (statusCode !== 200 || NOT_FOUND.test(body)) return void deadEnds.push(url);
    for (const [, name, text] of body.matchAll(/\s(href|data-command)="([^"#][^"]*)/g)) {
      const value = unescaped(text!);
      if (name === 'data-command') await search(JSON.parse(value), routes);
      else await loadInWebView(toRealUrl(ORIGIN, new URL(value, ORIGIN + path).href), url);
    }
  };

  await search(data, stack);
  return { count: seen.size, deadEnds };
};

const entities: Record<string, string> = { '&quot;': '"', '&amp;': '&', '&lt;': '<', '&gt;': '>' };
const unescaped = (text: string) =>
  text.replace(/&#(\d+);|&\w+;/g, (entity, code) => (code ? String.fromCharCode(code) : entities[entity]!));

const web = UrlUtil.getAppBaseUrl();
const productIds = shop.products.map(({ id }) => id);
const wineIds = [...new Set(shop.products.flatMap(({ wine }) => wine?.guid ?? []))];

test.each<[string, () => Json, object?]>([
  [
    'the built-in menus',
    () => [
      [AppConfig, localMenu, localPlusFeeGuide, localAppIndexTabItems],
      // The built-in panel also lists series that the stand-in has no wine of.
      memberShop.categorys
        .flatMap(({ items }) => [...items.row1, ...items.row2])
        .filter(cell => !cell.subtitle),
    ],
  ],
  ['the home page, adverts and popups', () => shop.content],
  ['the shop pages', () => forEach([1, 3, 4], type => api('/product/index', { type }))],
  [
    'the category panels and member menus',
    () => forEach([0, 1, 3, 4, 6], type => api('/common/GetShopConfig', { type })),
  ],
  [
    'the member centre',
    () =>
      forEach(
        ['/Account/GetAccountIndex', '/Account/GetAccountGradeRights', '/Common/GetAccountIndexAd'],
        path => api(path),
      ),
  ],
  ['the messages', () => shop.member('13800138000')!.messages],
  [
    'the product pages',
    () =>
      forEach(productIds, id =>
        forEach(['GetProductInfo', 'GetProductPromotions'], name =>
          api(`/Product/${name}`, { id, productId: id }),
        ),
      ),
  ],
  ['the wineries', () => forEach(wineIds, id => request('knowledge', '/winery/ajax/wine', { id }))],
  [
    'the Chinese wines',
    async () => {
      const { BottomRecommend, ...home } = (await api('/product/ChineseWine')).ResultData;
      const tiles = Object.values<Json>(BottomRecommend).flat().map(tileTarget);
      return [home, tiles, await api('/product/GetBillBoardWines?billboardId=1')];
    },
  ],
  [
    'the web pages that screens open',
    () => [
      [UrlUtil.getWineKnowledgeIndexUrl(), `${web}/bridge`, `${web}/account/myorder?state=-1`],
      [`${web}/activity/ActivityPromotion126`, `${web}/product/shnull?id=2010`],
    ],
  ],
  ['the cabinet adverts', () => request('cabinetApi', '/api/shopapp/GetAdvertListByUserName', {})],
  [
    'the Hong Kong home page and menus',
    async () => [
      (await hkApi('/IndexPage/getAllIndexPage')).map(advertTarget),
      (await hkApi('/SaleProductMoblie/getIndexTopicByType')).object.map(categoryTarget),
      await request('hkWeb', '/staticfile/config/hkConfigData.json'),
      configStore(undefined, { type: '' }),
    ],
    hkRoutes,
  ],
  [
    'the Hong Kong products',
    async () => {
      const list = { pageIndex: 1, pageSize: 500 };
      const { object } = await hkApi('/SaleProductMoblie/getSaleProductListByCondition', list);
      return forEach<Json>(object.saleProductList, ({ id }) =>
        hkApi(`/saleproduct/getSaleProductById/${id}`, {}),
      );
    },
    hkRoutes,
  ],
])(
  'every destination in %s opens a real page',
  async (_, load, stack = routes) => {
    const { count, deadEnds } = await crawl(await load(), stack);
    expect(deadEnds).toEqual([]);
    expect(count).toBeGreaterThan(0);
  },
  30_000,
);
