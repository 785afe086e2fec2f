import type { HKApiResponse } from '@/store/api/records';
import { userAllCodeTypes } from '../actionTypes';
import { startOf, type WithCallBack } from '../kit/creators';
import type { HKInvitationCode } from './types';

export const requstUserAllCodeActionStartCreate = startOf<
  WithCallBack<HKApiResponse<HKInvitationCode[]>> | undefined
>(userAllCodeTypes);
