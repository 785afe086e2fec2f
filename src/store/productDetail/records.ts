import type { ProductScore } from '@/store/popup/records';
import type {
  NamePrefixModel,
  PriceBadgeModel,
  ProductItemModel,
  ProductPicture,
} from '@/store/productList/records';

// The product page's record. Field names are the server's, misspellings included. Missing fields aren't shown.

/** Yuan. */
type Money = number | string;
/** Markup from the server. */
type Html = string;

/** A remark beside or under a price. */
export interface PriceNoteModel {
  content: Html;
  /** The web page that a tap opens. */
  url?: string;
  hideNavBar?: boolean;
  showPopupDetails?: boolean;
  popupDetails?: CommonPopupDetails;
}

/** A tip with a button: "coupon" gets the Plus trial coupon, "open" opens a page, "share" shares the product. */
export interface TipButtonModel {
  content?: Html;
  showBtn?: boolean;
  btnType?: string;
  btnText?: string;
  btnTextColor?: string;
  btnBackgroundColor?: string;
  btnClickTargetUrl?: string;
  btnClickGetCouponType?: string;
  btnCustomShareFlag?: boolean;
  title?: string;
  hideNavBar?: boolean;
  noNeedLogin?: boolean;
  popupDetails?: CommonPopupDetails;
}

/** A panel that explains a price, points or the Plus membership. */
export interface CommonPopupDetails {
  popupTitle?: string;
  title?: string;
  buttonItem?: TipButtonModel | null;
  conditionTitle?: string;
  conditionContent?: { content: Html; url?: string };
  textLinkItems?: { content: Html; url?: string }[];
  pictureItems?: { picUrl: string; linkUrl?: string; hideNavBar?: boolean }[];
  /** Height over width. */
  pictureHeightRatio?: number;
}

/** A pack of bottles; choosing it copies its prices into the record. */
export interface ProductPack {
  SpecStr: string;
  /** Bottles. */
  Specification: number;
  /** What the pack saves. */
  DiscountPrice?: number;
  Price: number;
  IntegrationValue?: number;
  GetQuanValue?: number;
  MemberGetQuanValue?: number;
}

/** A detail picture. 1 unfolds the folded ones (3), 2 folds them again. */
export interface PictureTemplate {
  Content: string;
  ImgWidth?: number;
  ImgHeight?: number;
  ImageType?: number;
}

interface Video {
  HDVideoUrl?: string;
  SourceVideoUrl?: string;
}

export interface CouponOffer {
  CouponCategoryName: string;
  ChanelCode: string;
  /** "1" the stock shop, "2" the cross-border shop. */
  UseChanel?: string;
  /** 1 cash, 2 discount, 3 reduction. */
  Category: number;
  OffSetMoney?: Money;
  HighDiscount?: Money;
  HighMoney?: Money;
  ReduceMoney?: Money;
  FullMoney?: Money;
  Description?: string;
  startTime?: string;
  expireTime?: string;
  /** How many more the member may claim. */
  RemainNum: number;
}

interface Gift {
  Name: string;
  Quantity: number;
}

export interface ProductPromotions {
  /** Add-on products at a special price. */
  fareIncreasePromotion?: {
    Description: string;
    FareProducts: {
      PictureUrl: string;
      Name: string;
      NameEn?: string;
      Quantity: number;
      AddFee: Money;
      /** In the shop. */
      Price: Money;
    }[];
  } | null;
  productPromotions?: {
    Description: string;
    TimeDesc?: string;
    Url?: string;
    GiftProducts?: Gift[];
    GiftCoupons?: Gift[];
  }[];
  giveCouponPromotions?: CouponOffer[];
}

export interface ProductDetailModel extends ProductPromotions {
  Id: number;
  /** The shop, as in `ProductTypes`. */
  Type: number;
  /** 2: an item for points. */
  ProductType?: number;
  IsWine?: boolean;
  IsCombination?: boolean;
  IsPublished?: boolean;
  /** Whether a web page replaces the product page when it isn't on sale. */
  UnPublishShNull?: boolean;
  TopicCategoryId?: number;
  Year?: number | string;
  /** The same wine in other vintages. */
  YearProducts?: { Id: number; Type: number; Year: number | string }[];

