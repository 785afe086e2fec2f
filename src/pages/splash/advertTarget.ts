import { JumpInterceptor } from '@/navigation/JumpInterceptor';
import { pathOnHost } from '@/navigation/pathOnHost';
import { productOf } from '@/navigation/productOf';
import type { RootParams, RootRoute } from '@/navigation/rootParams';
import type { Target } from '@/navigation/types';
import type { ScreenAdvertModel } from '@/store/appScreenAdvert/records';
import { decodeText } from '@/utils/decodeText';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { recordOf } from '@/utils/recordOf';

/**
 * The page behind the launch advert's button. Undefined when there is none, also after a link has
 * opened the browser or WeChat.
 */
export const advertTarget = async (advert: ScreenAdvertModel): Promise<Target | undefined> => {
  const { PageName, PageParams, LinkURL } = advert;
  if (PageName) return namedPage(PageName, PageParams);
  if (!LinkURL) return undefined;
  const known = knownPage(LinkURL);
  if (known) return known;
  try {
    const found = await JumpInterceptor.doJumpInterceptor({ Url: LinkURL }, undefined, true);
    return found?.pageName ? { routeName: found.pageName, params: found.pageParams } : undefined;
  } catch {
    const isWebPage = /^https?:/i.test(LinkURL);
    return isWebPage ? page('WebViewPage', { url: LinkURL, title: '', showNavBar: true }) : undefined;
  }
};

const page = <Name extends RootRoute>(routeName: Name, params: RootParams[Name]): Target => ({
  routeName,
  params,
});

const namedPage = (routeName: string, params: ScreenAdvertModel['PageParams']): Target | undefined => {
  try {
    return { routeName, params: recordOf(params) };
  } catch {
    return undefined; // Invalid JSON.
  }
};

const knownPage = (link: string): Target | undefined => {
  const product = productOf(link);
  if (product) return page('ProductInfo', product);
  if (pathOnHost(link, 'hkWeb') !== undefined || link.includes('app://hkshop'))
    return { routeName: 'HKContain', params: { LinkURL: link } };
  if (link.includes('/expectlist')) {
    const value = (name: string) => ExtraUtil.getParam(link, name);
    return page('ExpectShopInex', {
      sc: value('sc'),
      cty: value('cty'),
      bncode: value('bncode'),
      title: decodeText(value('title')),
    });
  }
  if (link.includes('/cbplist'))
    return page('MemberShopTabContainer', { initialRouteName: 'OverseaShopInex' });
  if (link.includes('/membershoplist'))
    return page('MemberShopTabContainer', { initialRouteName: 'MemberShopIndex' });
  return undefined;
};
