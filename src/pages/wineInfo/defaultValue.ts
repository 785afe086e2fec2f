import { UrlUtil } from '@/config/UrlUtil';

export const defaultValue = {
  sourceItemContent: '暂无该信息',
  /** Misspelt, but what customers have always seen. */
  name: 'unknow',
  /** Goes in front of the `Cover` of a winery, region or grape. */
  coverPicBaseUrl: `${UrlUtil.getImageResourceBaseUrl()}/`,
};
