import { osIsIos } from '../../os';
import type { HttpCache } from '../types';

/** Where expo-image's loaders keep pictures, within the app's cache folder. */
const imageFolders = () => (osIsIos ? ['com.hackemist.SDImageCache'] : ['image_manager_disk_cache']);

/** The caches of requests and of web views. The folders beside them hold photos that may still be needed. */
const httpFolders = async () =>
  osIsIos ? [`${(await import('expo-application')).applicationId}`, 'WebKit'] : ['http-cache', 'WebView'];

const existing = async (names: string[]) => {
  const { Directory, Paths } = await import('expo-file-system');
  return names.map(name => new Directory(Paths.cache, name)).filter(folder => folder.exists);
};

const sizeOf = async (names: string[]) =>
  (await existing(names)).reduce((sum, folder) => sum + (folder.size ?? 0), 0);

export const httpCache: HttpCache = {
  getHttpCacheSize: async () => sizeOf(await httpFolders()),
  getImageCacheSize: () => sizeOf(imageFolders()),
  async clearCache() {
    for (const folder of await existing(await httpFolders())) folder.delete();
  },
  async clearImageCache() {
    const { Image } = await import('expo-image');
    await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
  },
};
