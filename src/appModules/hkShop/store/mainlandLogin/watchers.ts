import { watch, workOf } from '@/store/kit/watch';
import { randomString, secretLogin } from './actions';

const work = workOf(() => import('./workers'));

export const hkLoginWithMainlandSaga = () => ({
  watcher_getHkLoginRandomString: watch(randomString.START, work('getHkLoginRandomString')),
  watcher_hkLoginWithMainland: watch(secretLogin.START, work('hkLoginWithMainland')),
});
