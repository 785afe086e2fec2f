/** Request params of the cabinet server. */
import type { Id } from '@/store/api/params';
import type { AccessRecordType, FavouriteFlagOperation, SortModes } from '../../constants/enums';
import type { FilterField } from './records';

export interface CabinetUser {
  userName: string;
  userId?: Id;
}

export interface BindCabinetParams extends CabinetUser {
  cabinetCode: string;
  /** 2 takes the cabinet over from another phone. */
  number?: 1 | 2;
  deviceModel?: string;
}

export interface UnbindCabinetParams {
  userName: string;
  cabinetId: Id;
}

export interface PageParams {
  pageIndex: number;
  pageSize: number;
}

export type FilterParams = Partial<Record<FilterField, Id>>;

export interface WinePageParams extends PageParams, FilterParams {
  /** 'count', 'year' or 'price'. */
  sort: string;
  direction: SortModes;
}

export interface KeywordSearchParams extends PageParams {
  keyWord: string;
  /** Searches all cabinets of `userName`. */
  isSearchAll?: boolean;
  userName?: string;
}

export interface FavouritesPageParams {
  /** Tag names joined by ",". */
  favoFlags: string;
  pageIndex: number;
}

export interface FavouriteParams {
  productId: Id;
  /** Tag titles joined by "|". The empty text takes the wine out of the favourites. */
  favoFlags: string;
}

export interface FavouriteFlagChange {
  type: FavouriteFlagOperation;
  flag: string;
}

export interface AccessLogParams {
  type: AccessRecordType;
  /** Null until the calendar has reported a day. */
  dateTime: string | null;
  pageIndex: number;
}

export interface AccessLogNote {
  id: Id;
  content: string;
  logDate?: string | null;
}

export interface SelectedWineParams {
  wineId: Id;
  imgUrl: string;
  checkYear: string;
  verifyText: string;
}

export interface DiscernPollingParams {
  cabinetCode: string;
  timeStamp: string;
}

export interface ChateauWinesParams extends PageParams {
  wineId: Id;
  searchValue: string;
}

export interface NoScreenCabinetParams {
  cabinetCode: string;
  deviceModel: string;
}

export interface NoScreenOrder extends NoScreenCabinetParams {
  /** The command frame as hex text. */
  queryCommand: string;
  instruction: string;
  value: Id;
}

/** A catalogue wine has a `wineId`; one that the user describes has a name, a picture and a price. */
export interface NoScreenWineIntake extends NoScreenCabinetParams {
  wineId?: Id;
  name?: string;
  pictureUrl?: string;
  price?: Id;
  year: string;
  count: Id;
}

/** Here `pageIndex` is the position of the first wine wanted: 1, 11, 21. */
export type NoScreenWinesParams =
  (WinePageParams & { isSearch?: false }) | (PageParams & { isSearch: true; keyWord: string });

export interface NoScreenWineChange extends NoScreenCabinetParams {
  id: Id;
  /** The row's place in the list. */
  index?: number;
  wineId?: Id | null;
  name?: string | null;
  price?: Id | null;
  year?: Id | null;
  count?: Id | null;
}
