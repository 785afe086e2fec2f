import { nativeModules } from '@/platform/nativeModules';

const getHttpCacheSize = async () => (await nativeModules.HttpCache?.getHttpCacheSize()) ?? 0;
const getImageCacheSize = async () => (await nativeModules.HttpCache?.getImageCacheSize()) ?? 0;
const clearHttpCache = async () => nativeModules.HttpCache?.clearCache();
const clearImageCache = async () => nativeModules.HttpCache?.clearImageCache();

/** The caches of requests and of images. Sizes are in bytes. */
export const HttpCacheUtil = {
  getHttpCacheSize,
  getImageCacheSize,
  clearHttpCache,
  clearImageCache,

  async getCacheSize() {
    const [http, images] = await Promise.all([getHttpCacheSize(), getImageCacheSize()]);
    return http + images;
  },

  async clearCache() {
    await Promise.all([clearHttpCache(), clearImageCache()]);
  },
};
