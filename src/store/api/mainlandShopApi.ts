import { UrlUtil } from '@/config/UrlUtil';
import { osIsAndroid } from '@/platform/os';
import type { AccountReply, MemberCentreData, WuliuInfo } from '@/store/accountIndex/records';
import type { AddressForm, AddressModel, RegionOption, RegionsOfDistrict } from '@/store/address/records';
import type { AppUpdateInfoFile } from '@/store/appCore/actions';
import type { PushDevice } from '@/store/appCore/records';
import type { AdvertItem, ScreenAdvertModel } from '@/store/appScreenAdvert/records';
import type { CartCount, GiftCoupon } from '@/store/cart/records';
import type { ShopConfiguration } from '@/store/category/records';
import type {
  Billboards,
  BillboardWines,
  ChineseWineries,
  ChineseWinery,
  ChineseWinesIndexData,
  ScoredWine,
} from '@/store/chineseWines/records';
import type { CartSelectModel, FastDeliveryPrice, FastDeliveryShopModel } from '@/store/fastDelivery/records';
import type { CountByCountry, CountByTopic, MatchCount, ProductCounts } from '@/store/filterData/actions';
import type { FilterDataResult, FilterQuery } from '@/store/filterData/records';
import type { SmsCodeSent } from '@/store/login/actions';
import type { LoginSecrets, OneKeyLogin, ScanningLogin } from '@/store/login/records';
import type {
  HomeConfiguration,
  HomeDesign,
  LiveAdvertModel,
  RecommendBlockModel,
  StationMessage,
} from '@/store/mainPage/records';
import type { ShopFirstScreenData } from '@/store/memberShopIndexPage/records';
import type { MessageCategory, MessagePage } from '@/store/message/records';
import type { PopupAdModel, PopupCouponItem, PopupQuery } from '@/store/popup/records';
import type {
  CombinationProducts,
  GradesAndAwards,
  ProductDetailModel,
  ProductPromotions,
} from '@/store/productDetail/records';
import type {
  ProductConditions,
  ProductFilterModel,
  ProductItemModel,
  ProductPage,
  RecommendedProducts,
  TopicPage,
} from '@/store/productList/records';
import type { SearchPopEntry, SearchTip } from '@/store/search/records';
import type { ShortVideoInfo, ShortVideoPage } from '@/store/shortVideo/records';
import { Hepler } from '@/utils/Hepler';
import { createClient, hideLoadingWithoutNetwork } from './httpClient';
import { loginRecord } from './loginRecord';
import type { Id } from './params';
import type { HKApiResponse, MainlandShopResult } from './records';

const api = createClient(UrlUtil.getAppAPIBaseUrl(), { PerRecommendIsEnable: 'true' });
hideLoadingWithoutNetwork(api);
/** A client of its own: the login in the headers is for the API hosts only. */
const imageHost = createClient(UrlUtil.getImageResourceBaseUrl());

const send = async <Body>(path: string, body?: object, elsewhere?: { baseURL: string }) => {
  await storedLogin;
  return api.post<Body>(path, body, elsewhere);
};
const post = <Data = unknown>(path: string, body?: object) => send<MainlandShopResult<Data>>(path, body);

/** A static file; the timestamp bypasses caches. */
const file = <Content>(path: string, client = api) =>
  client.get<Content>(path, { v: Date.now() }, { headers: { Accept: '' } });

/** Joins a list with commas. 0 and missing values are sent unchanged. */
const asText = (value: unknown) => (value ? String(value) : value);

const addressFields = (address: AddressForm) => ({
  ReceiptName: address.receiptName,
  MobileNumber: address.mobileNumber,
  DistrictId: address.districtId,
  StreetAddress: address.streetAddress,
  AddressType: address.AddressType,
});

/** Counts logins and logouts. */
let tokenChanges = 0;

interface Paging {
  pageIndex: number;
  pageSize: number;
}

