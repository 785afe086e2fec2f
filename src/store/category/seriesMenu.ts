import type { ShopCategoryItemModel } from './records';
import type { CategoryStore } from './reducer';

export type SeriesMenuItem = Pick<ShopCategoryItemModel, 'title' | 'subtitle' | 'pageParams'>;

type Shop = [table: keyof CategoryStore & `${string}CategoryData`, allSeriesOf?: string];

const memberShop: Shop = ['memberShopIndexCategoryData', '（国内现货）'];
const shops: Record<number, Shop | undefined> = {
  0: memberShop,
  1: memberShop,
  3: ['expectShopIndexCategoryData', '（波尔多期酒）'],
  // The cross-border shop lists no series together.
  4: ['overseaShopIndexCategoryData'],
  6: ['airportShopIndexCategoryData', '（云港机场店）'],
};

/** The stock shop's categories are type 0: type 1 is the member centre's menu. */
export const categoryRequestType = (productType: number) =>
  (shops[productType] ?? memberShop) === memberShop ? 0 : productType;

export const categoriesOf = (store: CategoryStore, productType: number) =>
  store[(shops[productType] ?? memberShop)[0]];

/** The series that a shop's product list offers, as its category panel has them. */
export const seriesMenu = (store: CategoryStore, productType: number): SeriesMenuItem[] => {
  const [, allSeriesOf] = shops[productType] ?? memberShop;
  const series = (categoriesOf(store, productType).categorys ?? [])
    .flatMap(group => [...(group?.items?.row1 ?? []), ...(group?.items?.row2 ?? [])])
    .filter(cell => cell?.pageName === 'TopicProductList' && cell.pageParams?.['id'])
    .map(({ title, subtitle, pageParams }) => ({ title, subtitle, pageParams }));
  return allSeriesOf
    ? [{ title: '全部系列', subtitle: allSeriesOf, pageParams: { id: -1 } }, ...series]
    : series;
};
