import { UrlUtil } from '@/config/UrlUtil';
import { pathOnHost } from '@/navigation/pathOnHost';
import type { RootTarget } from '@/navigation/rootParams';
import { ExtraUtil } from '@/utils/ExtraUtil';

const ownHosts = ['appWeb', 'mobileMall', 'mall'] as const;

const onAppSite = (link: string) => {
  if (!ExtraUtil.isHttpStartUrl(link)) return UrlUtil.getAppBaseUrl() + link;
  const path = ownHosts.map(kind => pathOnHost(link, kind)).find(found => found !== undefined);
  return path === undefined ? link : UrlUtil.getAppBaseUrl() + path;
};

export const promotionTarget = (link: string): RootTarget => {
  const url = onAppSite(link);
  if (/\/expectlist/i.test(url)) {
    const [sc, cty, bncode, title] = ['sc', 'cty', 'bncode', 'title'].map(key =>
      ExtraUtil.getParam(url, key),
    );
    return { routeName: 'ExpectShopInex', params: { sc, cty, bncode, title } };
  }
  if (/\/cbplist/i.test(url))
    return { routeName: 'MemberShopTabContainer', params: { initialRouteName: 'OverseaShopInex' } };
  return { routeName: 'WebViewPage', params: { url, title: '', showNavBar: true } };
};
