/** Records as the retailer's servers write them: one type each, for clients, store, pages and stand-in. */

/** The reply of every operation of the main shop API. */
export interface MainlandShopResult<Data = unknown> {
  ResultState: boolean;
  ResultCode: number;
  /** For the user, when `ResultState` is false. */
  ResultMessage: string;
  ResultData?: Data;
}

/** The reply of most operations of the Hong Kong shop. */
export interface HKApiResponse<Data = unknown> {
  /** 10001: done; 10002: refused. */
  code: number;
  object?: Data;
  message?: string;
}

// ---- Products in lists

export interface PriceBadgeModel {
  Content: string;
  BGColor?: string;
  Color?: string;
}

export interface NamePrefixModel extends PriceBadgeModel {
  /** Places that the badge takes in the name; by default as many as its text is long. */
  PrefixLength?: number;
}

export interface ProductPicture {
  BigPic: string;
  GreatPic?: string;
  SmallPic?: string | null;
  mobileListPic?: string | null;
}

/** One product in a list of the main shop. */
export interface ProductItemModel {
  Id: number;
  /** 1 stock, 3 futures, 4 cross-border, 6 airport; some lists send it as text. */
  Type: number | string;
  Name: string;
  NameEn?: string;
  /** The names with search hits between <em> and </em>. */
  HightlighterName?: string;
  HightlighterNameEn?: string;
  IsWine?: boolean;
  IsCombination?: boolean;

  DefaultPictureUrl?: string;
  PictureUrl?: string;
  PicUrl?: string;
  pictureUrls?: ProductPicture[];
  PromotionsIcon?: string | null;
  CornerPic?: string | null;
  NamePrefixModel?: NamePrefixModel | null;

  Rank?: string;
  Summary?: string;
  RecommendedReason?: string | null;
  OverView?: string;
  /** Five levels, joined by "&nbsp;»&nbsp;". */
  FullAreaNames?: string;
  AreaNames?: string;
  WineGrapeNames?: string;
  ChateauName?: string;
  Year?: string;
  Capacity?: string;

  Price?: number | string;
  PriceTitle?: string;
  PriceTitleModel?: PriceBadgeModel | null;
  OriginalPrice?: number | string | null;
  PromotionPrice?: number | string | null;
  CustomPrice?: string;
  /** Points to pay with, beside the price. */
  IntegrationValue?: number;
  IsPlusProduct?: boolean;
  PlusPrice?: number | null;
  PlusPriceListTitle?: string;

  StockQuantity?: number;
  LimitBuyCount?: number;
  LimitBuyCountDes?: string;
  /** The wine's GUID in the wine database. */
  WineId?: string;
  TrackValue?: string;

  /** Only on the three records that the app carries itself. */
  IsDemoLocalData?: boolean;
  /** How many a shopper has chosen in a list with steppers; the app keeps it here. */
  inputNumValue?: number;
}

export interface ProductPage {
  ProductList: ProductItemModel[];
  TotalCount: number;
}

/** A series of wines as a block of the home feed. */
export interface IndexTopicCategoryModel {
  id: number;
  productType: number;
  showWhiteWine: boolean;
  Title: string;
  ProductCount: number;
  AdPictureUrl?: string;
  Products: ProductItemModel[];
}

export interface RecommendBlockModel {
  Title: string;
  ShowMore: boolean;
  MoreUrl: string;
  Pic?: string;
  TrackValue?: string;
  Products: ProductItemModel[];
}

/** A column of products on a shop's first screen. */
export interface RecommendColumnRecord {
  Title: string;
  ProductCount: number;
  ShowNewIcon?: boolean;
  MoreUrl?: string;
  PageName?: string;
  PageParams?: Record<string, unknown> | null;
  TrackValue?: string;
  /** 1 to 3 columns; anything else is a strip. */
  ShopIndexLayOut?: number;
  Products: ProductItemModel[];
}

export interface FilterOption {
  Id: number;
  Name: string;
  Count?: number;
}

