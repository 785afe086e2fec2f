import type { SignedToken } from '../../utils/hkToken';
import { setTokenTypes } from '../actionTypes';
import { creatorOf, startOf, type Wrapped } from '../kit/creators';
import type { LoginSubject } from './types';

/** Empty texts, without a subject, end the login. */
export const setTokenActionStartCreate = startOf<
  Wrapped<SignedToken, { code: number }> & { loginSubject?: LoginSubject }
>(setTokenTypes);
export const setTokenActionRequstingCreate = creatorOf(setTokenTypes.requsting);
export const refreshUserBaseInfoSuccessCreate = creatorOf<LoginSubject | undefined>(setTokenTypes.success);
export const changeLocalUserInfoActionCreate = creatorOf<{ type: 'email'; value: string }>(
  setTokenTypes.changeUserInfo,
);
