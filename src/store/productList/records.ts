import type { Id } from '@/store/api/params';

export interface PriceBadgeModel {
  Content: string;
  BGColor?: string;
  Color?: string;
}

export interface NamePrefixModel extends PriceBadgeModel {
  /** The badge's width in characters of the name; defaults to the length of its text. */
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

  /** Only on the three bundled demo records. */
  IsDemoLocalData?: boolean;
  /** How many a shopper has chosen in a list with steppers; the app keeps it here. */
  inputNumValue?: number;
  /** The shopper has emptied the quantity's field, and not left it yet. */
  inputIsEmpty?: boolean;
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

/** A page of a shop's feed: one series of wines. */
export interface TopicPage {
  IndexTopicCategoryModel: IndexTopicCategoryModel;
  PageCount: number;
}

export interface RecommendedProducts {
  productListTitle?: string;
  ProductList: ProductItemModel[];
}

/** One choice, or several. 0 stands for none. */
export type Choice = number | string | number[];

/** The filter of a product list. */
export interface ProductConditions {
  AreaIds: Choice;
  ProductAreaIds: Choice;
  VarietyIds: Choice;
  GrapeIds: Choice;
  PriceIds: Choice;
  /** -1: every series. */
  TopicCategoryIds: Choice;
  TopicGradingIds: Choice;
  JiFenIds: Choice;
  ScoreId: Choice;
  /** The shop, as in `ProductTypes`. */
  Type: Choice;
  SearchValue?: string;
  Capacity?: string;
  /** The airport shop needs one. */
  StoreId?: Id;
}

/** One page of a list of products. */
export interface ProductFilterModel extends Partial<ProductConditions> {
  Type: Choice;
  Sort: string;
  Direction: string;
  PageIndex: number;
  PageSize: number;
  Iscombination?: string;
  Year?: Id;
  BrandId?: Id;
}