/** What a product list can be filtered by; a section without options may be missing. */
export interface FilterDataResult {
  Channel?: FilterOption[];
  Varietys?: FilterOption[];
  Countrys?: FilterOption[];
  ProductArea?: FilterOption[];
  Grapes?: FilterOption[];
  Prices?: FilterOption[];
  Score?: FilterOption[];
  TopicCategorys?: FilterOption[];
  TopicGrading?: FilterOption[];
  SubTopicCategorys?: FilterOption[];
}

// ---- Adverts

/** An advert of a carousel. */
export interface AdvertItem {
  PictureUrl?: string;
  ImageUrl?: string;
  VideoUrl?: string;
  Title?: string;
  Content?: string;
  PageName?: string;
  PageParams?: Record<string, unknown> | null;
  LinkURL?: string;
  Url?: string;
  /** Where the home page's tiles find their words and their link. */
  AppLinkUrl?: string;
  MainTitle?: string;
  Text?: string;
  showNavBar?: boolean;
  PictureWidth?: number;
  PictureHeight?: number;
}

/** The advert over the whole screen at launch. */
export interface ScreenAdvertModel {
  AppFullPictureUrl: string;
  SkipTime?: number;
  PageName?: string;
  PageParams?: Record<string, unknown> | string;
  LinkURL?: string;
  JumpBtnText?: string;
  JumpBtnTextColor?: string;
  JumpBtnTextFontSize?: number;
  JumpBtnBackgroundColor?: string;
}

/** A picture that pops up over a page or floats on it. */
export interface AdvertImageAd {
  ImageUrl?: string;
  Url?: string;
  /** A page of the app, or "openBrowser" for `Url` in the system's browser. */
  PageName?: string;
  PageParams?: Record<string, unknown> | string;
  Title?: string;
  textColor?: string;
  /** Milliseconds until the advert expires, counted from `GetDataTime`. */
  RemainingTime?: number;
  GetDataTime?: number;
  LastShowTime?: number;
  /** Minutes before the same advert may show again. */
  ShowTimeInterval?: number;
  width?: number;
  height?: number;
  right?: number;
  opacity?: number;
}

export interface RecommendProductAd {
  Id: number;
  ProductType: number;
  Name: string;
  PicUrl: string;
  Price: string;
  PriceTitle?: string;
  OrgPrice: string;
  OrgPriceTitle?: string;
  DiscountPrice: string;
  DiscountPriceTitle?: string;
  /** 2: the dark price bar. */
  DiscountType?: number;
  EndTime?: string;
  Score?: ProductScore[];
}

export interface ProductScore {
  NameShort: string;
  ScoreString: string;
}

/** A coupon of a popup, or a benefit of the Plus membership. */
export interface PopupCouponItem {
  Id?: number;
  /** 1 cash, 2 discount, 3 reduction, 4 Plus, 5 gold card. */
  Category?: number;
  CouponCategoryName?: string;
  Description?: string;
  StartTime?: string;
  ExpireTime?: string;
  AppOffSetMoney?: number;
  HighDiscount?: number;
  ReduceMoney?: number;
  JumpUrl?: string;
  TypeStr?: 'plus' | 'ruchangquan' | 'storefree';
  IconUrl?: string;
  ReducePrice?: string;
}

/** Coupons with a guide: to register, to enter one's birthday, to buy the Plus membership. */
export interface CouponGuideModal {
  AdType?: undefined;
  Data?: undefined;
  CouponList: PopupCouponItem[];
  modalType?: string;
  modalUrl?: string;
  pageCode?: string;
  pageData?: unknown;
}

/** An advert that a page's popup shows; `pageCode` and `pageData` say for which page it was asked. */
export type PopupAdvert = { pageCode?: string; pageData?: unknown } & (
  | { AdType: 1; Data: RecommendProductAd }
  | { AdType: 2; Data: AdvertImageAd }
);

/** What the server has for a page's popup. Of several pictures the app shows one at a time. */
export type PopupAdModel =
  PopupAdvert | { AdType: 2; Data: AdvertImageAd[]; pageCode?: string } | CouponGuideModal;

