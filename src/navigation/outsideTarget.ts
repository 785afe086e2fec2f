import type { HKParams } from '@/appModules/hkShop/hkParams';
import type { VirCabinetParams } from '@/appModules/vir_wineCabinet/params';
import type { CabinetParams } from '@/appModules/wineCabinet/params';
import { currentStore } from '@/store/currentStore';
import { selectIsLoggedIn, selectLoginRoute } from '@/store/selectors';
import { recordOf } from '@/utils/recordOf';
import { shopHelper } from '@/utils/shopHelper';
import { withoutTopBar } from './nativeHKPushNavigate';
import { pageInQuery } from './pageInQuery';
import { retailerUrl, returnUrlOf } from './retailerUrl';
import type { LoginRouteParams, RootOpener, RootParams, WebViewPageParams } from './rootParams';
import type { Params, Target } from './types';

/** Returns a param, or undefined to drop it. */
type Reader<Value> = (value: unknown) => Value | undefined;
type Readers<Fields> = { [Name in keyof Fields]?: Reader<Fields[Name]> };

/** The open pages of a stack and the params that each takes. A function returns undefined to close its page. */
type Pages<Routes> = {
  [Name in keyof Routes]?: Readers<Routes[Name]> | ((params: Params) => Routes[Name] | undefined);
};

const text: Reader<string> = value => (typeof value === 'string' ? value : undefined);
/** Links often carry numbers as text. */
const number: Reader<number> = value => {
  const read = typeof value === 'string' && value.trim() ? Number(value) : value;
  return typeof read === 'number' && Number.isFinite(read) ? read : undefined;
};
const flag: Reader<boolean> = value => (typeof value === 'boolean' ? value : undefined);
const id: Reader<number | string> = value => (typeof value === 'number' ? value : text(value));

const oneOf =
  <Value extends string>(...values: Value[]): Reader<Value> =>
  value =>
    values.find(known => known === value);

/** Throws on invalid JSON. */
const paramsOf = (value: unknown): Params => Object(recordOf(value as Params | string));

const record =
  <Value extends object>(readers: Readers<Value>) =>
  (value: unknown): Value => {
    const given = paramsOf(value);
    const read = Object.entries(readers as Record<string, Reader<unknown>>).map(
      ([name, reader]): [string, unknown] => [name, reader(given[name])],
    );
    return Object.fromEntries(read.filter(([, param]) => param !== undefined)) as Value;
  };

/** For a web view, which would follow the others: to any page of the app, and to a login that logs the member out. */
const pageUrl: Reader<string> = value => {
  const url = retailerUrl(value);
  return url && !pageInQuery(url) && !shopHelper.isShopLoginAndReg(url) ? url : undefined;
};

const webPage = (params: Params): WebViewPageParams | undefined => {
  const url = pageUrl(params['url']);
  return url ? { ...webPageOptions(params), url, showNavBar: true } : undefined;
};

const webPageOptions = record<WebViewPageParams>({ title: text, webViewNotIntercept: flag });

/** A login continues to a page, which has to be open too. */
const login = ({ pageName, params }: Params): LoginRouteParams | undefined => {
  if (!pageName) return {};
  const target = outsideTarget({ routeName: pageName as string, params: params as object });
  return target && { pageName: target.routeName, params: target.params as Params };
};

const subApp =
  <Routes>(pages: Pages<Routes>) =>
  ({ initialRouteName, initialRouteParams }: Params) => {
    if (!initialRouteName) return {};
    const params = paramsFrom(pages, initialRouteName, initialRouteParams);
    return params && { initialRouteName: initialRouteName as string, initialRouteParams: params };
  };

// What a link from outside may open: pages that only show something. Leave out the middle of a flow, and each
// page that sends a change, a payment or an upload when it opens.

const hkPages: Pages<HKParams> = {
  HKIndexTabContain: {
    initialRouteName: oneOf('HKHomeIndex', 'HKCheckWineIndex', 'JiFenShop', 'HKCartIndex', 'HKUserIndex'),
  },
  BoxWineList: { spellSaleInfoVisible: flag },
  SpotWineList: { topicCategory: id },
  FutureWineList: { saleProductType: oneOf('FUTURE', 'OVERSEA'), topicCategory: id },
  HKQijiuIndex: { productCapacity: text },
  Search: { showProductList: flag },
  HKShopAllCategoryPage: {},
  Recommend: { headerTitle: text },
  ActivityPage: { activiteCode: text },
  PushPageTwoColumnWithoutHeader: { pushType: text, headerTitle: text },
  ProductInfo: { data: record({ id }) },

  Login: {},
  SmsLogin: {},
  SetPage: {},
  AddressManageList: {},
  InvitationCodePage: {},
  VipRankPage: {},
  CouponPage: {},
  AvailableCouponsPage: {},
  PromotionProductsPage: { couponId: number },
  WineCashPage: {},

  HKCartIndex: {},
  OrderListPage: { orderState: text, isSpellSaleOrder: flag, isStorageOrder: flag },
  OrderInfoPage: { orderId: id, isStorageOrder: flag },
  DeliveryRecordListPage: { orderId: id },

  WebViewPage(params) {
    const page = webPage(params);
    return page && { ...page, ...withoutTopBar(page.url!) };
  },
};

