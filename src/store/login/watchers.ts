import { lazyWorkers, watch, watchWithCancel } from '@/store/kit/watch';
import { loginActions as actions } from './actions';

const worker = lazyWorkers(() => import('./workers'));

export const loginWatchers = [
  watch(actions.requestLogin, worker('logIn')),
  watch(actions.requestSendSmsCode, worker('sendSmsCode')),
  watch(actions.requestSmsCodeLogin, worker('logInBySmsCode')),
  watch(actions.oneKeyLoginStart, worker('logInByOneKey')),
  watch(actions.requestRegister, worker('register')),
  watchWithCancel(actions.scanningLoginStart, actions.scanningLoginCancel, worker('confirmScanningLogin')),
];