/** The live advert that floats over the home page. */
export interface LiveAdvertModel {
  PicUrl: string;
  LinkUrl: string;
  JumpType?: string;
  AppId?: string;
  UserName?: string;
  width?: number;
  height?: number;
  right?: number;
  opacity?: number;
}

/** A popup for whoever searches one of the words or opens one of the wines. */
export interface SearchPopEntry {
  /** Joined by "|", like `wineids`. An entry may have only one of the two. */
  words?: string;
  wineids?: string;
  begin: string;
  end: string;
  image: string;
  appurl: string;
}

// ---- Home page

export interface HomeMenuItemModel {
  Key?: string;
  Text: string;
  TextColor?: string;
  IconType?: string;
  IconUrl?: string;
  IconW?: number;
  IconH?: number;
  IconText?: string;
  IconTextColor?: string;
  BackgroundColor?: string;
  BackgroundImageUrl?: string;
  RightTopTipLogoUrl?: string;
  PageName?: string;
  PageParams?: Record<string, unknown> | null;
  TrackValue?: string;
  WC_IconText?: string;
  WC_IconTextColor?: string;
  WC_IconW?: number;
  WC_IconH?: number;
  WC_IconUrl?: string;
  WC_RightTopTipLogoUrl?: string;
}

export interface HomeConfiguration {
  shareTitle?: string;
  shareDesc?: string;
  sharePath?: string;
  shareImageUrl?: string;
  appHomeTopSwiperIntervalTime?: number;
  MenuConfig?: HomeMenuItemModel[];
  menuConfigUnifiedStyle?: { itemBackgroundColor?: string; itemTextStyle?: Record<string, unknown> } | null;
  UnPlusFeeGuide?: CouponGuideModal | null;
  showHKShopQiJiuTab?: boolean;
}

export interface HomeBarModel {
  Name: string;
  Ico: string | null;
  AspectRatio?: number;
  fontWeight?: string;
  PageTitle: string;
  LinkUrl: string;
  ShowNavBar: boolean;
  Sort: number;
}

export interface HomeDesignProduct {
  Name: string;
  DefaultPictureUrl: string;
  ProductUrl?: string;
  Price?: number | string;
  OriginalPrice?: number | string | null;
  PromotionsIcon?: string | null;
  NamePrefixModel?: NamePrefixModel | null;
  priceTextFontSize?: number;
  priceTextFontIsBold?: boolean;
}

export interface HomeDesignModule {
  Title?: string;
  TitleFontColor?: string;
  SubTitle?: string;
  SubTitleFontColor?: string;
  LinkUrl?: string;
  BgColor?: string;
  BgPic?: string;
  BgPicAspectRatio?: number;
  Ico?: string;
  IcoAspectRatio?: number;
  AspectRatio?: number;
  CssType?: number;
  Products?: HomeDesignProduct[];
  Ads?: { PictureUrl: string; LinkUrl?: string }[];
}

/** What the server designs of the home page: the bar under the header and the blocks above the feed. */
export interface HomeDesign {
  homeBars?: HomeBarModel[];
  designs?: { Id: number; CssType: number; Modals: HomeDesignModule[] }[];
}

/** A picture tile under the home page's header. */
export interface HomeTileAdvertModel {
  imgUrl: string;
  linkUrl: string;
  mainTitle?: string;
  text?: string;
  title?: string;
}

export interface StationMessage {
  summary: string;
  linkurl: string;
  speed?: number;
}

/** An article of the home feed. */
export interface MrjdArticle {
  subject: string;
  summary: string;
  hitCount: number;
  convertList?: string[];
  urls: string;
}

// ---- Member

/** An order on its way to the member. */
export interface PendingReceiptOrder {
  OrderId: number;
  No: string;
  Type: number;
  FirstProductPictureUrl: string;
  LatestWuliuStatus: string;
}

export interface WuliuInfo {
  ExpName: string;
  /** The newest step comes first. */
  Status: { status: string; time: string }[];
}

