import type { FilterField, FilterItems } from '@/appModules/wineCabinet/store/api/records';
import { countries, kinds, named } from '../mall/seed/geography';
import { decline, type Fields } from './api';
import { type Cabinet, type Holding, holdingsOf } from './cabinets';
import { type CabinetWine, grapeNamesOf, matchesKeyword, regionOf } from './wines';

export type WineQuery = Fields<FilterField | 'keyWord' | 'sort' | 'direction' | 'pageIndex' | 'pageSize'>;

interface Option {
  /** What a request sends for it. */
  id: string;
  name: string;
}

const byName = (...names: string[]): Option[] => names.map(name => ({ id: name, name }));

/** The first range whose upper bound lies above the value. */
const rangeOf = (value: number, ranges: [below: number, name: string][]): Option[] => {
  const index = ranges.findIndex(([below]) => value < below);
  return [{ id: String(index + 1), name: ranges[index]![1] }];
};

/** The options that a wine belongs to, for each filter. */
const facets: Record<FilterField, (wine: CabinetWine) => Option[]> = {
  wineClass: ({ product }) => (product ? byName(named(kinds, product.wine.kindId).Name) : []),
  wineAge: ({ year }) =>
    year
      ? rangeOf(new Date().getFullYear() - year, [
          [5, '5年以内'],
          [10, '5-10年'],
          [15, '10-15年'],
          [Infinity, '15年以上'],
        ])
      : [],
  winePrice: ({ price }) =>
    price
      ? rangeOf(price, [
          [300, '300元以下'],
          [1000, '300-999元'],
          [3000, '1000-2999元'],
          [Infinity, '3000元以上'],
        ])
      : [],
  country: ({ product }) => (product ? byName(named(countries, regionOf(product.wine).countryId).Name) : []),
  area: ({ product }) => (product ? byName(regionOf(product.wine).Name) : []),
  grapeVariety: ({ product }) => (product ? byName(...grapeNamesOf(product.wine)) : []),
};
const fields = Object.keys(facets) as FilterField[];

const sortKeys: Record<string, (holding: Holding) => number> = {
  count: ({ count }) => count,
  year: ({ wine }) => wine.year,
  price: ({ wine }) => wine.price ?? 0,
};

/** Filters and sorts a cabinet's wines. A filter whose last wine has left the cabinet is refused with 501. */
export const findHoldings = (cabinet: Cabinet, query: WineQuery) => {
  const all = holdingsOf(cabinet);
  const tests = fields
    .filter(field => query[field])
    .map(
      field =>
        ({ wine }: Holding) =>
          facets[field](wine).some(({ id }) => id === String(query[field])),
    );
  if (!tests.every(test => all.some(test))) decline('筛选条件已失效', 501);
  const key = sortKeys[query.sort ?? ''] ?? (() => 0);
  const sign = query.direction === 'asc' ? 1 : -1;
  return all
    .filter(holding => tests.every(test => test(holding)) && matchesKeyword(holding.wine, query.keyWord))
    .sort((a, b) => sign * (key(a) - key(b)));
};

export const filterItemsOf = (cabinet: Cabinet, query: WineQuery): FilterItems => {
  const itemsOf = (field: FilterField) => {
    const options = new Map(
      holdingsOf(cabinet).flatMap(({ wine }) => facets[field](wine).map(({ id, name }) => [id, name])),
    );
    return [...options]
      .sort(([a], [b]) => Number(a) - Number(b) || 0)
      .map(([id, name]) => ({ id, name, isCheck: id === query[field] }));
  };
  return {
    ...Object.fromEntries(fields.map(field => [field, itemsOf(field)])),
    wineType: [
      { id: 0, name: '标准酒款' },
      { id: 1, name: '自定义酒款' },
    ],
    count: findHoldings(cabinet, query).length,
  };
};
