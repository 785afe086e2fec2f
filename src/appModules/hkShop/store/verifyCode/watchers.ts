import { idle } from '@/store/kit/watch';

export const requstIamgeCodeSaga = () => ({ watcher: idle });
export const requstValidateResultSaga = () => ({ watcher: idle });
export const requstCodeByMobileSaga = () => ({ watcher: idle });
export const requstLoginCodeByMobileSaga = () => ({ watcher: idle });
export const imageCodeSaga = () => ({ watcher_getImageCode: idle, watcher_checkImageCode: idle });
