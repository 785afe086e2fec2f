import type { ProductItemModel } from '@/store/productList/records';
import { ExtraUtil } from '@/utils/ExtraUtil';

export interface InformationLine {
  /** A fact is dark, the origin grey; the others run over several lines. */
  kind: 'fact' | 'reason' | 'overview' | 'origin';
  text: string;
  lines: number;
}

/** The lines that a wide card shows between name and price. */
export const informationLines = (item: ProductItemModel): InformationLine[] => {
  const { Rank, Summary, RecommendedReason, OverView, WineGrapeNames } = item;
  const area = item.FullAreaNames?.replaceAll('&nbsp;', ' ');
  const lines: [InformationLine['kind'], string | null | undefined, number?][] = [
    ['fact', Rank],
    ['fact', Summary],
  ];
  // Without an origin, show the recommendation instead.
  if (isNullStr(area) && isNullStr(WineGrapeNames))
    lines.push(isNullStr(RecommendedReason) ? ['overview', OverView, 3] : ['reason', RecommendedReason, 3]);
  lines.push(['origin', area], ['origin', WineGrapeNames, item.IsDemoLocalData ? 2 : 1]);
  return lines.flatMap(([kind, text, most = 1]) => (isNullStr(text) ? [] : { kind, text, lines: most }));
};

const { isNullStr } = ExtraUtil;
