import { watch, watchWithCancel, workOf } from '@/store/kit/watch';

const work = workOf(() => import('./workers'));

export const login = () => ({
  watcher_login: watch('REQUEST_LOGIN', work('logIn')),
  watcher_sendSmsCode: watch('SendSmsCode_REQUEST', work('sendSmsCode')),
  watcher_smsCodeLogin: watch('SmsCodeLogin_REQUEST', work('logInBySmsCode')),
  watcher_oneKeyLogin: watch('ONE_KEY_LOGIN_START', work('logInByOneKey')),
  watcher_register: watch('Register_REQUEST', work('register')),
  watcher_scanningLogin: watchWithCancel(
    'SCANNING_LOGIN_START',
    'SCANNING_LOGIN_CANCEL',
    work('answerComputer'),
  ),
});