export interface AddressModel {
  Id: number;
  ReceiptName: string;
  MobileNumber: string;
  DistrictId: number;
  DistrictText: string;
  StreetAddress: string;
  AddressString: string;
  IsDefaultAddress: boolean;
  Lat?: number;
  Lng?: number;
}

/** A kind of messages, with its newest one. */
export interface MessageCategory {
  Type: number;
  UnReadCount: number;
  Description: string;
  Date: string;
  IconUrl: string;
  IconColor: string;
  AccountId: number | null;
  Title?: string;
  /** Of the member's own adviser, `Type` 2. */
  Telephone?: string;
  ExclusiveKeFuText?: string;
}

export interface MessageRecord {
  Id: number;
  Type: number;
  Title: string;
  SubTitle?: string;
  Description: string;
  PictureUrls: string[];
  Url: string;
  Date: string;
  IsRead: boolean;
  HitCount?: number;
  PageName?: string;
  PageParams?: Record<string, unknown> | string;
  topicId?: number;
}

export interface MessagePage {
  Data: MessageRecord[];
  /** Of all pages. */
  Total: number;
}

export interface ShortVideoRecord {
  Id: string;
  Title: string;
  /** A piece of HTML. */
  Des: string;
  ListPic: string;
  SourceVideoUrl: string;
  Width?: number;
  Height?: number;
  /** Kind 9 is left out of the list. */
  LiveType: number;
  ProductId?: number | string;
  ProductType?: number | string;
}

export interface ShortVideoPage {
  VideoList?: ShortVideoRecord[];
}

export interface ShortVideoInfo {
  VideoInfo: ShortVideoRecord;
  IsFavorite: boolean;
  FavoriteCount: number;
}

// ---- Small answers of the main shop

/** A page of a shop's feed: one series of wines. */
export interface TopicPage {
  IndexTopicCategoryModel: IndexTopicCategoryModel;
  PageCount: number;
}

/** What a shop's first screen shows; the tabs are the futures shop's. */
export interface ShopFirstScreenData {
  Adverts?: AdvertItem[];
  PlusAdverts?: AdvertItem[] | null;
  RecommendColumn?: RecommendColumnRecord[];
  ExpectYearList?: { name: string; value: number | string }[];
  ExpectTabList?: { name: string; value: number | string }[];
  SelectExpectTabIndex?: number;
}

/** What the shop suggests while a keyword is typed: a product, or without a `ProductId` a name to search for. */
export interface SearchTip {
  ProductId?: number;
  Type: number;
  Name: string;
  NameEn: string;
  /** The names with the hits between <em> and </em>. */
  HighlighterName: string;
  HighlighterNameEn: string;
  /** A short label beside the name. */
  TypeStr?: string;
}

export interface RecommendedProducts {
  productListTitle?: string;
  ProductList: ProductItemModel[];
}

export interface CartCount {
  ProductCount: number;
}

export interface GiftCoupon {
  Title: string;
  Content: string;
  /** How many more the member may take. */
  RemainNum: number;
}

/** What a login brings. The page may name another one to go on to. */
export interface LoginSecrets {
  /** The access token. */
  Secret: string;
  Aun: string;
  redirectUrl?: string;
  title?: string;
  showNavBar?: boolean;
  noRedirect?: boolean;
}

export interface RegionOption {
  Text: string;
  Value: string;
}

export interface RegionsOfDistrict {
  /** "Provice" is the servers' spelling. */
  ProviceText: string;
  CityText: string;
  AreaText: string;
  Provices: RegionOption[];
  Citys: RegionOption[];
  Areas: RegionOption[];
}

// ---- Side services

/** `returnCode` 1: recognised; 105: not; with any other, `returnMsg` is for the user. */
export interface LabelRecognition {
  returnCode: number;
  returnMsg?: string;
  returnData?: { id: string; imgid: string; status: number; year?: string };
}

/** One place for adverts of the points mall. */
export interface PointsMallAdverts {
  positionTitle: string;
  advertiseList: { imageUrl: string; link: string }[];
}
