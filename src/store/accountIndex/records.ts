import type { MainlandShopResult } from '@/store/api/records';
import type { AdvertItem } from '@/store/appScreenAdvert/records';
import type { CouponGuideModal } from '@/store/popup/records';

/** The member; nothing of it is there while nobody is logged in. */
export interface UserInfo {
  AccountId?: number;
  UserName?: string;
  NickName?: string;
  GradeName?: string;
  GradeNameCanClick?: boolean;
  /** "Avatavr" is the servers' spelling. */
  AvatavrPictureUrl?: string;
  ShopAccountCode?: string;
}

/** The orders, coupons and cards that the member centre counts in badges. */
export interface MemberCounts {
  NotPayOrderCount: number;
  /** Waiting to be shipped. */
  PaidOrderCount: number;
  /** Shipped. */
  ShippedOrderCount: number;
  /** Partly paid. */
  PaidNotCompletedOrderCount: number;
  GiftCardNum: number;
  BuyCodeCount: number;
  CouponCount: number;
  PlusCouponCount: number;
}

/** One member grade. The texts may hold markup. */
export interface Grade {
  gradeName: string;
  conditionTitle?: string;
  conditionText?: string;
  url?: string;
  title?: string;
}

export interface UserGradeModel {
  /** The lowest comes first. */
  gradeList: Grade[];
  /** From 0 to 1, across all grades. */
  gradePercentageValue: number;
  amountTextDes?: string;
  howMuchToNextGradeTextDes?: { text: string; url?: string; title?: string };
}

/** The banner with the member's points. */
export interface PointsAdvert {
  content: string;
  url?: string;
  PageName?: string;
  PageParams?: Record<string, unknown> | null;
  showNavBar?: boolean;
  rightIconColor?: string;
}

export interface GradeRights {
  title: string;
  items: {
    content: string;
    TextColor?: string;
    pageName?: string;
    pageParams?: Record<string, unknown> | null;
    url?: string;
    hideNavBar?: boolean;
  }[];
}

/** The member's record, as returned for a valid login. */
export interface AccountData extends Omit<MemberCounts, 'PlusCouponCount'> {
  UserInfo?: UserInfo;
  IsVip: boolean;
  IsCompany: boolean;
  SysMsgNum: number;
  AccountWineCoupon: number;
  OrderWuliuInfo: PendingReceiptOrder[];
  IsFillInBirthday: boolean;
  PlusCouponCount?: number;
  IsPlusUser?: boolean;
  IsShowPlusTag?: boolean;
  IsWineCabinetUser?: boolean;
  UserGradeModel?: UserGradeModel | null;
  jifenAdModel?: PointsAdvert | null;
  UnBirthdayGuide?: CouponGuideModal | null;
}

/** Beside the envelope's own fields this reply carries two settings. */
export interface AccountReply extends MainlandShopResult<AccountData> {
  EnableCheckHotUpdateFlag?: string;
  HKShopSiteIP?: string;
}

/** What the member centre shows beside the account; `requestType` says which of the two was requested. */
export interface MemberCentreData {
  requestType: 'gradeRights' | 'btmAdvert';
  gradeRights?: GradeRights | null;
  bfGradeRights?: GradeRights | null;
  btmResult?: AdvertItem[] | null;
}

/** One entry of the member centre's menus. The server may send its own style. */
export interface MenuItemConfig {
  Text?: string;
  SubText?: string;
  IconUrl?: string;
  IconW?: number;
  IconH?: number;
  imgeStyle?: Record<string, unknown>;
  /** The count in its badge: a name of `MemberCounts`; anything else has none. */
  NumberType?: string;
  showRightCornerPoint?: boolean;
  RightCornerPointStyle?: Record<string, unknown>;
  TextColor?: string;
  TextFontSize?: number;
  /** "MyShare" and "Plus" show an extra element after their text. */
  Type?: string;
  alignItems?: 'flex-start' | 'center' | 'flex-end';
  PageName?: string;
  PageParams?: Record<string, unknown> | null;
}

export interface MenuConfig {
  WineCabinetEnterShow?: boolean;
  OrderMenuConfig?: MenuItemConfig[];
  /** `ItemsCellNumber` cells share the width of a row. */
  PropertyMenuConfig?: { ItemsCellNumber: number; Items: MenuItemConfig[] }[];
  OtherMenuConfig?: { Items?: MenuItemConfig[] }[];
}

/** An order that is being delivered. */
export interface PendingReceiptOrder {
  OrderId: number;
  No: string;
  Type: number;
  FirstProductPictureUrl: string;
  LatestWuliuStatus: string;
}

export interface WuliuInfo {
  ExpName: string;
  /** The newest step comes first. */
  Status: { status: string; time: string }[];
}
