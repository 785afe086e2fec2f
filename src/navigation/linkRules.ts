import { UrlUtil } from '@/config/UrlUtil';
import { decodeText } from '@/utils/decodeText';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { shopHelper } from '@/utils/shopHelper';
import { pageInQuery } from './pageInQuery';
import { pathOnHost } from './pathOnHost';
import type { RootParams, RootRoute } from './rootParams';
import type { Params } from './types';

/** Where a server record, a push, an advert or a tap leads. Such records are passed whole. */
export interface JumpTarget {
  PageName?: string;
  /** A record or its JSON text. */
  PageParams?: Params | string;
  Url?: string;
  /** The topic of a topic link, which wins over the link's own. */
  topicId?: number | string;
  Type?: number;
  showWhiteWine?: boolean;
}

export interface JumpResolution {
  pageName?: string;
  pageParams?: object;
}

/** What a link without a page of its own does. */
export type LinkAction = 'nothing' | 'openBrowser' | 'openHKShop' | 'openMiniProgram' | 'shareMiniProgram';

interface Page {
  action?: undefined;
  pageName: string;
  pageParams?: object;
  /** The result for `resolveOnly` callers, where it differs. */
  resolvedParams?: object;
}

type Found = Page | { action: LinkAction };
type Rule = (link: string, target: JumpTarget) => Found | false | undefined;

const page = <Name extends RootRoute>(pageName: Name, pageParams: RootParams[Name]): Page => ({
  pageName,
  pageParams,
});

/**
 * The first matching rule wins. Servers rely on the order and on letter case: `includes` rules are case-
 * sensitive, pattern rules aren't.
 */
export const linkRules: Rule[] = [
  link => link.includes('openBrowser=true') && { action: 'openBrowser' },
  link => product(link),
  link =>
    link.includes('/GeneralBindCabinetList') &&
    page('VirWineCabinetContain', { initialRouteName: 'GeneralBindCabinet', initialRouteParams: {} }),
  link => {
    const productType = [0, 1, 3, 4].find(type => link.includes(`/search/${type}`));
    return (
      productType !== undefined && {
        ...page('Search', { productType, contentShowViewType: 'searchResultView' }),
        resolvedParams: { productType },
      }
    );
  },
  link => link.includes('/product/chinesewine') && page('ChineseWinesIndex', {}),
  link => (link === '#' || link.includes('javascript:')) && { action: 'nothing' },
  link => {
    const value = (name: string) => ExtraUtil.getParam(link, name);
    return (
      /\/expectlist/i.test(link) &&
      page('ExpectShopInex', {
        sc: value('sc'),
        cty: value('cty'),
        bncode: value('bncode'),
        title: decodeText(value('title')),
      })
    );
  },
  link => /\/cbplist/i.test(link) && page('MemberShopTabContainer', { initialRouteName: 'OverseaShopInex' }),
  link =>
    (/\/membershopindex/i.test(link) || link.toLowerCase() === UrlUtil.getAppBaseUrl()) &&
    page('MemberShopTabContainer', { initialRouteName: 'MemberShopIndex' }),
  (link, target) => link.includes('/topic') && topic(link, target),
  link => pathOnHost(link, 'hkWeb') !== undefined && { action: 'openHKShop' },
  link => {
    const id = /^\/wine\/info\/(.{0,36})/.exec(pathOnHost(link, 'knowledge') ?? '');
    return id !== null && page('WineRecognitionResultIndex', wineParams(link, id[1]!));
  },
  link => {
    if (!pathOnHost(link, 'knowledge')?.startsWith('/wine/reco')) return undefined;
    const wine = recognisedWine(link);
    return wine && page('WineRecognitionResultIndex', wine);
  },
  link => /\/openwxminpage/i.test(link) && { action: 'openMiniProgram' },
  link => /\/opensharewxmini/i.test(link) && { action: 'shareMiniProgram' },
  link => shopHelper.isShopCart(link) && page('Cart', { isNewPage: true }),
  link => {
    const named = pageInQuery(link);
    return named && (named.pageName === '' ? { action: 'nothing' } : named);
  },
];

export const product = (link: string): Found | undefined => {
  const [, channel] = /\/([xce])s?product\//i.exec(link) ?? [];
  const isMiniMallLink = /^\/[xce]s?product\/[\w\- ./?%&=]*$/i.test(pathOnHost(link, 'miniMall') ?? '');
  if (!channel || isMiniMallLink) return undefined;
  const query = link.indexOf('?');
  const productId = link.slice(link.search(/product\//i) + 8, query < 0 ? undefined : query).split('#')[0];
  if (!productId) return undefined;
  return page('ProductInfo', {
    productId,
    productType: /\/cs?product\//i.test(link) ? 4 : /\/es?product\//i.test(link) ? 3 : 1,
    productPictureUrls: [],
    buyCode: ExtraUtil.getParam(link, 'buyCode'),
    urlQueryParams: query < 0 ? undefined : link.slice(query + 1),
  });
};

const topic = (link: string, { topicId, Type, showWhiteWine }: JumpTarget): Found | undefined => {
  if (topicId) return page('TopicProductList', { productType: Type, id: topicId, showWhiteWine });
  const id = Number.parseInt(ExtraUtil.getParam(link, 'topicId'), 10);
  if (Number.isNaN(id)) return undefined;
  const productType = ExtraUtil.getParam(link, 'productType');
  return page('TopicProductList', {
    productType: ExtraUtil.isNullStr(productType) ? 1 : Number.parseInt(productType, 10),
    id,
    showWhiteWine: false,
  });
};

/** Opens the wine whose id is in a link's query. */
export const recognisedWine = (link: string) => {
  const resId = valueAfter(link, 'Id=', 36) || valueAfter(link, 'id=', 36);
  return resId ? wineParams(link, resId) : undefined;
};

const wineParams = (link: string, resId: string) => ({
  resId,
  shareUrl: link,
  year: valueAfter(link, 'year=', 4),
});

const valueAfter = (link: string, marker: string, length: number) => {
  const at = link.indexOf(marker) + marker.length;
  return at > marker.length ? link.slice(at, at + length) : '';
};
