import type { LoginSubject } from '../session/types';

/** What a login yields: `frog` is traded for the token, signed with `secretKey`. */
export interface LoginTicket {
  secretKey: string;
  frog: string;
}

export interface TokenReply {
  code: number;
  authToken?: string;
  loginSubject?: LoginSubject;
  message?: string;
}

export interface RegisterParams {
  mobile: string;
  /** Empty for a Hong Kong number, which gets no SMS. */
  code: string;
  password: string;
  isChinaMainland: boolean;
}

export interface RecoveryParams {
  userName: string;
  code: string;
  pwd: string;
}
