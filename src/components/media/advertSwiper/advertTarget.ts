import { UrlUtil } from '@/config/UrlUtil';
import type { Params } from '@/navigation/types';
import type { AdvertItem } from '@/store/appScreenAdvert/records';
import { ExtraUtil } from '@/utils/ExtraUtil';

const { isNullStr } = ExtraUtil;

/** The page that an advert opens; none when it names neither a page nor a link. */
export const advertTarget = (advert: AdvertItem): { routeName: string; params?: Params } | undefined => {
  const { PageName, PageParams } = advert;
  if (!isNullStr(PageName) && (PageName !== 'WebViewPage' || PageParams))
    // Copied, because the params belong to the store.
    return { routeName: PageName, params: PageParams ? { ...PageParams } : undefined };

  const link = isNullStr(advert.LinkURL) ? advert.Url : advert.LinkURL;
  if (isNullStr(link)) return undefined;
  const url = link.startsWith('http') ? link : `${UrlUtil.getAppBaseUrl()}${link}`;
  return {
    routeName: 'WebViewPage',
    params: { url, title: advert.Title, showNavBar: advert.showNavBar || true },
  };
};
