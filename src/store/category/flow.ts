import { idle } from '@/store/kit/watch';

export const category = () => ({ watcher: idle });
