/*
 * Gives both watcher names of this group the shared `idle`.
 */
import { idle } from '@/store/kit/watch';

export const appScreenAdvert = () => ({ watcher: idle, getBannerAd_watcher: idle });
