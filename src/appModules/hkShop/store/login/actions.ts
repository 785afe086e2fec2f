import type { HKApiResponse } from '@/store/api/records';
import { startOf, type Wrapped } from '../kit/creators';
import { phasesOf } from '../kit/phases';
import type { HKOperatorReply } from '../newOrder/types';
import type { LoginTicket, RecoveryParams, RegisterParams, TokenReply } from './types';

export const loginActionStartCreate = startOf<
  Wrapped<{ userName: string; password: string }, HKApiResponse<LoginTicket>>
>(phasesOf('login'));

export const smsLoginActionStartCreate = startOf<
  Wrapped<{ username: string; code: string }, HKApiResponse<LoginTicket>>
>(phasesOf('smsLogin'));

/** `signFrog` makes the params from a login's ticket. */
export const getTokenActionStartCreate = startOf<Wrapped<{ frog: string; signature: string }, TokenReply>>(
  phasesOf('getToken'),
);

export const isHadExistActionStartCreate = startOf<
  Wrapped<string, { code: number; isHadExist?: boolean; message?: string }>
>(phasesOf('isHadExist'));

export const registerByMobileActionStartCreate = startOf<Wrapped<RegisterParams, HKApiResponse>>(
  phasesOf('registerByMobile'),
);

export const lookForPWByMobileActionStartCreate = startOf<Wrapped<RecoveryParams, HKOperatorReply>>(
  phasesOf('lookForPWByMobile'),
);
