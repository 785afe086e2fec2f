import {
  checkImageCodeTypes,
  codeByMobileTypes,
  getImageCodeTypes,
  loginCodeByMobileTypes,
  olderImageCodeTypes,
} from '../actionTypes';
import { creatorOf, pairStartOf, startOf, type Wrapped } from '../kit/creators';
import { phasesOf } from '../kit/phases';
import type { ImageCodeCheck, OlderImageCodeCheck } from './types';

export const getImageCodeStartAction = startOf(getImageCodeTypes);
/** Succeeds with the sign that the SMS request needs. */
export const checkImageCodeStartAction = pairStartOf<ImageCodeCheck, string>(checkImageCodeTypes);

export const requstIamgeCodeActionStartCreate = startOf(olderImageCodeTypes);
export const getValidateResultActionStartCreate = startOf<
  Wrapped<OlderImageCodeCheck, { code: number; result: unknown }>
>(phasesOf('getValidateResult'));

/** The page dispatches Countdown once a second, and Reset when it closes. */
export const requstCodeByMobileActionStartCreate = pairStartOf<{ sign: string; codeType: string }, unknown>(
  codeByMobileTypes,
);
export const requstCodeByMobileActionCountdownCreate = creatorOf(codeByMobileTypes.countdown);
export const requstCodeByMobileActionResetCreate = creatorOf(codeByMobileTypes.reset);

export const requstLoginCodeByMobileActionStartCreate = pairStartOf<
  { mobile: string; codeType: string },
  unknown
>(loginCodeByMobileTypes);
export const requstLoginCodeByMobileActionCountdownCreate = creatorOf(loginCodeByMobileTypes.countdown);
export const requstLoginCodeByMobileActionResetCreate = creatorOf(loginCodeByMobileTypes.reset);
