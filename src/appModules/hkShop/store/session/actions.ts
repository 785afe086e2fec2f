import type { SignedToken } from '../../utils/hkToken';
import { phasesOf } from '../kit/phases';

/** The server's record of the customer who is logged in; pages read further fields. */
export interface LoginSubject {
  username?: string;
  account?: { email?: string; accountRankType?: string; [field: string]: unknown };
  [field: string]: unknown;
}

/** What a login yields and what outlives the run. */
export interface HKSession {
  authToken: string;
  secretKey: string;
  loginSubject: LoginSubject;
}

export const setTokenActionTypes = {
  ...phasesOf('setToken'),
  changeUserInfo: 'setTokenActionTypes_hk_changeUserInfo',
} as const;

interface SetToken {
  /** Empty texts, without a subject, end the login. */
  params: SignedToken;
  loginSubject?: LoginSubject;
  callBack: (reply: { code: number }) => void;
}

export const setTokenActionStartCreate = (params: SetToken) => ({
  type: setTokenActionTypes.start,
  subApp: 'hkShop' as const,
  params,
});
export const setTokenActionRequstingCreate = () => ({ type: setTokenActionTypes.requsting });
export const refreshUserBaseInfoSuccessCreate = (params?: LoginSubject) => ({
  type: setTokenActionTypes.success,
  params,
});
export const changeLocalUserInfoActionCreate = (params: { type: 'email'; value: string }) => ({
  type: setTokenActionTypes.changeUserInfo,
  params,
});

export type SessionAction = ReturnType<
  | typeof setTokenActionStartCreate
  | typeof setTokenActionRequstingCreate
  | typeof refreshUserBaseInfoSuccessCreate
  | typeof changeLocalUserInfoActionCreate
>;
