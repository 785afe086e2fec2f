/*
 * Describes the data that the home page's requests bring and its store keeps, with no code that
 * runs. The design, configuration and recommended blocks keep the server's field names, while a
 * tile advert is a shape of our own that workers.ts fills from three differently named sources.
 * Much is optional because the types check nothing at run time.
 */
import type { CouponGuideModal } from '@/store/popup/records';
import type { NamePrefixModel, ProductItemModel } from '@/store/productList/records';

/**
 * Kept whole for two of the codes; for the oversea shop's suits the store takes just Products.
 */
export interface RecommendBlockModel {
  Title: string;
  ShowMore: boolean;
  MoreUrl: string;
  Pic?: string;
  TrackValue?: string;
  Products: ProductItemModel[];
}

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

/**
 * The built-in menu in homeDefaults.ts uses this type too, so a new required field must be added
 * there as well. PageParams may be null for a page that takes none.
 */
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

/**
 * A partial update, not a full state: for most fields an absent value means "keep the stored one".
 * UnPlusFeeGuide is the exception, as its absence removes the guide.
 */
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

/**
 * Prices may come as numbers or as text, so convert them before calculating.
 */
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

/** The server-configured parts of the home page: the bar under the header and the blocks above the feed. */
export interface HomeDesign {
  /**
   * Both parts are optional, so readers must cope with {}, which is stored as a design like any
   * other.
   */
  homeBars?: HomeBarModel[];
  designs?: { Id: number; CssType: number; Modals: HomeDesignModule[] }[];
}

/** A picture tile under the home page's header. */
export interface HomeTileAdvertModel {
  /**
   * The two required fields get an empty string when a banner comes without them.
   */
  imgUrl: string;
  linkUrl: string;
  mainTitle?: string;
  text?: string;
  title?: string;
}

/**
 * Comes in pages, with the total count beside the list and not in the message.
 */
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

/** One advert slot of the points mall. */
export interface PointsMallAdverts {
  /**
   * Becomes the main title of each picture in the slot, as the pictures have no title of their
   * own.
   */
  positionTitle: string;
  advertiseList: { imageUrl: string; link: string }[];
}
