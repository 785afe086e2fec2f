import { watch, watchWithCancel, workOf } from '@/store/kit/watch';
import { loginActions as actions } from './actions';

const work = workOf(() => import('./workers'));

export const loginWatchers = [
  watch(actions.requestLogin, work('logIn')),
  watch(actions.requestSendSmsCode, work('sendSmsCode')),
  watch(actions.requestSmsCodeLogin, work('logInBySmsCode')),
  watch(actions.oneKeyLoginStart, work('logInByOneKey')),
  watch(actions.requestRegister, work('register')),
  watchWithCancel(actions.scanningLoginStart, actions.scanningLoginCancel, work('confirmScanningLogin')),
];