  Name: string;
  NameEn?: string;
  NamePlus?: string;
  NamePlusIsRed?: boolean;
  NameAfterTipModel?: { content: Html; contentColor?: string } | null;
  NamePrefixModel?: NamePrefixModel | null;
  Description?: Html;
  DescriptionIsBlack?: boolean;
  Description2?: Html;
  Description2IsBlack?: boolean;
  RecommendedReason?: string | null;
  Summary?: string | null;

  pictureUrls?: Pick<ProductPicture, 'GreatPic'>[] | null;
  DefaultPictureUrl?: { BigPic?: string; SmallPic?: string };
  PromotionsIcon?: string | null;
  CornerPic?: string | null;
  Videos?: {
    Type?: number;
    IntroduceVideos?: (Video & { Title?: string; Desc?: string; AttachDes?: string }) | null;
    LiveVideos?: (Video & { CoverUrl: string })[] | null;
    ChateauVideos?: (Video & { CoverUrl: string }) | null;
  };
  PTempls?: PictureTemplate[] | null;
  /** Follow `PTempls`. */
  EndTempls?: PictureTemplate[] | null;
  ExpectReportPictures?: string[];

  ProductDetailPropertiesModel?: {
    Category?: string;
    Capacity?: string;
    AlcoholicStrength?: string;
    TasteTempe?: string;
    Rank?: string;
    TopicCategoryName?: string;
    PackManner?: string;
    AllSummary?: Html;
  };
  AnnualOutput?: string;
  ChateauName?: string;
  AreaList?: string;
  Grapes?: string;
  Chateau?: {
    ChateauName?: string;
    ForeginName?: string;
    CoverImageUrl?: string;
    ChateauSummary?: Html;
  } | null;
  Area?: {
    chineseName?: string;
    ForeignName?: string;
    grapeVariety?: string;
    climate?: string;
    soil?: string;
    Content?: Html;
  } | null;
  GrapeVarietys?: { ChineseName: string; ForeignName?: string; Content?: Html }[];
  ProductEvaluateAlls?: {
    PictureUrl: string;
    Evaluator: string;
    EvaluateNameEn?: string;
    Score: Money;
    ShowTime?: string;
    Content: string;
  }[];

  Price?: number;
  /** Points to pay with, beside the price. */
  IntegrationValue?: number;
  PriceTitle?: string;
  PriceTitleModel?: PriceBadgeModel | null;
  PriceQuantityDesc?: string;
  PriceQuantityDescIsBlack?: boolean;
  PriceAfterModel?: PriceNoteModel | null;
  PriceAfterModelList?: PriceNoteModel[];
  PriceBottomDesModel?: PriceNoteModel | null;
  NoShowOriginalPrice?: boolean;
  CustomPrice?: string;
  SpecPrice?: ProductPack[];

  PromotionPrice?: number;
  IsPromotionTime?: boolean;
  PromotionPriceTitleModel?: PriceBadgeModel | null;
  PromotionPriceTitle?: string;
  PromotionPriceQuantityDesc?: string;
  PromotionPriceDesc?: Html;
  PromotionPriceDescUrl?: string;
  PromotionPriceDescHideNavBar?: boolean;
  LimitTimePromotionPrice?: number;
  LimitTimePromotionPriceTitleModel?: PriceBadgeModel | null;
  LimitTimePromotionPriceTitle?: string;
  LimitTimeIntegrationValue?: number;
  LimitTimePromotionPriceDesc?: Html;
  LimitTimePromotionPriceDescUrl?: string;
  LimitTimePromotionPriceDescHideNavBar?: boolean;
  /** Alone in the purchase dialog, with its note. */
  PopPriceTitleModel?: { PriceTitleModel?: PriceBadgeModel | null; PopPrice: Money } | null;
  PopPriceAfterModel?: { content: Html } | null;

  MemberDiscoutDescInfos?: { MemberName: string; MemberDisCount: string }[];
  MemberDescHtml?: Html;
  /** Points for the purchase. */
  GetQuanValue?: number;
  GetQuanValueShow?: boolean;
  MemberGetQuanValue?: number;
  ShowIntegrationModal?: boolean;
  partnerJFPopupDetails?: CommonPopupDetails | null;
  RemarkDesModel?: PriceNoteModel | null;
  RemarkDesModelTwo?: PriceNoteModel | null;
  /** Buy one, get one. */
  IsShowMYSY?: boolean;
  ExpPriceDes?: Html;

