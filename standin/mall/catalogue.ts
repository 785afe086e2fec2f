import type { FilterDataResult, FilterOption } from '@/store/filterData/records';
import type { ProductScore } from '@/store/popup/records';
import type { ProductItemModel } from '@/store/productList/records';
import { bottlePicture, cornerPicture, promotionPicture, thumbnailPicture } from '../pictures/addresses';
import { estateOf, placesOf } from './profiles';
import { daysAgo } from './seed/dates';
import {
  countries,
  gradings,
  grapes,
  guides,
  kinds,
  named,
  priceRanges,
  regions,
  scoreRanges,
  series,
} from './seed/geography';
import { houses } from './seed/houses';
import type { Product } from './seed/products';
import type { Wine } from './seed/wines';

/** Selected ids as the app sends them: "3,5", a number or a list. 0, -1 and undefined mean all. */
type Ids = string | number | number[] | null;
type IdField = (typeof facets)[number]['field'];

/** The one query behind the lists, counts and filters of all shops. */
export interface ProductQuery extends Partial<Record<IdField, Ids>> {
  Year?: string | number;
  Capacity?: string;
  /** Of a Chinese estate. */
  BrandId?: string | number;
  SearchValue?: string;
  Sort?: string;
  Direction?: string;
}

/** The products on sale that meet all conditions, in the requested order. */
export const findProducts = (products: Product[], query: ProductQuery): Product[] => {
  const chosen = facets
    .map(({ field, has }) => ({ ids: idsOf(query[field]), has }))
    .filter(({ ids }) => ids.length > 0);
  const words = wordsOf(query.SearchValue);
  const found = products.filter(
    product =>
      product.published &&
      chosen.every(({ ids, has }) => ids.some(id => has(product, id))) &&
      (!query.Year || product.year === Number(query.Year)) &&
      (!query.Capacity || product.capacity === query.Capacity) &&
      (query.BrandId === undefined || isOfHouse(product, Number(query.BrandId))) &&
      words.every(word => searchTextOf(product).includes(word)),
  );
  const value = sorts[query.Sort ?? ''];
  const sign = query.Direction === 'desc' ? -1 : 1;
  return value ? found.sort((a, b) => sign * (value(a) - value(b))) : found;
};

/** One page of a list; pages count from 1. */
export const pageOf = <Item>(items: Item[], page: string | number = 1, size: string | number = 10): Item[] =>
  items.slice((Number(page) - 1) * Number(size), Number(page) * Number(size));

/** What the given products can be filtered by, with the number of products behind each option. */
export const filterOptions = (products: Product[]): FilterDataResult =>
  Object.fromEntries(
    facets.map(({ section, options, has }): [string, FilterOption[]] => [
      section,
      options
        .map(({ Id, Name }) => ({ Id, Name, Count: products.filter(product => has(product, Id)).length }))
        .filter(({ Count }) => Count > 0),
    ]),
  );

/** What the guides give a vintage; futures are tasted from the barrel and get a range. */
export const scoresOf = ({ wine, year, type, id }: Product): ProductScore[] => {
  if (!wine) return [];
  const vintage = [2009, 2010, 2015, 2016].includes(year) ? 1 : year === 2013 || year === 2017 ? -1 : 0;
  return guides.map(({ NameShort }, index) => {
    const score = Math.min(100, wine.score + vintage - ((id + index) % 3));
    return { NameShort, ScoreString: type === 3 ? `${score - 2}-${score}` : String(score) };
  });
};

export const lastPromotionDay = () => daysAgo(-3).slice(0, 10);

/** Only mid-range wines have medals. */
export const medalOf = ({ wine, year }: Product): string | undefined =>
  wine && wine.score < 94 ? ['金奖', '银奖', '大金奖'][year % 3] : undefined;
export const competition = '云港国际葡萄酒大赛';

/** The product as lists show it. Hits of the search text are marked in the names. */
export const listItem = (product: Product, searchText?: string): ProductItemModel => {
  const { id, type, wine, name, nameEn, price, promotionPrice, plusPrice, points, badge } = product;
  const region = wine && named(regions, wine.regionId);
  const country = region && named(countries, region.countryId);
  const picture = bottlePicture(id);
  return {
    Id: id,
    Type: type,
    Name: name,
    NameEn: nameEn,
    HightlighterName: marked(name, searchText),
    HightlighterNameEn: marked(nameEn, searchText),
    IsWine: !!wine,
    IsCombination: !!product.bundle,
    DefaultPictureUrl: thumbnailPicture(id),
    pictureUrls: [{ BigPic: picture, GreatPic: picture }],
    PromotionsIcon: promotionPrice ? promotionPicture : null,
    CornerPic: product.packs ? cornerPicture('整箱更省') : null,
    NamePrefixModel: badge
      ? { Content: badge, BGColor: badgeColors[badge] ?? '#d33e4c', Color: '#fff' }
      : null,
    Rank: wine?.gradingId
      ? `${wine.seriesId === 3 ? '1855列级庄 ' : ''}${named(gradings, wine.gradingId).Name}`
      : '',
    Summary: scoresOf(product)
      .map(({ NameShort, ScoreString }) => `【${NameShort} ${ScoreString}】`)
      .join(''),
    RecommendedReason: wine ? null : '门店同款，随单发货',
    OverView: region?.about ?? '',
    FullAreaNames: pathOf(country?.Name, region?.Name, wine?.appellation),
    AreaNames: pathOf(country?.Name, wine?.appellation),
    WineGrapeNames:
      wine?.grapes.map(([grape, share]) => `${named(grapes, grape).Name}${share}%`).join('、') ?? '',
    ChateauName: wine ? estateOf(wine) : '',
    Year: product.year ? String(product.year) : '',
    Capacity: product.capacity,
    Price: promotionPrice ?? price,
    OriginalPrice: promotionPrice ? price : null,
    PromotionPrice: promotionPrice ?? null,
    IntegrationValue: points ?? 0,
    IsPlusProduct: !!plusPrice,
    PlusPrice: plusPrice ?? null,
    StockQuantity: product.stock,
    LimitBuyCount: product.limit ?? 0,
    WineId: wine?.guid,
  };
};

