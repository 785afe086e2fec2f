import type { ActionsOf, RequestCallbacks } from '@/store/kit/actions';
import type { LoginSecrets, OneKeyLogin, ScanningLogin } from './records';

/** `md5Code` signs the account name and the password, or the mobile number alone. */
interface Signed {
  md5Code: string;
}

export interface PasswordLogin extends Signed, RequestCallbacks<LoginSecrets> {
  userName: string;
  password: string;
}

export interface SendSmsCode extends Signed, RequestCallbacks<SmsCodeSent | undefined> {
  mobile: string;
}

/** Whether the number belongs to a member or still has to be registered. */
export interface SmsCodeSent {
  type: 'login' | 'register';
}

export interface SmsCodeLogin extends Signed, RequestCallbacks<LoginSecrets> {
  mobile: string;
  smsCode: string;
}

export interface Register extends Signed, RequestCallbacks<LoginSecrets> {
  /** The mobile number. */
  userName: string;
  smsCode: string;
}

type OnError = (message: string) => void;

/** Start actions carry passwords, codes and tokens: never log them. */
export const loginActions = {
  requestLogin: (params?: PasswordLogin) => ({ type: 'REQUEST_LOGIN', params }) as const,
  requestSendSmsCode: (params?: SendSmsCode) => ({ type: 'SendSmsCode_REQUEST', params }) as const,
  requestSmsCodeLogin: (params?: SmsCodeLogin) => ({ type: 'SmsCodeLogin_REQUEST', params }) as const,
  requestRegister: (params?: Register) => ({ type: 'Register_REQUEST', params }) as const,
  oneKeyLoginStart: (
    params: OneKeyLogin,
    callbackSuccess?: (secrets: LoginSecrets) => void,
    callbackError?: OnError,
  ) => ({ type: 'ONE_KEY_LOGIN_START', params, callbackSuccess, callbackError }) as const,
  /** Confirms or declines the login of a computer whose code was scanned. */
  scanningLoginStart: (
    params: ScanningLogin,
    callbackSuccess?: (data?: unknown) => void,
    callbackError?: OnError,
  ) => ({ type: 'SCANNING_LOGIN_START', params, callbackSuccess, callbackError }) as const,
  scanningLoginCancel: () => ({ type: 'SCANNING_LOGIN_CANCEL' }) as const,

  // For pages that keep their login status in the store; the workers use only callbacks.
  isLogining: () => ({ type: 'LOGIN_IN_DOING' }) as const,
  loginSuccess: (responseData?: LoginSecrets) => ({ type: 'LOGIN_IN_DONE', responseData }) as const,
  loginError: (errorMessage: string) => ({ type: 'LOGIN_IN_ERROR', errorMessage }) as const,
  isSmsCodeLogining: () => ({ type: 'SmsCodeLogin_IN_DOING' }) as const,
  smsCodeLoginSuccess: (responseData?: LoginSecrets) =>
    ({ type: 'SmsCodeLogin_IN_DONE', responseData }) as const,
  smsCodeLoginError: (errorMessage: string) => ({ type: 'SmsCodeLogin_IN_ERROR', errorMessage }) as const,
  registering: () => ({ type: 'Register_IN_DOING' }) as const,
  registerSuccess: (responseData?: LoginSecrets) => ({ type: 'Register_IN_DONE', responseData }) as const,
  registerError: (errorMessage: string) => ({ type: 'Register_IN_ERROR', errorMessage }) as const,
  oneKeyLoginRequesting: () => ({ type: 'ONE_KEY_LOGIN_REQUESTING' }) as const,
  oneKeyLoginSuccess: (res?: LoginSecrets) => ({ type: 'ONE_KEY_LOGIN_SUCCESS', res }) as const,
  oneKeyLoginError: (err: string) => ({ type: 'ONE_KEY_LOGIN_ERROR', err }) as const,
  scanningLoginRequesting: () => ({ type: 'SCANNING_LOGIN_REQUESTING' }) as const,
  scanningLoginSuccess: (res?: unknown) => ({ type: 'SCANNING_LOGIN_SUCCESS', res }) as const,
  scanningLoginError: (err: string) => ({ type: 'SCANNING_LOGIN_ERROR', err }) as const,
};

export type LoginAction = ActionsOf<typeof loginActions>;
