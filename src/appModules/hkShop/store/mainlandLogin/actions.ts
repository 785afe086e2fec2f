import type { HKApiResponse } from '@/store/api/records';
import { pairStartOf } from '../kit/creators';
import { upperPhasesOf } from '../kit/phases';
import type { HKSession } from '../session/types';

/** Requests a one-time text for the member's mobile number. */
export const getHkLoginRandomStringStart = pairStartOf<{ mobile: string }, HKApiResponse<string>>(
  upperPhasesOf('GET_HK_LOGIN_RANDOM_STRING'),
);

/** Logs in with the secret that is made of number and text. */
export const hkLoginWithMainlandStart = pairStartOf<{ sign: string }, HKApiResponse<HKSession>>(
  upperPhasesOf('HK_LOGIN_WITH_MAINLAND'),
);
