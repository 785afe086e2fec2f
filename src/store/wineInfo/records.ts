import type { MainlandShopResult } from '@/store/api/records';
import type { AdvertItem } from '@/store/appScreenAdvert/records';
import type { ProductItemModel } from '@/store/productList/records';

// A wine's records in the wine database and on the knowledge site. The names are theirs, misspellings included.

export interface VintageItem {
  /** Empty for the overview, which stands for no vintage. */
  Id: string;
  WineId: string;
  Year: number | string;
  /** Flavours. */
  Taste?: string;
}

/** A region or a grape. */
export interface WineArticle {
  Id?: string;
  ChineseName?: string;
  ForeignName?: string;
  /** A picture's file name. */
  Cover?: string;
  /** Markup. */
  Content?: string;
}

export interface WineryRecord extends WineArticle {
  /** The key of its wines. */
  Fid?: string;
  Owner?: string;
  Grade?: string;
  YearlyCapacity?: string;
  RedGrapeArea?: string;
  RedGrapeRatio?: string;
  WhiteGrapeArea?: string;
  WhiteGrapeRatio?: string;
  MainVariety?: string;
  OtherVariety?: string;
  PrincipalName?: string;
  OtherName?: string;
  VinesAge?: string;
  SoilType?: string;
  VendangesType?: string;
  Superficie?: string;
  Website?: string;
  Ouverture?: string;
  Country?: string;
  AreaName?: string;
  Address?: string;
  CultureType?: string;
  Contact?: string;
  Phone?: string;
  Fax?: string;
  EMail?: string;
}

export interface WineRecord {
  Id: string;
  Price?: number;
  AreaId?: number;
  ChateauId?: string;
  ChineseName?: string;
  ForeignName?: string;
  WineLogo?: string;
  Summary?: string;
  Vintages?: VintageItem[];
  Chateau?: WineryRecord;
  Area?: WineArticle;
  /** The regions around it, the largest first. */
  Areas?: WineArticle[];
  GrapeVarietys?: WineArticle[];
}

export interface WineDatabaseReply {
  Result: boolean;
  wineData?: WineRecord;
  /** The vintage to begin with; 0 for none. */
  VintageShowYear?: number | string;
}

export interface ScoreEntry {
  score?: string;
  year?: string;
  critic?: string;
  criticSummary?: string;
}

export interface AwardEntry {
  grade?: string;
  year?: string;
  agency?: string;
  agencySummary?: string;
}

export interface VintageInfoRecord {
  /** Scores. */
  pf?: ScoreEntry[];
  /** Awards. */
  hj?: AwardEntry[];
  winelogo?: string;
  /** What the wine costs elsewhere. */
  price?: string;
  priceTextstr?: string;
  years?: string;
  /** Where the shop sells it. */
  mallUrl?: string;
  mallPrices?: string;
  mallTexts?: string;
  displayPriceModel?: { PriceTitle?: string; BGColor?: string; Color?: string; YearCapaCityStr?: string };
  GrapeVariety?: string;
}

export interface WineryWineRecord {
  id?: string;
  url?: string;
  cover?: string;
  cname?: string;
  fname?: string;
  areaName?: string;
  grapeName?: string;
  /** Empty when the shop doesn't sell it. */
  productShopUrl?: string;
}

export interface WineryWines {
  rows?: WineryWineRecord[];
}

export type PlusProductAds = MainlandShopResult<{
  adverts?: AdvertItem[] | null;
  recommentProducts?: ProductItemModel[];
}>;
