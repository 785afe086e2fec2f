import { idle } from '@/store/kit/watch';

export const login = () => ({
  watcher_login: idle,
  watcher_sendSmsCode: idle,
  watcher_smsCodeLogin: idle,
  watcher_oneKeyLogin: idle,
  watcher_register: idle,
  watcher_scanningLogin: idle,
});
