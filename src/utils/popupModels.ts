import type { RootNavigation } from './navigation/rootParams';

/** A coupon of a popup, or a benefit of the Plus membership. */
export interface PopupCouponItem {
  Id?: number | string;
  /** 1 cash, 2 discount, 3 reduction, 4 Plus, 5 gold card. */
  Category?: number;
  CouponCategoryName?: string;
  Description?: string;
  StartTime?: string;
  ExpireTime?: string;
  AppOffSetMoney?: number | string;
  HighDiscount?: number | string;
  ReduceMoney?: number | string;
  JumpUrl?: string;
  TypeStr?: string;
  IconUrl?: string;
  ReducePrice?: string;
}

/** Coupons with a guide: to register, to enter one's birthday, to buy the Plus membership. */
export interface CouponGuideModal {
  AdType?: undefined;
  CouponList?: PopupCouponItem[];
  modalType?: string;
  modalUrl?: string;
  pageCode?: string;
}

export interface AdvertImageAd {
  ImageUrl?: string;
  Url?: string;
  /** A page of the app, or "openBrowser" for `Url` in the system's browser. */
  PageName?: string;
  PageParams?: Record<string, unknown> | string;
  Title?: string;
  textColor?: string;
  /** Milliseconds until it expires, counted from `GetDataTime`. */
  RemainingTime?: number;
  GetDataTime?: number;
  LastShowTime?: number;
  /** Minutes before the same advert may show again. */
  ShowTimeInterval?: number;
}

export interface RecommendProductAd {
  Id: number | string;
  ProductType: number;
  Name: string;
  PicUrl?: string;
  Price?: string;
  PriceTitle?: string;
  OrgPrice?: string;
  OrgPriceTitle?: string;
  DiscountPrice?: string;
  DiscountPriceTitle?: string;
  /** 2: the dark price bar. */
  DiscountType?: number;
  EndTime?: string;
  Score?: { NameShort: string; ScoreString: string }[];
}

/** An advert that a page's popup shows; `pageCode` and `pageData` say for which page it was asked. */
export type PopupAdModel = { pageCode?: string; pageData?: unknown } & (
  | { AdType: 1; Data: RecommendProductAd }
  | { AdType: 2; Data: AdvertImageAd }
);

/** An order on its way to the buyer. */
export interface PendingReceiptOrder {
  OrderId: number | string;
  /** What its tracking is asked for with. */
  No: string;
  Type: number | string;
  FirstProductPictureUrl?: string;
  LatestWuliuStatus?: string;
}

export interface WuLiuModalParams {
  order: PendingReceiptOrder;
  /** Opens the order's page. */
  currentNavigation: RootNavigation;
}
