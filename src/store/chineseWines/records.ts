import type { AdvertItem } from '@/store/appScreenAdvert/records';
import type { RecommendColumnRecord } from '@/store/memberShopIndexPage/records';
import type { ProductItemModel } from '@/store/productList/records';

/** A tile of the channel; it names a page of the app or has a link. */
export interface ChannelLinkItem {
  /** Of a region; the other tiles have a picture. */
  Logo?: string;
  PictureUrl?: string;
  Name?: string;
  Title?: string;
  LinkURL?: string;
  PageName?: string;
  PageParams?: Record<string, unknown> | null;
  showNavBar?: boolean;
}

export interface ChineseWinesIndexData {
  Name: string;
  /** Of the wineries. */
  Title: string;
  /** With any text there are more wineries than shown. */
  MoreUrl: string;
  SharePictureUrl: string;
  Banners?: AdvertItem[];
  BrandItems?: { Id: number; Logo: string }[];
  RegionItems?: ChannelLinkItem[];
  BottomRecommend?: {
    LeftRecommends: ChannelLinkItem[];
    RightItem1: ChannelLinkItem | null;
    RightItem2: ChannelLinkItem | null;
    RightItem3: ChannelLinkItem | null;
  };
  RecommendData?: RecommendColumnRecord[];
}

export interface ChineseWineries {
  BrandCategoryList?: {
    Id: number;
    Pic: string;
    Name: string;
    NameEn: string;
    Products: ProductItemModel[];
  }[];
  BrandCategoryPic: string;
  SharePictureUrl: string;
}

export interface ChineseWinery {
  Id: number;
  Name: string;
  NameEn: string;
  Logo: string;
  Pic: string;
  Introduction: string;
}

export type ScoredWine = ProductItemModel & { Score: number | string };

export interface Billboards {
  SharePictureUrl: string;
  BannerPic: string;
  /** `Type` 0 ranks by score, any other by award. */
  BillBoardList: { Id: number; Name: string; Type: number }[];
}

export interface BillboardWine extends Omit<ProductItemModel, 'Id'> {
  ProductId?: number;
  Score?: number | string;
  Award?: string;
  Position?: number | string;
  BuyBtnText?: string;
  /** Isn't sold in the shop, but has a page or a link. */
  IsMarvessanWine: boolean;
  WineUrl?: string;
  Title?: string;
  PageName?: string;
  PageParams?: Record<string, unknown> | null;
  showNavBar?: boolean;
}

export interface BillboardWines {
  ShopWines: BillboardWine[];
  MarvessanWines: BillboardWine[];
}
