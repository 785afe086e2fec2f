import type {
  ConditionValue,
  FilterConditions,
  FilterDimension,
  HKConditionParams,
} from '@/appModules/hkShop/store/filter/types';
import type { HKProductListParams } from '@/appModules/hkShop/store/productList/types';
import { countries, grapes, kinds, named, regions, series } from '../mall/seed/geography';
import type { HkShop } from './HkShop';
import { priceOf } from './offers';
import type { HkProduct } from './types';

export const channelNames = { SPOT: '香港现货', FUTURE: '波尔多期酒', OVERSEA: '波尔多直购' };

const prices = [
  { title: '300以下', from: 0, below: 300 },
  { title: '300-800', from: 300, below: 800 },
  { title: '800-2000', from: 800, below: 2000 },
  { title: '2000以上', from: 2000, below: Number.POSITIVE_INFINITY },
];

export const onShelf = (hk: HkShop, channel?: string) =>
  hk.products.filter(
    ({ publish, saleProductType }) =>
      publish && (!channel || channel === 'ALL' || saleProductType === channel),
  );

export const scoreOf = ({ source: { wine, year } }: HkProduct) =>
  wine ? Math.min(wine.score + (year % 3) - 1, 100) : 0;

interface Dimension {
  key: FilterDimension;
  param: keyof HKConditionParams;
  choices: [value: ConditionValue, title: string][];
  /** The values that a product meets. */
  of: (product: HkProduct) => (ConditionValue | undefined)[];
}

const choicesOf = (items: readonly { Id: number; Name: string }[]) =>
  items.map(({ Id, Name }): [number, string] => [Id, Name]);
const ratings = [100, 95, 90];

const dimensions: Dimension[] = [
  {
    key: 'Channel',
    param: 'saleProductType',
    choices: Object.entries(channelNames),
    of: product => [product.saleProductType],
  },
  {
    key: 'Varietys',
    param: 'productCategory',
    choices: choicesOf(kinds),
    of: ({ source }) => [source.wine?.kindId],
  },
  {
    key: 'Countrys',
    param: 'country',
    choices: choicesOf(countries),
    of: ({ source }) => [source.wine && named(regions, source.wine.regionId).countryId],
  },
  {
    key: 'Grapes',
    param: 'grape',
    choices: choicesOf(grapes),
    of: ({ source }) => source.wine?.grapes.map(([id]) => id) ?? [],
  },
  {
    key: 'TopicCategorys',
    param: 'topicCategory',
    choices: choicesOf(series),
    of: ({ source }) => [source.wine?.seriesId],
  },
  {
    key: 'Prices',
    param: 'priceCategory',
    choices: prices.map(({ title }, index) => [index + 1, title]),
    of: product => [prices.findIndex(({ below }) => priceOf(product) < below) + 1],
  },
  {
    key: 'Rating',
    param: 'rating',
    choices: ratings.map(score => [score, score === 100 ? '100分' : `${score}分以上`]),
    of: product => ratings.filter(score => scoreOf(product) >= score),
  },
];

const meets = (product: HkProduct, { of }: Dimension, chosen: unknown) => {
  const values = [chosen].flat().filter(Boolean).map(String);
  return !values.length || of(product).some(value => values.includes(String(value)));
};

export const conditionsOf = (products: HkProduct[]): FilterConditions =>
  Object.fromEntries(
    dimensions.map(dimension => [
      dimension.key,
      dimension.choices
        .map(([searchCondition, title]) => ({
          searchCondition,
          title,
          number: products.filter(product => meets(product, dimension, searchCondition)).length,
        }))
        .filter(({ number }) => number > 0),
    ]),
  );

const sortKeys: Record<string, (product: HkProduct) => number> = {
  price: product => priceOf(product),
  rating: scoreOf,
  year: ({ source }) => source.year,
  rsort: ({ id }) => -id,
};

/** The one query behind every list and count. */
export const search = (products: HkProduct[], query: HKProductListParams) => {
  const words = (query.name ?? '').toLowerCase().split(/\s+/);
  const found = products.filter(
    product =>
      dimensions.every(dimension => meets(product, dimension, query[dimension.param])) &&
      words.every(word => `${product.productName} ${product.productNameEn}`.toLowerCase().includes(word)) &&
      (!query.year || product.source.year === Number(query.year)) &&
      (!query.productCapacity || product.capacity === query.productCapacity),
  );
  const key = sortKeys[query.sortCondition ?? ''];
  return key ? found.sort((a, b) => (key(a) - key(b)) * (query.sortWay === 'desc' ? -1 : 1)) : found;
};

export const seriesIn = (products: HkProduct[]) =>
  series.filter(({ Id }) => products.some(({ source }) => source.wine?.seriesId === Id));
