import type { FastDeliveryShopContext } from '@/components/product/fastDelivery/localCart';
import type { RetrievalState, ValueTab } from '@/pages/Retrieval/retrievalModel';
import type { AddressModel } from '@/store/address/records';
import type { DeliveryPosition, SaleChannel } from '@/store/fastDelivery/records';
import type { CommonParams, PageNavigation, PageProps, Params } from './types';

/** What the app was started with: a push message, a shortcut or a link. */
export interface StartParams {
  /** False also for Android's push messages, because any app can send the same options. */
  isPush?: boolean;
  page?: string;
  params?: Params | string;
  uri?: string;
  IsOpenSplashScreenPage?: boolean;
}

export interface WebViewPageParams {
  url?: string;
  title?: string;
  showNavBar?: boolean;
  statusBarTheme?: string;
  hideStatusBar?: boolean;
  isFirstIndex?: boolean;
  webViewNotIntercept?: boolean;
  isCashier?: boolean;
  callback?: (payload: unknown) => void;
  recoveryParams?: LoginRouteParams;
}

export interface LoginRouteParams {
  pageName?: string;
  params?: Params;
  paramCallBackSuccessFn?: () => void;
  callbackFn?: () => void;
}

export interface ChatCustomerParams {
  exclusive?: boolean;
  productName?: string;
  productId?: number | string;
  orderId?: number | string;
  fromType?: string;
  payload?: { orderId?: number | string; productId?: number | string };
}

/** The playback state that a video page returns. "palyEnd" is misspelt in the web pages' messages too. */
export interface PlayerStatus {
  slideValue: number;
  currentTime: number;
  palyEnd: boolean;
}

export interface VideoPageParams {
  videoSrc: string;
  videoTitle?: string;
  slideValue?: number;
  currentTime?: number;
  goBackFn?: (status: PlayerStatus) => void;
}

export interface ProductInfoParams {
  productId?: string | number;
  productType?: string | number;
  storeId?: string | number;
  productName?: string;
  productNameEn?: string;
  isCombination?: boolean;
  isWine?: boolean;
  productPictureUrls?: { BigPic: string }[];
  buyCode?: string;
  urlQueryParams?: string | null;
  fastDeliveryShop?: FastDeliveryShopContext | null;
  /** Loads by `wineGuid` and `wineYear`; wins over the other ways to load. */
  isGetProductDetailByGuidAndYear?: boolean;
  wineGuid?: string;
  wineYear?: string | number;
  /** Loads by `productId` alone. */
  isGetProductDetailById?: boolean;
}

export interface LabelPhotoParams {
  imageUri: string;
  /** The push token, despite the name. */
  IMEI?: string | null;
}

export interface ChooseAddressResult {
  type: 'chooseaddress';
  addressId: string | number;
  /** Only from the fast-delivery chooser. */
  position?: DeliveryPosition;
}

export interface ContainParams {
  initialRouteName?: string;
  initialRouteParams?: Params;
}

/** The futures shop passes its vintage tabs on to the lists that it opens. */
interface VintageTabs {
  yearList?: ValueTab[];
  yearSelectedIndex?: number;
}

type None = object;

