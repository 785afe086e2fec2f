import { idle } from '@/store/kit/watch';

export const getActiviteTitlePicByCodeSaga = () => ({ watcher: idle });
export const requstActiviteProductListByCodeSaga = () => ({ watcher: idle });
