import type { Target } from '@/navigation/types';
import type { BillboardWine, ChannelLinkItem } from '@/store/chineseWines/records';
import { ExtraUtil } from '@/utils/ExtraUtil';

const { isNullStr } = ExtraUtil;

/** The page that a record names, or else its link as a web page. */
const targetOf = (item: ChannelLinkItem, pageName?: string, url?: string): Target | undefined => {
  const params = item.PageParams ?? undefined;
  if (!isNullStr(pageName) && (pageName !== 'WebViewPage' || params)) return { routeName: pageName, params };
  if (!ExtraUtil.isHttpStartUrl(url)) return undefined;
  const title = isNullStr(item.Name) ? item.Title : item.Name;
  return { routeName: 'WebViewPage', params: { url, title, showNavBar: true } };
};

/** Links to the channel's own pages win over the page that the record names. */
export const tileTarget = (item: ChannelLinkItem) => {
  const link = item.LinkURL ?? '';
  if (link.toLowerCase().includes('/bangdan')) return targetOf(item, 'ChineseWineRanking');
  return targetOf(item, link.includes('/gaofen') ? 'ChineseWineHighScore' : item.PageName, link);
};

export const billboardWineTarget = (wine: BillboardWine): Target | undefined => {
  if (wine.IsMarvessanWine) return targetOf(wine, wine.PageName, wine.WineUrl);
  const params = {
    productId: wine.ProductId,
    productType: Number(wine.Type),
    isCombination: wine.IsCombination,
    isWine: wine.IsWine,
    productName: wine.Name,
    productNameEn: wine.NameEn,
    productPictureUrls: wine.pictureUrls ?? (wine.PictureUrl ? [{ BigPic: wine.PictureUrl }] : []),
  };
  return { routeName: 'ProductInfo', params };
};
