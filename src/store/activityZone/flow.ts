import { idle } from '@/store/kit/watch';

export const activityZone = () => ({ watcher: idle });
