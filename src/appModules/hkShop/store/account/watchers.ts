import { idle } from '@/store/kit/watch';

export const requstUserInfoAndEMailSaga = () => ({ watcher: idle });
export const requstChangeUserInfoSaga = () => ({ watcher: idle });
export const requstChangePWByOldPWSaga = () => ({ watcher: idle });
