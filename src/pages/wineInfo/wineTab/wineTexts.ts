import type { VintageInfoRecord, VintageItem, WineArticle, WineRecord } from '@/store/wineInfo/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { ExtraUtil } from '@/utils/ExtraUtil';

const { isNullStr } = ExtraUtil;
const NO_PRICE = '暂无价格信息';
const MALL_PRICE = '会员商城价';

type PriceLine =
  | { kind: 'text'; text: string }
  /** With `colors` the title is a badge. */
  | {
      kind: 'mall';
      title: string;
      colors?: { backgroundColor: string; color: string };
      price: string;
      note: string;
    };

export const priceLine = (info: VintageInfoRecord): PriceLine => {
  const { price, years, mallUrl, mallPrices, displayPriceModel: badge } = info;
  if (!price && !mallPrices && !mallUrl) return { kind: 'text', text: NO_PRICE };
  if (!mallUrl) {
    const title = info.priceTextstr || '国内市场参考价';
    return { kind: 'text', text: `${title}:  ${price || NO_PRICE}${years ? `(${years}年)` : ''}` };
  }
  const line = { kind: 'mall', price: mallPrices || NO_PRICE } as const;
  if (!badge) return { ...line, title: `${info.mallTexts || MALL_PRICE}:`, note: '' };
  return {
    ...line,
    title: isNullStr(badge.PriceTitle) ? MALL_PRICE : badge.PriceTitle,
    colors: {
      backgroundColor: isNullStr(badge.BGColor) ? CommonStyle.bgred : badge.BGColor,
      color: isNullStr(badge.Color) ? CommonStyle.white : badge.Color,
    },
    note: isNullStr(badge.YearCapaCityStr) ? '' : `(${badge.YearCapaCityStr})`,
  };
};

const names = (articles: (WineArticle | undefined)[]) =>
  articles.flatMap(article => article?.ChineseName || []);

/** Winery, region, grapes and flavours; rows without content are left out. */
export const infoRows = (wine: Partial<WineRecord>, { Taste }: VintageItem, info: VintageInfoRecord) =>
  (
    [
      { title: '酒庄', icon: 'icon-winery', content: wine.Chateau?.ChineseName },
      { title: '产区', icon: 'icon-globe', content: names([...(wine.Areas ?? []), wine.Area]).join(' » ') },
      {
        title: '品种',
        icon: 'icon-grape',
        content: info.GrapeVariety || names(wine.GrapeVarietys ?? []).join(' 、'),
      },
      { title: '风味特征', icon: 'icon-style', content: typeof Taste === 'string' ? Taste : '' },
    ] as const
  ).filter(({ content }) => content);
