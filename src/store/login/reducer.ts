import { StoreStatusCode, sliceReducer } from '@/store/kit/slice';
import type { LoginAction } from './actions';

interface LoginStore {
  loginStatusCode: StoreStatusCode;
  loginErrorMessage: string | null;
  smsCodeLoginStatusCode: StoreStatusCode;
  smsCodeLoginErrorMessage: string | null;
  registerStatusCode: StoreStatusCode;
  registerErrorMessage: string | null;
  oneKeyLoginStatusCode: StoreStatusCode;
  oneKeyLoginErrorMessage: string | null;
}

const { IDLE, DOING, DONE, FAILED } = StoreStatusCode;

const initialState: LoginStore = {
  loginStatusCode: IDLE,
  loginErrorMessage: null,
  smsCodeLoginStatusCode: IDLE,
  smsCodeLoginErrorMessage: null,
  registerStatusCode: IDLE,
  registerErrorMessage: null,
  oneKeyLoginStatusCode: IDLE,
  oneKeyLoginErrorMessage: null,
};

export const loginStore = sliceReducer(initialState, (slice, action: LoginAction): LoginStore => {
  switch (action.type) {
    case 'LOGIN_IN_DOING':
      return { ...slice, loginStatusCode: DOING, loginErrorMessage: null };
    case 'LOGIN_IN_DONE':
      return { ...slice, loginStatusCode: DONE };
    case 'LOGIN_IN_ERROR':
      return { ...slice, loginStatusCode: FAILED, loginErrorMessage: action.errorMessage };
    case 'SmsCodeLogin_IN_DOING':
      return { ...slice, smsCodeLoginStatusCode: DOING, smsCodeLoginErrorMessage: null };
    case 'SmsCodeLogin_IN_DONE':
      return { ...slice, smsCodeLoginStatusCode: DONE };
    case 'SmsCodeLogin_IN_ERROR':
      return { ...slice, smsCodeLoginStatusCode: FAILED, smsCodeLoginErrorMessage: action.errorMessage };
    case 'Register_IN_DOING':
      return { ...slice, registerStatusCode: DOING, registerErrorMessage: null };
    case 'Register_IN_DONE':
      return { ...slice, registerStatusCode: DONE };
    case 'Register_IN_ERROR':
      return { ...slice, registerStatusCode: FAILED, registerErrorMessage: action.errorMessage };
    case 'ONE_KEY_LOGIN_REQUESTING':
      return { ...slice, oneKeyLoginStatusCode: DOING, oneKeyLoginErrorMessage: null };
    case 'ONE_KEY_LOGIN_SUCCESS':
      return { ...slice, oneKeyLoginStatusCode: DONE };
    case 'ONE_KEY_LOGIN_ERROR':
      return { ...slice, oneKeyLoginStatusCode: FAILED, oneKeyLoginErrorMessage: action.err };
    default:
      return slice;
  }
});
