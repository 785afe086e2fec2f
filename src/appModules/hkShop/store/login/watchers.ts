import { idle } from '@/store/kit/watch';

export const requstLoginSaga = () => ({ watcher: idle });
export const requstGetTokenSaga = () => ({ watcher: idle });
export const requstIsHadExistSaga = () => ({ watcher: idle });
export const registerByMobileSaga = () => ({ watcher: idle });
export const lookForPWByMobileSaga = () => ({ watcher: idle });
export const requstSmsLoginSaga = () => ({ watcher: idle });
