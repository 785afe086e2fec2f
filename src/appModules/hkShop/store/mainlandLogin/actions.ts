import type { HKApiResponse } from '@/store/api/records';
import type { HKSession } from '../session/actions';

export interface StartAction<Params, Data> {
  type: string;
  subApp: 'hkShop';
  params: Params;
  callbackSuccess?: (reply: HKApiResponse<Data>) => void;
  callbackError?: (message: string) => void;
}

const stepOf = <Params, Data>(name: string) => ({
  START: `${name}_START`,
  start: (
    params: Params,
    callbackSuccess?: StartAction<Params, Data>['callbackSuccess'],
    callbackError?: StartAction<Params, Data>['callbackError'],
  ): StartAction<Params, Data> => ({
    type: `${name}_START`,
    subApp: 'hkShop',
    params,
    callbackSuccess,
    callbackError,
  }),
  requesting: (params: Params) => ({ type: `${name}_REQUESTING`, params }),
  success: (params: Params, res: HKApiResponse<Data>) => ({ type: `${name}_SUCCESS`, params, res }),
  error: (params: Params, err: string) => ({ type: `${name}_ERROR`, params, err }),
});
export type Step<Params, Data> = ReturnType<typeof stepOf<Params, Data>>;

/** Asks for a one-time text for the member's mobile number. */
export const randomString = stepOf<{ mobile: string }, string>('GET_HK_LOGIN_RANDOM_STRING');
/** Logs in with the secret that is made of number and text. */
export const secretLogin = stepOf<{ sign: string }, HKSession>('HK_LOGIN_WITH_MAINLAND');

export const getHkLoginRandomStringStart = randomString.start;
export const hkLoginWithMainlandStart = secretLogin.start;
