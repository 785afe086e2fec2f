import type { RecognisedWine, WineSummary } from '@/appModules/wineCabinet/store/api/records';
import { daysAgo } from '../mall/seed/dates';
import { grapes, named, regions } from '../mall/seed/geography';
import type { Wine } from '../mall/seed/wines';
import { cutoutPicture } from '../pictures/addresses';
import { type Product, perShop, type Shop } from '../shop';

export type WineProduct = Product & { wine: Wine };

/** A wine as a cabinet knows it: a product of the mall, or one that the user has described. */
export interface CabinetWine {
  /** 0 for a bottle whose label says nothing. */
  productId: number;
  product?: WineProduct;
  name: string;
  nameEn: string;
  picUrl: string;
  price: number | null;
  /** 0 without a vintage. */
  year: number;
  storedAt: string;
}

const counter = perShop(() => ({ last: 900_000 }));
/** A new unique id. */
export const newId = (shop: Shop) => ++counter(shop).last;

export const stockWines = (shop: Shop) =>
  shop.products.filter((product): product is WineProduct => !!product.wine && product.id < 2000);

/** One product of each catalogue wine. */
export const catalogue = (shop: Shop) =>
  stockWines(shop).filter(
    ({ wine }, index, all) => index === all.findIndex(other => other.wine.guid === wine.guid),
  );

/** "NV", "无年份" and the empty text are 0. */
export const yearOf = (text?: string) => Number(text) || 0;

export const catalogueWine = (product: WineProduct, year = product.year): CabinetWine => ({
  productId: product.id,
  product,
  name: product.name.replace(/^\d{4}年/, year ? `${year}年` : ''),
  nameEn: product.nameEn.replace(/^\d{4} /, year ? `${year} ` : ''),
  picUrl: cutoutPicture(product.id),
  price: product.price,
  year,
  storedAt: daysAgo(0),
});

/** The catalogue wine with this id, as the product of that vintage where the mall has one. */
export const findWine = (shop: Shop, wineId: string | undefined, year: number) => {
  const vintages = stockWines(shop).filter(({ wine }) => wine.guid === wineId);
  const product = vintages.find(vintage => vintage.year === year) ?? vintages[0];
  return product && catalogueWine(product, year);
};

export const customWine = (
  shop: Shop,
  fields: Pick<CabinetWine, 'name'> & Partial<CabinetWine>,
): CabinetWine => ({
  productId: newId(shop),
  nameEn: '',
  picUrl: '',
  price: null,
  year: 0,
  storedAt: daysAgo(0),
  ...fields,
});

export const summaryOf = ({ productId, product, name, nameEn, picUrl, price }: CabinetWine) =>
  ({
    productId: productId || null,
    type: product ? 0 : 1,
    name,
    nameEn,
    picUrl,
    price,
    priceTitle: product ? '' : '藏酒价',
  }) satisfies WineSummary;

export const regionOf = (wine: Wine) => named(regions, wine.regionId);
export const grapeNamesOf = (wine: Wine) => wine.grapes.map(([id]) => named(grapes, id).Name);

/** A catalogue wine, of no vintage, as the intake pages list it. */
export const candidateOf = ({ id, name, wine }: WineProduct) => {
  const grapeText = grapeNamesOf(wine).join('、');
  const candidate: RecognisedWine = {
    wineId: wine.guid,
    name: name.replace(/^\d{4}年/, ''),
    nameEn: wine.nameEn,
    imagePath: cutoutPicture(id),
    areas: `${regionOf(wine).Name} ${wine.appellation}`,
    grapes: grapeText,
  };
  return { ...candidate, pictureUrl: candidate.imagePath, grapeVarietys: grapeText };
};

export const matchesKeyword = ({ name, nameEn }: { name: string; nameEn: string }, keyword = '') =>
  `${name} ${nameEn}`.toLowerCase().includes(keyword.trim().toLowerCase());
