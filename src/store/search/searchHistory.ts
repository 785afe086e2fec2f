import { ProductTypes } from '@/constants/enums';
import { ExtraUtil } from '@/utils/ExtraUtil';

/** Keywords, the newest first. */
export interface SearchHistory {
  allSearchHistory: string[];
  overseaSearchHistory: string[];
  expectSearchHistory: string[];
  airportSearchHistory: string[];
}

const ownHistories: Record<number, keyof SearchHistory | undefined> = {
  [ProductTypes.CROSS_BORDER]: 'overseaSearchHistory',
  [ProductTypes.FUTURE]: 'expectSearchHistory',
  [ProductTypes.OFFLINE]: 'airportSearchHistory',
};

/** The key of a shop's history. */
export const historyOf = (productType: number): keyof SearchHistory =>
  ownHistories[productType] ?? 'allSearchHistory';

const longest = 15;

/** A keyword that was searched before moves to the front. */
export const recorded = (keywords: string[], keyword: string): string[] =>
  ExtraUtil.isNullStr(keyword)
    ? keywords
    : [keyword, ...keywords.filter(known => known !== keyword)].slice(0, longest);