  isPlusProduct?: boolean;
  isPromotionPricePlusProduct?: boolean;
  PlusPrice?: number;
  PlusPriceTitleModel?: PriceBadgeModel | null;
  PlusPriceTitle?: string;
  plusReducePrice?: Money;
  plusReducePriceText?: string;
  GetPlusQuanValue?: number;
  GetPlusQuanValueShow?: boolean;
  PlusPriceAfterModel?: PriceNoteModel | null;
  PlusPriceAfterModelList?: PriceNoteModel[];
  PlusDeadLineTimeDesc?: string;
  PlusPriceBottomDesModel?: PriceNoteModel | null;
  PlusTipModel?: TipButtonModel | null;
  PlusBuyMethodModel?: {
    enable: boolean;
    title: Html;
    methods: { text: string; toastText?: string; isPlusPrice?: boolean; methodType: Money }[];
  } | null;
  showMemberPrice?: boolean;

  /** Bottles. */
  StockQuantity?: number;
  StockQuantityDesc?: string;
  IsShowStock?: boolean;
  TotalQuantity?: number;
  IsShowTotalQuantity?: boolean;
  LimitQuantity?: number;
  LimitQuantityDes?: string;
  LimitBuyDes?: Html;
  BuyQuantityTipDesc?: string;
  hideSelectNumView?: boolean;
  IsNeedCheckStorehouse?: boolean;

  VipBuy?: boolean;
  NoCanAddCart?: boolean;
  IsNotSeparateBuy?: boolean;
  bottomBuyNowBtnConfig?: {
    text?: string;
    subText?: string;
    backgroundColor?: string;
    textColor?: string;
    textSize?: number;
    subTextColor?: string;
    subTextSize?: number;
    /** False buys at once. */
    showAttributeModal?: boolean;
  } | null;
  /** Whether it is one of the member's favourites. */
  isStoreProductOfUser?: boolean;

  IsShowCDKeyBuy?: boolean;
  CDKeyPriceDesc?: string;
  CDKeyPrice?: Money;
  IsShowBuyCodeDesPrice?: boolean;
  CDKeyInputTitle?: string;
  BuyCode?: string;
  BuyCodeLimitQuantity?: number;
  BuyCodeLimitQuantityDes?: string;
  /** For repeat buyers, who have a code. */
  IsOnlyTwiceCDkeyBuy?: boolean;
  CDKeyTwiceInputTitle?: string;
  TwiceCDkeyTipText?: string;

  /** Whether there are promotions to request. */
  IsShowPromotionDesc?: boolean;

  Tip?: string;
  ExpDeliverTime?: string;
  InvoiceTip?: string;
  DistributionDesc?: Html;
  ZiTiStores?: { Name: string; Address: string; IsShowMap?: boolean; MiNiMapUrl?: string }[];
  PurchaseTip?: string;
  /** The member's own balance. */
  MarvessanCoupon?: number;
  NoReasonReturn?: boolean;
  NoReasonReturnDesc?: Html;
  NoReasonReturnUrl?: string;
  ExpBuyNotice?: Html;
  IsShowLanborAdverse?: boolean;
  LanborAdverseTipText?: string;

  ShareTitle?: string | null;
  ShareContent?: string | null;
  SharePictureUrl?: string | null;
  ShareWebUrl?: string | null;
  ShareShopWeChatUrl?: string | null;
  ShareOnlyWxMini?: boolean;
}

/** The contents of a bundle. */
export interface CombinationProducts {
  /** Bottles. */
  SumCount: number;
  CombinationRelatedProductModelList: {
    ProductId: number;
    Type?: number;
    Product2Name: string;
    Product2NameEn?: string;
    ProductPictureUrl?: string;
    pictureUrls?: ProductItemModel['pictureUrls'];
    Score?: ProductScore[];
    Country?: string;
    Count: number;
    SalePrice?: number;
    IntegrationValue?: number;
  }[];
}

/** Rows of one vintage; `key` is its year. */
interface VintageSection<Row> {
  key: string;
  data: Row[];
}

/** A wine's scores and awards by vintage. */
export interface GradesAndAwards {
  TastingNoteModels?: VintageSection<{ LogoSrc?: string; ChineseName: string; Score: string }>[] | null;
  AwardModels?: VintageSection<{ Chinesename: string; AwardGrade: string }>[] | null;
}