const cabinetPages: Pages<CabinetParams> = { BindCabinet: {} };
const virCabinetPages: Pages<VirCabinetParams> = { GeneralBindCabinet: {}, HomePage: {} };

const rootPages: Pages<RootParams> = {
  ProductInfo: {
    productId: id,
    productType: id,
    buyCode: text,
    urlQueryParams: text,
    isGetProductDetailById: flag,
    isGetProductDetailByGuidAndYear: flag,
    wineGuid: text,
    wineYear: id,
  },
  TopicProductList: { productType: id, id, showWhiteWine: flag },
  Search: { productType: id, contentShowViewType: text, searchText: text },
  WineSelection: { productType: number },
  AllCategoryPage: { productType: number },
  MemberShopTabContainer: {
    initialRouteName: oneOf('MemberShopIndex', 'OverseaShopInex', 'ThreeTabItem', 'Cart', 'ShopMemberCenter'),
  },
  ExpectShopInex: { sc: text, cty: text, bncode: text, title: text },
  AirportIndex: {},
  FastDeliveryIndex: {},
  ChineseWinesIndex: {},
  ChineseWineries: {},
  ChineseWineryInfo: { brandId: id },
  ChineseWineHighScore: {},
  ChineseWineRanking: {},

  DiscernWineHome: {},
  ScanningPage: {},
  WineLabelSearchRecordList: { initialPage: number },
  WineRecognitionResultIndex: { resId: text, shareUrl: retailerUrl, year: text },
  VideoPage: { videoSrc: retailerUrl, videoTitle: text },
  VideoDetailPage: {
    item: record({
      VideoSrc: retailerUrl,
      VideoTitle: text,
      VideoCoverImageUrl: retailerUrl,
      url: pageUrl,
    }),
  },
  ShortVideoListPage: {},
  ShortVideoDetailPage: { videoId: text },

  Cart: { isNewPage: flag },
  OrderListPage: { state: text },
  MessageListPage: {},
  MessageItemListPage: { Title: text, Type: id },
  ChatCustomer: {},
  MemberSetting: {},
  AccountSecurity: {},
  Privacy: {},
  PermissionSetting: {},
  AboutApp: {},
  AddressManageList: {},
  Login: login,
  SmsLogin: login,
  OneKeyLogin: login,

  WebViewPage: webPage,
  WineKnowledgeHome: webPage,
  Live: webPage,
  jfShopPage: webPage,
  HKContain: subApp(hkPages),
  WineCabinetContain: subApp(cabinetPages),
  VirWineCabinetContain: subApp(virCabinetPages),
};

/** Undefined when the page is closed. */
const paramsFrom = <Routes>(pages: Pages<Routes>, name: unknown, params: unknown): Params | undefined => {
  if (typeof name !== 'string' || !Object.hasOwn(pages, name)) return undefined;
  const page = pages[name as keyof Routes]!;
  return typeof page === 'function'
    ? (page(paramsOf(params)) as Params | undefined)
    : record<Params>(page as Readers<Params>)(params);
};

/** The shop's login address: a guest logs in first, a member goes straight on. */
const loginTarget = (address: string): Target | undefined => {
  const params = webPage({ url: returnUrlOf(address) });
  const state = currentStore().getState();
  if (selectIsLoggedIn(state)) return params && { routeName: 'WebViewPage', params };
  return { routeName: selectLoginRoute(state), params: params && { pageName: 'WebViewPage', params } };
};

/** What a target from outside may open; undefined for nothing. */
export const outsideTarget = ({ routeName, params }: Target): Target | undefined => {
  try {
    const address = routeName === 'WebViewPage' && retailerUrl(paramsOf(params)['url']);
    if (address && shopHelper.isShopLoginAndReg(address)) return loginTarget(address);
    const allowed = paramsFrom(rootPages, routeName, params);
    // On iOS only a page's own button closes `jfShopPage`, and the address may be of a page without one.
    return allowed && { routeName: routeName === 'jfShopPage' ? 'WebViewPage' : routeName, params: allowed };
  } catch {
    return undefined; // Invalid JSON.
  }
};

/** Opens only what the outside may open. */
export const outsideNavigation = (navigation: RootOpener): RootOpener => ({
  routeName: navigation.routeName,
  open(target, how) {
    const allowed = outsideTarget(target);
    if (allowed) navigation.open(allowed, how);
  },
});
