import { baseUrls } from '@/config/settings';

export const defaultValue = {
  sourceItemContent: '暂无该信息',
  /** Misspelt, but what customers have always seen. */
  name: 'unknow',
  coverPicBaseUrl: baseUrls.wineCovers,
};
