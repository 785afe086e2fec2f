import type { Loose } from '@/store/api/records';

/** Who last collected or stored wine. */
type SelfGetGoodsInfo = Loose<{ realName: string; mobile: string }>;

export type HKAccount = Loose<{
  email: string;
  portraitIconUrl: string;
  /** A `VipRankType`. */
  accountRankType: string;
  accountRankName: string;
  plus: boolean;
  point: number;
  /** What the loyalty reward may still take off orders, in HK$. */
  availableCashLimit: number;
  /** Spent in the current period. */
  monetary: number;
  nextGradeValue: number;
  nextGradeName: string;
  vipExpiredTime: number;
  selfGetGoodsInfo: SelfGetGoodsInfo;
}>;

/** The server's record of the customer who is logged in. */
export type LoginSubject = { username?: string } & Loose<{
  nickName: string;
  account: HKAccount;
  selfGetGoodsInfo: SelfGetGoodsInfo;
}>;

/** The result of a login; it is persisted. */
export interface HKSession {
  authToken: string;
  secretKey: string;
  loginSubject: LoginSubject;
}

export type SubjectReply = Loose<{ result: boolean; subject: LoginSubject }>;
