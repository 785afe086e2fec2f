import type { Id } from '@/store/api/params';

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
  /** Set by a page that shows coupons of its own: it decides where a press leads. */
  onUse?: () => void;
  pageCode?: string;
  pageData?: unknown;
}

/** An advert that a page's popup shows; `pageCode` and `pageData` say for which page it was requested. */
export type PopupAdvert = { pageCode?: string; pageData?: unknown } & (
  | { AdType: 1; Data: RecommendProductAd }
  | { AdType: 2; Data: AdvertImageAd }
);

/** What the server has for a page's popup. Of several pictures the app shows one at a time. */
export type PopupAdModel =
  PopupAdvert | { AdType: 2; Data: AdvertImageAd[]; pageCode?: string } | CouponGuideModal;

export interface PopupQuery {
  pageCode: string;
  pageData?: unknown;
  userName?: string | null;
  time?: Id;
}