/** From the country to the place, each named once. */
const pathOf = (...places: (string | undefined)[]) => placesOf(...places).join('&nbsp;»&nbsp;');

const facets = [
  {
    field: 'Type',
    section: 'Channel',
    options: [
      { Id: 1, Name: '现货商城' },
      { Id: 4, Name: '跨境商城' },
      { Id: 3, Name: '波尔多期酒' },
      { Id: 6, Name: '机场店' },
    ],
    has: ({ type }: Product, id: number) => type === id,
  },
  {
    field: 'VarietyIds',
    section: 'Varietys',
    options: kinds,
    has: ({ wine }: Product, id: number) => wine?.kindId === id,
  },
  {
    field: 'AreaIds',
    section: 'Countrys',
    options: countries,
    has: ({ wine }: Product, id: number) => !!wine && named(regions, wine.regionId).countryId === id,
  },
  {
    field: 'ProductAreaIds',
    section: 'ProductArea',
    options: regions,
    has: ({ wine }: Product, id: number) => wine?.regionId === id,
  },
  {
    field: 'GrapeIds',
    section: 'Grapes',
    options: grapes,
    has: ({ wine }: Product, id: number) => !!wine?.grapes.some(([grape]) => grape === id),
  },
  {
    field: 'PriceIds',
    section: 'Prices',
    options: priceRanges,
    has: (product: Product, id: number) => {
      const { from, below } = named(priceRanges, id);
      return payable(product) >= from && payable(product) < below;
    },
  },
  {
    field: 'ScoreId',
    section: 'Score',
    options: scoreRanges,
    has: (product: Product, id: number) => bestScore(product) >= named(scoreRanges, id).from,
  },
  {
    field: 'TopicCategoryIds',
    section: 'TopicCategorys',
    options: series,
    has: ({ wine }: Product, id: number) => !!wine && [wine.seriesId, subSeriesId(wine)].includes(id),
  },
  {
    field: 'TopicGradingIds',
    section: 'TopicGrading',
    options: gradings,
    has: ({ wine }: Product, id: number) => wine?.gradingId === id,
  },
] as const;

/** The ranks of a classified series are series of their own. */
const subSeriesId = ({ seriesId, gradingId = 0 }: Pick<Wine, 'seriesId' | 'gradingId'>) =>
  seriesId * 100 + gradingId;

/** The ranks of which the given products have a wine, best first; a series with a single rank has none. */
export const subSeriesOf = (products: Product[], seriesId: number): FilterOption[] => {
  const found = gradings
    .map(({ Id: gradingId, Name }) => ({ Id: subSeriesId({ seriesId, gradingId }), Name }))
    .filter(({ Id }) => products.some(({ wine }) => wine && subSeriesId(wine) === Id));
  return found.length > 1 ? found : [];
};

const payable = ({ price, promotionPrice }: Product) => promotionPrice ?? price;
const bestScore = (product: Product) =>
  Math.max(0, ...scoresOf(product).map(({ ScoreString }) => Number(ScoreString.split('-').at(-1))));

const sorts: Record<string, ((product: Product) => number) | undefined> = {
  price: payable,
  score: bestScore,
  year: ({ year }) => year,
};

const isOfHouse = ({ wine }: Product, id: number) =>
  !!wine && houses.some(house => house.Id === id && house.wine.guid === wine.guid);

const idsOf = (ids: Ids | undefined): number[] =>
  String(ids ?? '')
    .split(',')
    .map(Number)
    .filter(id => id > 0);

const wordsOf = (text = '') => text.toLowerCase().split(/\s+/).filter(Boolean);

const searchTextOf = ({ name, nameEn, wine }: Product) => {
  if (!wine) return `${name} ${nameEn}`.toLowerCase();
  const region = named(regions, wine.regionId);
  const words = [
    name,
    nameEn,
    wine.appellation,
    region.Name,
    region.en,
    named(countries, region.countryId).Name,
    named(series, wine.seriesId).Name,
    ...wine.grapes.map(([grape]) => named(grapes, grape).Name),
  ];
  return words.join(' ').toLowerCase();
};

/** Wraps matches in <em>. */
export const marked = (name: string, searchText?: string) => {
  const words = wordsOf(searchText).map(word => word.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'));
  return words.length ? name.replace(new RegExp(words.join('|'), 'gi'), '<em>$&</em>') : name;
};

const badgeColors: Record<string, string> = { Plus: '#212c4f', 新品: '#c78722', 套装: '#708bbc' };
