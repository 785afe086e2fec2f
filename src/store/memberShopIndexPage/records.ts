import type { AdvertItem } from '@/store/appScreenAdvert/records';
import type { ProductItemModel } from '@/store/productList/records';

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

/** What a shop's first screen shows; the tabs are the futures shop's. */
export interface ShopFirstScreenData {
  Adverts?: AdvertItem[];
  PlusAdverts?: AdvertItem[] | null;
  RecommendColumn?: RecommendColumnRecord[];
  ExpectYearList?: { name: string; value: number | string }[];
  ExpectTabList?: { name: string; value: number | string }[];
  SelectExpectTabIndex?: number;
}
