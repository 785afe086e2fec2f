import { UrlUtil } from '@/config/UrlUtil';
import type { RecommendColumnRecord } from '@/store/memberShopIndexPage/records';
import { ExtraUtil } from '@/utils/ExtraUtil';

/** Where a column's "更多" leads. Without a `MoreUrl` there is no link, even if the column names a page. */
export const moreTarget = ({ MoreUrl, PageName, PageParams, Title }: Partial<RecommendColumnRecord>) => {
  if (ExtraUtil.isNullStr(MoreUrl)) return undefined;
  if (!ExtraUtil.isNullStr(PageName) && PageName !== 'WebViewPage')
    return { routeName: PageName, params: PageParams ?? undefined };
  const url = ExtraUtil.isHttpStartUrl(MoreUrl) ? MoreUrl : `${UrlUtil.getAppBaseUrl()}${MoreUrl}`;
  return { routeName: 'WebViewPage', params: { url, title: Title, showNavBar: true } };
};
