/** Responses of the cabinet server. Misspelt fields are the server's. */
import type { Chateau, GradeAwardData, NamedHtml, Numeric } from '@/appModules/cabinetShared/store/records';
import type { Id } from '@/store/api/params';
import type { Loose } from '@/store/api/records';
import type { CabinetState, DiscernPollingState } from '../../constants/enums';

export type CountedPage<Row> = Loose<{ listData: Row[]; totalCount: Numeric }>;

// ---- Cabinets

export type CabinetItem = { id: Id } & Loose<{
  name: string;
  code: string;
  count: number;
  /** 'LB360', or the model name of a cabinet with a screen. */
  cabinetType: string;
  temperature: number;
  setTemp: number;
  isOnLine: boolean;
  standBy: boolean;
  /** Only general cabinets have these two. */
  userName: string;
  userId: number;
}>;

/** A notice says that another user has bound one of this user's cabinets. */
export type CabinetListResult = Loose<{ cabinets: CabinetItem[]; notices: { id: Id }[] }>;

export type BoundCabinet = CabinetItem & Loose<{ wineCount: number; isFirst: boolean }>;

/** The cabinet in use, as a page has saved it. */
export type CurrentCabinet = Pick<
  CabinetItem,
  'id' | 'name' | 'code' | 'cabinetType' | 'temperature' | 'setTemp'
> &
  Loose<{ wineCount: number; state: CabinetState; pictureUrlList: string[] }>;

export type CabinetPictures = Loose<{ cabinetCode: string; pictureUrlList: string[] }>;

export type CabinetSettings = Loose<{ temperature: number; isDoorCloseAlarm: boolean }>;

export type NoScreenCabinetStatus = Loose<{
  /** True when online. */
  state: boolean;
  temp: number;
  tempSet: number;
  name: string;
  standBy: boolean;
  wineCount: number;
  isSendSuccess: boolean;
}>;

// ---- Wines in a cabinet

/** What a wine row shows. */
export type WineSummary = Loose<{
  productId: Id;
  /** 0: a catalogue wine; otherwise one that the user has described. */
  type: number;
  name: string;
  nameEn: string;
  picUrl: string;
  price: Numeric;
  priceTitle: string;
  count: Numeric;
}>;

/** One bottle at its position. */
type Bottle = Loose<{ position: string; rfid: string }>;

export type CabinetWineItem = WineSummary &
  Bottle &
  Loose<{ id: Id; pngImg: string; year: Numeric; column: string }>;

export type LayerResult = Loose<{ layer: Numeric; productList: CabinetWineItem[] }>;
export type CabinetLayersResult = Loose<{ result: LayerResult[]; cabinetType: string }>;

export type SearchedWine = CabinetWineItem &
  Loose<{
    /** Only in the search across cabinets. */
    wineCabinetAndCount: ({ cabinetId: Id } & Loose<{
      code: string;
      cabinetType: string;
      cabinetName: string;
      wineCount: number;
    }>)[];
  }>;

export type CabinetWineStatisticsItem = WineSummary &
  Loose<{
    wineNum: number;
    cabinetList: ({ cabinetId: Id } & Loose<{ title: string; cabinetCode: string; wineNum: number }>)[];
  }>;

/** A wine that the user has described has no `wineId`. A `year` of 0, '' or 'NV' means no vintage. */
export type NoScreenCabinetWine = { id: Id } & WineSummary & Loose<{ wineId: Id; year: Numeric }>;

export type FilterItem = Loose<{ id: Id; name: string; isCheck: boolean }>;
export type FilterField = 'wineClass' | 'wineAge' | 'winePrice' | 'country' | 'area' | 'grapeVariety';
export type FilterItems = Loose<Record<FilterField | 'wineType', FilterItem[]> & { count: number }>;

export type CabinetProductModel = Loose<{
  id: Id;
  productId: Id;
  type: number;
  wineLogo: string;
  chineseName: string;
  foreignName: string;
  /** The score, as text. */
  pfhj: string;
  price: Numeric;
  priceTitle: string;
  /** The mall's product type; -1: not for sale. */
  priceType: number;
  /** Empty when the wine isn't in the current cabinet. */
  positionStr: string;
  category: string;
  capacity: string;
  annualOutput: string;
  alcoholicStrength: string;
  tasteTempe: string;
  packManner: string;
  chateau: string;
  rank: string;
  areas: string;
  grapeVarietys: string;
  summary: string;
  IsWine: boolean;
  pTempls: Loose<{ content: string; imgWidth: number; imgHeight: number }>[];
  gradeAwardData: GradeAwardData;
  chateauData: Chateau;
  AreaData: NamedHtml;
  grapeData: NamedHtml[];
  shopTime: string;
  shopTimeTitle: string;
  isLike: boolean;
}>;

// ---- The choose-wine list

export type ChooseWineItem = { id: Id } & WineSummary & Bottle;
export type ChooseWineList = Loose<{ chooseId: Id; listData: ChooseWineItem[] }>;
/** A list that has been sent to the cabinet. */
export type ChooseWineRecord = { id: Id } & Loose<{ title: string; createTime: string }>;
/** `isExist`: the bottle is on the choose-wine list. */
export type WinePosition = Bottle & Loose<{ isExist: boolean }>;

// ---- Favourites and records

export type FavouriteWineRecord = WineSummary &
  Loose<{
    /** 1: the mall sells it. */
    selectType: number;
    priceType: number;
    pictureUrls: { BigPic: string }[];
    DefaultPictureUrl: string;
  }>;

/** A tag of the cabinet, and whether one wine carries it. */
export interface FavouriteFlag {
  title: string;
  isCheck?: boolean | null;
}
export interface FavouriteTag {
  name: string;
  isSelect?: boolean | null;
}
export type FavouriteTagFilter = Loose<{ listData: FavouriteTag[]; count: number }>;

/** `operationType` 1: stored; otherwise taken. */
export type AccessLogEntry = WineSummary & Loose<{ operationType: number }>;

export type AccessLogDay = { id: Id } & Loose<{
  logDate: string;
  logDateStr: string;
  logContent: string;
  noticeText: string;
  accesses: AccessLogEntry[];
}>;
export type AccessLogPage = Loose<{ listData: AccessLogDay[] }>;

// ---- Intake

export type RecognisedWine = { wineId: Id } & Loose<{
  name: string;
  nameEn: string;
  imagePath: string;
  areas: string;
  grapes: string;
}>;
export type RecognitionResult = Loose<{ wineList: RecognisedWine[]; searchImageUrl: string }>;

export type BindCandidateWine = RecognisedWine & Loose<{ pictureUrl: string; grapeVarietys: string }>;

export type DiscernPollingResult = Loose<{ state: DiscernPollingState; msg: string }>;
