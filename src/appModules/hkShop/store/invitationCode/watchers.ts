import { idle } from '@/store/kit/watch';

export const requstUserAllCodeSaga = () => ({ watcher: idle });
