import type { Loose } from '@/store/api/records';
import type { SaleProductType } from '../../constants/SaleProductType';

/** What limits the quantity of a purchase. Products and cart rows both carry it. */
export type HKQuantityRules = Loose<{
  saleProductType: SaleProductType;
  /** In bottles. */
  stock: number;
  /** The most that one customer may buy; 0 or less means no limit. */
  quota: number;
  /** Sold by whole cases of `bottleQuantity` bottles; `bottleStock` counts cases. */
  boxSell: boolean;
  bottleQuantity: number;
  bottleStock: number;
  minPurchaseQuantity: number;
  increment: number;
}>;

export type HKFuturePrice = Loose<{ startTime: number; endTime: number; price: number }>;

/** `discount` is a factor, such as 0.95; `point` is given for each bottle. */
export type HKRankBenefit = Loose<{ accountRankType: string; discount: number; point: number }>;

export type HKPopupDetails = Loose<{
  popupTitle: string;
  title: string;
  conditionTitle: string;
  conditionContent: Loose<{ content: string; url: string }>;
  pictureItems: Loose<{ picUrl: string; linkUrl: string; hideNavBar: boolean }>[];
  /** The pictures' height divided by their width. */
  pictureHeightRatio: number;
  textLinkItems: Loose<{ content: string; url: string; hideNavBar: boolean }>[];
}>;

/** A note beside a price. `content` is HTML. */
export type PriceNoteModel = Loose<{
  content: string;
  showPopupDetails: boolean;
  popupDetails: HKPopupDetails;
  url: string;
  hideNavBar: boolean;
}>;

/** Amounts are in HK$, times in milliseconds since 1970. */
export type HKPrices = Loose<{
  /** A `SaleType`. */
  saleType: string;
  /** The list price. */
  price: number;
  priceName: string;
  /** The points that the buyer pays. */
  nPoint: number;
  benefits: HKRankBenefit[];
  /** Only the first window counts. */
  futurePrices: HKFuturePrice[];
  codeActivite: boolean;
  codePrice: number;
  codePriceName: string;
  showPrice: boolean;
  showCodePrice: boolean;
  vipPrice: number;
  vipPriceStartTime: number;
  vipPriceEndTime: number;
  appPrice: number;
  appPriceStartTime: number;
  appPriceEndTime: number;
  activitePrice: number;
  plusPrice: number;
  plusPriceName: string;
  showOriginalPrice: boolean;
  originalPriceName: string;
  priceTitleViewBackgroundColor: string;
  priceTitleViewTextColor: string;
  showVipUserPrice: boolean;
  vipUserPriceName: string;
  vipUserPrice: number;
  vipUserRank: string;
  vipUserDiscount: number;
}>;

export type HKGiveSaleProduct = { id: number } & Loose<{
  /** The heading of the group of gifts. */
  title: string;
  saleProductPictures: Loose<{ pictureUrl: string }>[];
  product: Loose<{ productName: string }>;
  price: number;
  quantity: number;
}>;

/** A wine in a set. `productId` is not the id of a sale product. */
export type HKSuitWine = { productId: number } & Loose<{
  productName: string;
  productNameEn: string;
  picture: string;
  country: string;
  quantity: number;
  unitPrice: number;
  discountPrice: number;
  productRatingAgencies: Loose<{ name: string; minScore: number; maxScore: number }>[];
}>;

/** One record for lists and the product page: lists send `picUrl`, the product page gets `picUrls`. */
export type HKSaleProduct = { id: number } & HKPrices &
  HKQuantityRules &
  Loose<{
    productName: string;
    productNamePlus: string;
    productNameEn: string;
    /** A `ProductType`. */
    productType: string;
    picUrl: string[];
    picUrls: string[];
    activePic: string;
    activePicStartTime: number;
    activePicEndTime: number;
    cornerPic: string;
    differPic: boolean;
    differPicTip: string;
    videoInfo: Loose<{ url: string; jobTitle: string; jobName: string }>;
    share: Loose<{ title: string; content: string; url: string; imgUrl: string }>;

    publish: boolean;
    addCartEnable: boolean;
    limitBuyCount: number;
    /** The `VipRankType` that the product is reserved for. */
    accountRankTypeForbidden: string;
    showStock: boolean;
    stockDesc: string;
    /** Also offered as half a case in a group buy; `spelling` while one is under way. */
    spellSale: boolean;
    spelling: boolean;
    spellTip: string;

    /** The recommendation in lists; `recommand` (so spelt) on the product page. */
    recommended: string;
    recommand: string;
    tip: string;
    fclAirNotice: string;
    remarkAfterPrice: string;
    remarkAfterPrice2: string;
    remarkAfterPlusPrice: string;
    overseaTip: string;
    /** A colour, "|" and a link. */
    overseaTipLinkUrl: string;
    vipUserPriceAfterModel: PriceNoteModel;
    vipCouponPriceAfterModel: PriceNoteModel;
    vipUserTipModel: PriceNoteModel;
    /** Describes the member ranks. */
    memberDescHtml: string;
    feedbackActiveDesc: string;
    feedbackActiveUrl: string;
    noClick: boolean;
    activiteTip: string;
    activiteTimeTip: string;
    activiteStartTime: number;
    activiteEndTime: number;
    showActiveTime: boolean;
    giveSaleProductList: HKGiveSaleProduct[];

    ratingAgencys: Loose<{ enName: string; miScore: number; maScore: number }>[];
    /** The vintages of the same wine. */
    groupVos: { id: number; year?: string | null }[];
    capacity: string;
    packageStr: string;
    category: string;
    drinkingTemperature: string;
    rank: string;
    areaStr: string;
    grapeStr: string;
    /** HTML, like the descriptions of chateau, area and grapes. */
    summary: string;
    saleProductDetailPictures: Loose<{ picUrl: string }>[];
    suitProductListVos: HKSuitWine[];
    chateau: Loose<{ name: string; nameEn: string; coverUrl: string; summary: string }>;
    areaShowVo: Loose<{ areaName: string; areaNameEn: string; areaDesc: string }>;
    grapeShowVoList: Loose<{ grapeName: string; grapeNameEn: string; grapeDesc: string }>[];
  }>;

/** The sale product of a wine in a set. `status` is "success" or "fail". */
export type HKSaleProductLookup = Loose<{
  code: number;
  status: string;
  message: string;
  data: {
    id?: number;
    product?: Pick<HKSaleProduct, 'productName' | 'productNameEn' | 'price' | 'productType'>;
  };
}>;

export type HKCriticReview = { id: number } & Loose<{
  ratingAgency: Loose<{ ratingAgencyName: string; ratingAgencyIconUrl: string }>;
  score: string;
  description: string;
  scoreDate: string;
}>;

export type HKDeliveryRules = Loose<{
  /** Door delivery is offered above this amount. */
  je: number;
  /** Delivery notes and remarks: "|" starts a line, "^" encloses a link. */
  psxz: string[];
  bz: string[];
  ztDesc: string;
  popTip: boolean;
  tipTitle: string;
  tips: string;
}>;

export interface ChannelParams {
  saleProductType: string;
  /** The sale product. */
  id?: number | string;
}
