import { AppConfig } from '@/config/AppConfig';
import { hostName } from '@/config/hosts';
import { UrlUtil } from '@/config/UrlUtil';
import { pathOnHost } from '@/navigation/pathOnHost';
import { productOf } from '@/navigation/productOf';
import type { ProductInfoParams, WebViewPageParams } from '@/navigation/rootParams';
import type { HomeTileAdvertModel } from '@/store/mainPage/records';
import { ExtraUtil } from '@/utils/ExtraUtil';

const { isHttpStartUrl, isNullStr } = ExtraUtil;

/** A tile's default text, picture and link. */
export interface TileDefaults {
  bottomRightText: string;
  defaultLinkUrl: string;
  defaultShowNavBar: boolean;
}

interface TileTarget {
  routeName: 'ProductInfo' | 'WebViewPage';
  params: ProductInfoParams | WebViewPageParams;
  remark: string;
}

/** Undefined when the tile has no valid link. */
export const tileTarget = (
  item: HomeTileAdvertModel | undefined,
  { bottomRightText, defaultLinkUrl, defaultShowNavBar }: TileDefaults,
): TileTarget | undefined => {
  if (!item) {
    if (isNullStr(defaultLinkUrl)) return undefined;
    return webPage(defaultLinkUrl, bottomRightText, defaultShowNavBar, bottomRightText);
  }
  const { linkUrl, mainTitle, title } = item;
  const product = productOf(linkUrl);
  if (product) return { routeName: 'ProductInfo', params: product, remark: bottomRightText };
  if (!isHttpStartUrl(linkUrl)) return undefined;
  return webPage(
    // Editors write the addresses of the production shop, also into a test environment.
    linkUrl.replace(hostName('pointsWeb', 'Pro'), hostName('pointsWeb')),
    title ?? '',
    !isKnowledgePage(linkUrl),
    isNullStr(mainTitle) ? bottomRightText : mainTitle,
  );
};

const webPage = (link: string, title: string, showNavBar: boolean, remark: string): TileTarget => ({
  routeName: 'WebViewPage',
  params: { url: withVersion(link), title, showNavBar, isFirstIndex: true },
  remark,
});

/** These pages render their own bar and read the app's version from the URL. */
const isKnowledgePage = (link: string) =>
  pathOnHost(link, 'knowledge') !== undefined ||
  /^\/mainsite\/videoinfo/i.test(pathOnHost(link, 'appWeb') ?? '') ||
  // A test environment has it on the production host.
  link.startsWith(UrlUtil.getWineKnowledgeIndexUrl());

const withVersion = (link: string) =>
  isKnowledgePage(link) ? `${link}${link.includes('?') ? '&' : '?'}appv=${AppConfig.AppVersionCode}` : link;