/** The routes of the root stack and what each is opened with. */
export interface RootParams {
  Splash: { advertModel?: object; callBackFn?: () => void };
  AppMainTabContainer: StartParams;
  DiscernWineHome: None;
  DiscernWinePreview: LabelPhotoParams;
  DiscernWineFail: LabelPhotoParams;
  MemberSetting: None;
  AccountSecurity: None;
  Privacy: None;
  PermissionSetting: None;
  AboutApp: { headerTitle?: string };
  MemberShopTabContainer: {
    initialRouteName?: 'MemberShopIndex' | 'OverseaShopInex' | 'ThreeTabItem' | 'Cart' | 'ShopMemberCenter';
    initialRouteParams?: Params;
  };
  ExpectShopInex: { sc?: string; cty?: string; bncode?: string; title?: string };
  TopicProductList: VintageTabs & {
    productType?: string | number;
    /** The series; -1 for all. */
    id?: string | number;
    showWhiteWine?: boolean;
    retrievalState?: Partial<RetrievalState>;
    StoreId?: string | number;
  };
  Search: VintageTabs & {
    productType?: string | number;
    contentShowViewType?: string;
    fromPageType?: string;
    StoreId?: string | number;
    searchText?: string;
    newRetrievalInitStateParams?: Partial<RetrievalState> | null;
  };
  WebViewPage: WebViewPageParams;
  ChatCustomer: ChatCustomerParams;
  VideoPage: VideoPageParams;
  ProductInfo: ProductInfoParams;
  ImageShow: { images: string[]; imageIndex?: number };
  WineKnowledgeHome: WebViewPageParams;
  Live: WebViewPageParams;
  jfShopPage: WebViewPageParams;
  AddressManageList: None;
  AddressAddOrEdit: {
    address?: AddressModel;
    addressType?: string;
    callback?: (result: ChooseAddressResult) => void;
  };
  OrderChooseAddressList: {
    addressId?: string | number;
    addressType?: string;
    callback?: (result: ChooseAddressResult) => void;
  };
  Cart: { isNewPage?: boolean };
  Login: LoginRouteParams;
  SmsLogin: LoginRouteParams;
  OneKeyLogin: LoginRouteParams;
  ScanningLogin: { token?: string; callbackFn?: () => void };
  WineLabelSearchRecordList: {
    IMEI?: string | null;
    /** A `spotPageIndex`. */
    initialPage?: number;
    checkIsOpenNotificationFlag?: boolean;
  };
  WineSelection: { productType?: number; defaultParams?: Params };
  AirportIndex: None;
  WineRecognitionResultIndex: {
    resId?: string;
    shareUrl?: string;
    year?: string;
    noYearShowNoCheckYearItem?: boolean;
  };
  OrderListPage: { state?: string; url?: string };
  VideoDetailPage: {
    item: { VideoSrc: string; VideoTitle: string; VideoCoverImageUrl?: string; url?: string };
    slideValue?: number;
    currentTime?: number;
    goBackFn?: (status: PlayerStatus) => void;
  };
  MessageListPage: None;
  MessageItemListPage: { Title?: string; Type?: number | string };
  ScanningPage: { title?: string };
  AllCategoryPage: { productType?: number };
  SignaturePadPage: { callBackFn?: (result: string, isPortrait: boolean) => void };
  ShortVideoListPage: None;
  ShortVideoDetailPage: { videoId?: string; pageIndex?: number; current?: number };
  ChineseWinesIndex: None;
  ChineseWineries: None;
  ChineseWineryInfo: { brandId?: string | number };
  ChineseWineHighScore: None;
  ChineseWineRanking: None;
  FastDeliveryIndex: None;
  FastDeliveryShop: { saleChannel?: SaleChannel };
  FastDeliveryChooseAddressList: {
    addressId?: string | number;
    addressType?: string | number;
    shopLatitude?: number;
    shopLongitude?: number;
    /** Lists addresses beyond `deliveryMaxDistance` separately. */
    isOrderChooseAddress?: boolean;
    /** Kilometres. */
    deliveryMaxDistance?: number;
    callback?: (result: ChooseAddressResult) => void;
  };
  HKContain: ContainParams;
  WineCabinetContain: ContainParams;
  VirWineCabinetContain: ContainParams;
}

export type RootRoute = keyof RootParams;
/** A root route with params that fit it. */
export type RootTarget = { [Name in RootRoute]: { routeName: Name; params?: RootParams[Name] } }[RootRoute];
export type RootNavigation = PageNavigation<RootParams>;
export type RootOpener = Pick<RootNavigation, 'routeName' | 'open'>;
export type RootPageProps<Name extends RootRoute> = PageProps<RootParams, Name>;
export type { CommonParams };
