/** What the app sends to the main shop, where it is more than a value or two. */

export type Id = number | string;
/** One choice, or several. 0 stands for none. */
export type Choice = number | string | number[];

/** What narrows a list of products. */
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

/** For the sections of a filter. */
export interface FilterQuery {
  module: Id;
  topicCategoryId?: Id;
  varietyId?: Id;
  Capacity?: string;
}

export interface PopupQuery {
  pageCode: string;
  pageData?: unknown;
  userName?: string | null;
  time?: Id;
}

export interface PushDevice {
  accountId: number;
  deviceToken: string;
  md5Code: string;
  timestamp: number;
}

export interface OneKeyLogin {
  /** The carrier's. */
  token: string;
  md5Code: string;
  timestamp: number;
  platform: 'ios' | 'android';
  deviceUniqueId: string;
}

export interface ScanningLogin {
  /** From the scanned code. */
  token: string;
  /** One of `ScanningLoginStates`. */
  state: number;
  userName?: string;
}

export interface AddressForm {
  /** 0 for a new address. */
  Id: Id;
  receiptName: string;
  mobileNumber: string;
  districtId: Id;
  streetAddress: string;
  /** "1" for fast delivery. */
  AddressType?: string;
}

/** A page that was opened, for the statistics. */
export interface PageOpenRecord {
  currentUrl: string;
  /** 2 iOS, 3 Android. */
  clientType: number;
  siteId: number;
  sourceUrl?: string;
  clientVersion: string;
  ip?: string;
  urlType?: Id;
  shopProductId?: Id;
  shopAccountId: string;
  shopAccountCode?: string;
  pageTitle?: string;
  pageCode?: string;
  pageName?: string;
  areaCode?: string;
  outAreaCode?: string;
}

/** A tap, with the way that led to it. */
export interface MessageClickRecord {
  type?: Id;
  shopAccountId: Id;
  client: 1;
  location?: Id | null;
  traceRoute: string;
  remark?: string;
  clientId: string;
  clientSessionId: string;
}
