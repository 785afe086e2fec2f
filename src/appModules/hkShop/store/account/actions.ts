import type { HKApiResponse } from '@/store/api/records';
import { userInfoTypes } from '../actionTypes';
import { startOf, type Wrapped } from '../kit/creators';
import { phasesOf } from '../kit/phases';
import type { LoginSubject } from '../session/types';

export const requstUserInfoAndEMailActionStartCreate = startOf(userInfoTypes);

export const changeUserInfoActionStartCreate = startOf<
  Wrapped<{ param: string; submitData: string }, HKApiResponse>
>(phasesOf('changeUserInfo'));

/** `object` is the new login subject, or an error message. */
export const changePWByOldPWActionStartCreate = startOf<
  Wrapped<{ oldPwd: string; newPwd: string }, HKApiResponse<LoginSubject | string>>
>({ ...phasesOf('changePWByOldPW'), success: undefined });