/**
 * The main shop's API. No operation uses `this`, because screens pass them around as plain functions.
 * An operation throws before sending anything when required params are missing.
 */
export const mainlandShopApi = {
  // ---- The login in the headers

  setMainlandShopToken(token: string, aun: string) {
    tokenChanges++;
    api.setHeader('WINE.AUTH', token);
    api.setHeader('Aun', aun);
  },

  addMainlandShopApiHeader: (name: string, value: string) => void api.setHeader(name, value),

  setPersonalRecommendIsEnable: (value: string) => void api.setHeader('PerRecommendIsEnable', value),

  /** Returns whether the headers now hold a login. */
  async initTokenFromStore(): Promise<boolean> {
    const changes = tokenChanges;
    const stored = await loginRecord.read().catch(() => 'refused' as const);
    // A login or logout during the read is newer than the stored token.
    if (stored === 'refused' || tokenChanges !== changes) return !!api.headers['WINE.AUTH'];
    const token = Hepler.GetUrlQueryString(stored?.WINEAUTH || '', 'WINE.AUTH');
    if (!token) return false;
    api.setHeader('WINE.AUTH', token);
    if (stored?.Aun) api.setHeader('Aun', stored.Aun);
    return true;
  },

  // ---- Home page, configuration, adverts

  getMainPage: () => post('/common/GetAPPHomeConfig'),
  getAPPHomeConfigV3: () => post<HomeConfiguration>('/common/GetAPPHomeConfigV3'),
  getAppHomeBaseDataV2: () => post('/common/GetAppHomeBaseDataV2'),
  getShopConfigJsonByType: (type: Id) => post<ShopConfiguration>('/common/GetShopConfig', { type }),
  /** The body is the design itself. */
  getAPPHomeDesign: () => send<HomeDesign>('/common/GetAPPHomeDesign'),
  getAppScreenAdvert: ({ userName, time }: { userName?: string; time?: Id }) =>
    post<ScreenAdvertModel>('/Common/GetAppScreenAdvertByUserName', { userName, time }),
  getActivityZoneList: () => post<unknown[]>('/Product/ActivityZone'),
  getBannerAd: (code: string) => post<AdvertItem[]>('/Common/GetAd', { code }),
  getRecommendData: (code: string, pageSize: number) =>
    post<RecommendBlockModel>('/Product/GetRecommend', { code, pageSize }),
  getAPPHomeRecommend: () => post<unknown[]>('/Product/GetAPPHomeRecommend'),
  getStationSystemMessage: (pageIndex: number, pageSize: number) =>
    post<{ Data: StationMessage[]; Count: number }>('/Common/GetStationSystemMessage', {
      pageIndex,
      pageSize,
    }),
  sendClickModule: (moduleType: Id, moduleName: string, userName?: string) =>
    post('/Common/StatisticsClickModuleInfo', {
      moduleType,
      moduleName,
      userName,
      key: 'marvessanClickModule',
      platform: osIsAndroid ? 'android' : 'ios',
      // The version of the analytics protocol, not of the app.
      version: '5.5.6',
    }),
  getCoupons: () => post<PopupCouponItem[]>('/Common/GetCouponAdver'),
  getAppInitConfig: (md5Code: string, timestamp: Id) =>
    post('/Common/GetAppInitConfig', { md5Code, timestamp }),
  GetAppPopupAd: ({ pageCode, pageData, userName, time }: PopupQuery) =>
    post<PopupAdModel>('/Common/GetAppPopupAd', { pageCode, pageData, userName, time }),
  GetLiveAdver: () => post<LiveAdvertModel>('/Common/GetLiveAdver'),
  SetUMPushDeviceToken: ({ accountId, deviceToken, md5Code, timestamp }: PushDevice) =>
    post('/Common/SetUMPushDeviceTokenForAccountId', { accountId, deviceToken, md5Code, timestamp }),
  getHKIndexProducts_hkShop: () =>
    send<HKApiResponse>('/PushProduct/getIndexProducts', undefined, {
      baseURL: UrlUtil.getHKShopAPIBaseUrl(),
    }),

  // ---- Lists, filters, counts, search

  getMainPageFirstScreen: (params?: { type?: Id; cty?: string }) =>
    post<ShopFirstScreenData>('/product/index', { type: params?.type || 1, cty: params?.cty || '' }),
  getMainPageTopic: (type: Id, pageIndex: number) =>
    post<TopicPage>('/Product/GetIndexTopicCategory', { type, pageIndex }),
  getOverseaShopIndexPageProductList: (
    sort: string,
    direction: string,
    pageIndex: number,
    PriceIds?: Id,
    ScoreId?: Id,
  ) => post('/Product/IndexProductList', { t: '4', sort, direction, pageIndex, PriceIds, ScoreId }),
  getExpectShopIndexPageProductList: (
    sort: string,
    direction: string,
    pageIndex: number,
    PriceIds?: Id,
    ScoreId?: Id,
  ) => post('/Product/IndexProductList', { t: '3', sort, direction, pageIndex, PriceIds, ScoreId }),
  getProductList: (
    t: Id,
    sort: string,
    direction: string,
    pageIndex: number,
    PriceIds?: Id,
    ScoreId?: Id,
    TopicCategoryIds?: Id,
    showWhiteWine?: boolean,
    q?: string,
  ) =>
    post<{ Productlist: ProductItemModel[]; TotalCount: number }>('/Product/IndexProductList', {
      t,
      sort,
      direction,
      pageIndex,
      PriceIds,
      ScoreId,
      TopicCategoryIds,
      showWhiteWine,
      q,
    }),
  getHotProductList: (channel: Id, top: number, StoreId?: Id) =>
    post<{ List: string[] }>('/Product/GetTopHotSaleWine', { channel, top, StoreId }),
  getSearchTipListByKeyWord: (
    type: Id,
    keyword: string,
    StoreId?: Id,
    TopicCategoryId?: Id | number[] | null,
  ) =>
    post<{ Data: SearchTip[]; IsEn: boolean }>('/Product/GetTopProductInfoListByKeyWord', {
      type,
      keyword,
      hasChannels: true,
      StoreId,
      TopicCategoryId,
    }),
  getFilterData: ({ module, topicCategoryId, varietyId, Capacity }: FilterQuery) =>
    post<FilterDataResult>('/Product/GetSeriesItemByModule', {
      module,
      topicCategoryId: topicCategoryId || 0,
      varietyId: varietyId || 0,
      Capacity,
    }),
  newGetProductList: (filter: ProductFilterModel) =>
    post<ProductPage>(`/Product/GetIndexProductBySkip?Sort=${filter.Sort}&Direction=${filter.Direction}`, {
      AreaIds: asText(filter.AreaIds),
      ProductAreaIds: asText(filter.ProductAreaIds),
      PriceIds: asText(filter.PriceIds),
      ScoreId: asText(filter.ScoreId),
      VarietyIds: asText(filter.VarietyIds),
      GrapeIds: asText(filter.GrapeIds),
      JiFenIds: asText(filter.JiFenIds),
      TopicCategoryIds: asText(filter.TopicCategoryIds),
      TopicGradingIds: asText(filter.TopicGradingIds),
      Type: asText(filter.Type),
      PageIndex: asText(filter.PageIndex),
      PageSize: asText(filter.PageSize),
      SearchValue: filter.SearchValue,
      Iscombination: filter.Iscombination,
      Year: filter.Year,
      BrandId: filter.BrandId,
      Capacity: filter.Capacity,
      version: 'new',
      // Only the airport shop has stores.
      ...(filter.Type.toString() === '6' && { StoreId: filter.StoreId!.toString() }),
    }),
  getAIRecommendProductBySkip: ({ pageIndex }: { pageIndex: number }) =>
    post<RecommendedProducts>('/Product/GetAIRecommendProductBySkip', {
      PageIndex: pageIndex.toString(),
      PageSize: 10,
      version: 'new',
    }),
  getXHAIRecommendProductBySkip: ({ pageIndex }: { pageIndex: number }) =>
    post<RecommendedProducts>('/Product/GetXHAIRecommendProductBySkip', {
      PageIndex: pageIndex.toString(),
      PageSize: 10,
    }),
  getKJAIRecommendProductBySkip: ({ pageIndex }: { pageIndex: number }) =>
    post<RecommendedProducts>('/Product/GetKJAIRecommendProductBySkip', {
      PageIndex: pageIndex.toString(),
      PageSize: 10,
    }),
  getProductCountByCountryIds: ({ CountryIds, StoreId, Module }: CountByCountry) =>
    post<ProductCounts>('/Product/GetAllProductCountByCountryIds', {
      xtid: CountryIds,
      storeId: StoreId,
      module: Module,
    }),
  getProductCountByTopicIds: ({ TopicIds, StoreId, Module }: CountByTopic) =>
    post<ProductCounts>('/Product/GetAllProductCountByTopicIds', {
      xtid: TopicIds,
      storeId: StoreId,
      module: Module,
    }),
  getProductCountByFilterConditionsModel: (filter: ProductConditions) =>
    post<MatchCount>('/Product/GetIndexCount', {
      AreaIds: filter.AreaIds.toString(),
      ProductAreaIds: filter.ProductAreaIds.toString(),
      VarietyIds: filter.VarietyIds.toString(),
      GrapeIds: filter.GrapeIds.toString(),
      PriceIds: filter.PriceIds.toString(),
      TopicCategoryIds: filter.TopicCategoryIds.toString(),
      TopicGradingIds: filter.TopicGradingIds.toString(),
      JiFenIds: filter.JiFenIds.toString(),
      ScoreId: filter.ScoreId.toString(),
      Type: filter.Type.toString(),
      SearchValue: filter.SearchValue,
      Capacity: filter.Capacity,
      version: 'new',
      storeId: filter.StoreId,
    }),
  getAirportAdverts: (storeid: Id) => post<AdvertItem[]>('/Product/GetStoreTopPictures', { storeid }),

  // ---- Product page and purchase

  getProductDetail: (id: Id, type?: Id | null, storeId?: Id, urlQueryParams?: string | null) =>
    post<{ Model?: ProductDetailModel }>('/Product/GetProductInfo', { id, type, storeId, urlQueryParams }),
  getProductDetailByGuidAndYear: (wineGuid: string, year: Id) =>
    post<{ Model?: ProductDetailModel }>('/Product/GetProductInfoByWineIdAndYear', { wineGuid, year }),
  getProductDetailByProductId: (id: Id) =>
    post<{ Model?: ProductDetailModel }>('/Product/GetProductInfoByProductId', { id }),
  getProductPromotions: (productId: Id, type: Id) =>
    post<ProductPromotions>('/Product/GetProductPromotions', { productId, type }),
  getProductAllGradeAndAward: (productId: Id) =>
    post<{ VintageModel?: GradesAndAwards }>('/Product/GetAllGradeAndAward', { productId }),
  /** Returns 1 when the product is now a favourite. */
  productFavoriteOrCancel: (id: Id, type: Id, action: boolean) =>
    post<number>('/Product/StoreProduct', { id, type, action }),
  getCombinationRelatedProductList: (combinationProductId: Id, type: Id) =>
    post<CombinationProducts>('/Product/GetCombinationRelatedProductModelList', {
      combinationProductId,
      type,
    }),
  getGiveCoupon: (chanelCode: string, type?: string) =>
    post<GiftCoupon>('/Account/GetGiveCoupon', { chanelCode, type }),
  recordFootprint: (ProductId: Id, type: Id) => post('/Account/RecordFootprint', { ProductId, type }),
  productCheckCDKey: (pid: Id, buycode: string) =>
    post<{ quantity?: number }>('/Product/CheckVerCode', { pid, buycode }),
  productCheckTwiceBuyCode: (pid: Id, twiceBuyCode: string) =>
    post<{ quantity?: number }>('/Product/CheckTwiceBuyCode', { pid, twiceBuyCode }),
  checkProductStoreHouse: (id: Id, quantity: Id, type: Id = '1') =>
    post('/Product/CheckProductStoreHouse', { id, quantity, type }),
  getCartProductSum: () => post<CartCount>('/Order/GetCartData'),
  addProductToCart: (
    productId: Id,
    type: Id,
    num: Id,
    isUpdate: boolean,
    spec?: Id,
    storeId?: Id,
    cartFromType?: number,
    cartFromTypeId?: Id,
  ) =>
    post('/Order/AddProductToCart', {
      productId,
      type,
      num,
      isUpdate,
      spec: spec || 1,
      storeId,
      cartFromType,
      cartFromTypeId,
    }),

  // ---- Login, account, addresses, orders

  getAccountIndex: () => send<AccountReply>('/Account/GetAccountIndex'),
  getAccountIndexDataModel: () => post<Partial<MemberCentreData>>('/common/GetAccountIndexAd'),
  getAccountIndexGradeRights: () => post<Partial<MemberCentreData>>('/account/GetAccountGradeRights'),
  login: (userName: string, password: string, md5Code: string) =>
    post<LoginSecrets>('/Account/AppApiLogin', { userName, password, md5Code }),
  sendSmsCode: (newMobile: string, md5Code: string) =>
    post<SmsCodeSent>('/Account/AppApiSendSmsCode', {
      newMobile,
      md5Code,
      isAlwaysSend: true,
    }),
  smsCodeLogin: (mobilePhone: string, md5Code: string, smsCode: string) =>
    post<LoginSecrets>('/Account/AppApiSmsCodeLogin', { mobilePhone, md5Code, smsCode }),
  register: (userName: string, md5Code: string, validCode: string) =>
    post<LoginSecrets>('/Account/Reg', { userName, md5Code, validCode }),
  oneKeyLogin: ({ token, md5Code, timestamp, platform, deviceUniqueId }: OneKeyLogin) =>
    post<LoginSecrets>('/Account/AppApiOnekeyLogin', { token, md5Code, timestamp, platform, deviceUniqueId }),
  scanningLogin: ({ token, state, userName }: ScanningLogin) =>
    post('/Account/ScanLogin', { token, state, userName }),
  getMyAddressList: ({ AddressType }: { AddressType?: string }) =>
    post<{ List: AddressModel[] }>('/Account/GetMyAddress', { AddressType }),
  setDefaultAddress: (Id: Id) => post('/Account/SetDefaultAddress', { Id }),
  deleteAddress: (Id: Id) => post('/Account/DeleteAddress', { Id }),
  getAddressChooseOptionByParentId: (parentId: Id) =>
    post<{ OptionList: RegionOption[] }>('/Account/GetOptionByParentId', { parentId }),
  getAddressDistricts: (districtId: Id) => post<RegionsOfDistrict>('/Account/GetDistricts', { districtId }),
  addNewAddress: (address: AddressForm) =>
    post<{ AddressId: number }>('/Account/AddNewAddress', addressFields(address)),
  editAddress: (address: AddressForm) =>
    post('/Account/EditOldAddress', { Id: address.Id, ...addressFields(address) }),
  getWuliuInfo: (no: string, type: Id) => post<WuliuInfo>('/Account/GetWuliuInfo', { no, type }),
  confirmOrderGoods: (Id: Id) => post('/Account/ConfirmGoods', { Id }),

  // ---- Static files

  getIOSAppUpdateInfo: () => file<AppUpdateInfoFile>('/app/update_IOS.json'),
  getAndroidAppUpdateInfo: () => file<AppUpdateInfoFile>('/app/update_Android.json'),
  getIOSApp_WineCabientModule_UpdateInfo: () =>
    file<AppUpdateInfoFile>('/app/update_winecabinet_module_IOS.json'),
  getAndroidApp_WineCabientModule_UpdateInfo: () =>
    file<AppUpdateInfoFile>('/app/update_winecabinet_module_Android.json'),
  getsearchKeyWordPopInfo: () => file<SearchPopEntry[]>('/configs/searchpop.json', imageHost),

  // ---- Channels

  MessageController: {
    GetLatestOneMessage: () => post<MessageCategory[]>('/Message/LatestOneMessage'),
    GetMessageListByType: ({ Type, PageIndex }: { Type: Id; PageIndex: number }) =>
      post<MessagePage>('/Message/GetPageByType', {
        type: Type,
        page: PageIndex,
        limit: 10,
      }),
    /** -1 marks them all. */
    SetReadByMessageId: (messageId: Id) => post('/Message/SetRead', { messageId }),
  },

  ShortVideoController: {
    GetShortVideoList: (pageIndex: number, pageSize: number) =>
      post<ShortVideoPage>('/MainSite/GetShortVideoList', { pageIndex, pageSize }),
    GetShortVideoInfo: (videoId: Id) => post<ShortVideoInfo>('/MainSite/ShortVideoInfo', { videoId }),
    FavoriteVideo: (videoId: Id, isCancel?: boolean) =>
      post<undefined>('/MainSite/FavoriteVideo', { videoId, isCancel }),
  },

  // Called through the generic request, which passes one argument.
  ChineseWinesController: {
    GetIndexData: (_?: unknown) => post<ChineseWinesIndexData>('/product/ChineseWine'),
    GetChineseWineList: (_?: unknown) => post<ChineseWineries>('/product/GetChineseWineList'),
    GetBrandInfo: ({ Id }: { Id: Id }) => post<ChineseWinery>(`/product/GetBrandInfo?id=${Id}`),
    GetHighScoreChineseWines: ({ type, pageIndex }: { type: Id; pageIndex: number }) =>
      post<ScoredWine[]>(
        `/product/GetHighScoreChineseWines?type=${Number(type)}&pageSize=10&pageIndex=${pageIndex}`,
      ),
    GetBillBoardList: (_?: unknown) => post<Billboards>('/product/GetBillBoardList'),
    GetBillBoardWines: ({ Id }: { Id: Id }) =>
      post<BillboardWines>(`/product/GetBillBoardWines?billboardId=${Id}`),
  },

  RecommendFlagStoresController: {
    GetRecommendFlagStores: (_?: unknown) => post('/product/GetRecommendFlagStores'),
  },

  FastDeliveryController: {
    GetFastDeliveryShopList: ({ pageIndex, pageSize, lat, lng }: Paging & { lat: number; lng: number }) =>
      post<FastDeliveryShopModel[]>('/product/GetFastDeliveryShopList', { pageIndex, pageSize, lat, lng }),
    GetFastDeliveryShopProducts: ({ saleChannelId, pageIndex, pageSize }: Paging & { saleChannelId: Id }) =>
      post<ProductItemModel[]>('/product/GetFastDeliveryShopProducts', {
        saleChannelId,
        pageIndex,
        pageSize,
      }),
    GetAllDiscountPrice: ({ cartSelectModels }: { cartSelectModels: CartSelectModel[] }) =>
      post<FastDeliveryPrice>('/order/GetAllDiscountPrice', { cartSelectModels }),
  },
};

/**
 * The first requests can precede the account check. They wait for the stored token, or a member would see
 * a guest's shop. If the storage hangs, they go ahead after one second.
 */
const storedLogin = Promise.race([
  mainlandShopApi.initTokenFromStore(),
  new Promise(resolve => setTimeout(resolve, 1000)),
]);
