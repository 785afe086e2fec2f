import type {
  CountedPage,
  FavouriteFlag,
  FavouriteTagFilter,
  FavouriteWineRecord,
} from '@/appModules/wineCabinet/store/api/records';
import { pageOf } from '../../mall/catalogue';
import { bottlePicture } from '../../pictures/addresses';
import { cabinetApi, decline, type Fields } from '../api';
import { type Cabinet, countOf, holdingsOf } from '../cabinets';
import { type CabinetWine, catalogueWine, stockWines, summaryOf } from '../wines';

const split = (text = '', separator: string) => text.split(separator).filter(Boolean);

/** The favourites that carry any of the tags; all of them without a tag. */
const tagged = ({ favourites }: Cabinet, favoFlags?: string) => {
  const wanted = split(favoFlags, ',');
  return favourites.filter(({ tags }) => wanted.length === 0 || tags.some(tag => wanted.includes(tag)));
};

const recordOf = (cabinet: Cabinet, wine: CabinetWine): FavouriteWineRecord => ({
  ...summaryOf(wine),
  count: countOf(holdingsOf(cabinet).filter(holding => holding.wine.productId === wine.productId)),
  selectType: wine.product?.published && wine.product.stock > 0 ? 1 : 0,
  priceType: wine.product?.type,
  DefaultPictureUrl: bottlePicture(wine.productId),
});

export default [
  cabinetApi<Fields<'favoFlags' | 'pageIndex'>>(
    '/shopapp/GetCollectionProductsByCabinetId',
    ({ cabinet, body }): CountedPage<FavouriteWineRecord> => {
      const found = tagged(cabinet, body.favoFlags);
      return {
        totalCount: found.length,
        listData: pageOf(found, body.pageIndex).map(({ wine }) => recordOf(cabinet, wine)),
      };
    },
  ),

  cabinetApi<Fields<'favoFlags'>>(
    '/shopapp/GetCollectionFilterItem',
    ({ cabinet, body }): FavouriteTagFilter => ({
      listData: cabinet.tags.map(name => ({ name, isSelect: split(body.favoFlags, ',').includes(name) })),
      count: tagged(cabinet, body.favoFlags).length,
    }),
  ),

  cabinetApi('/shopapp/GetFavouriteFlagsByCabineId', ({ cabinet }): FavouriteFlag[] =>
    cabinet.tags.map(title => ({ title })),
  ),

  cabinetApi<Fields<'productId'>>(
    '/shopapp/GetProductFavoriteFlags',
    ({ cabinet, body }): FavouriteFlag[] => {
      const favourite = cabinet.favourites.find(({ wine }) => wine.productId === Number(body.productId));
      return cabinet.tags.map(title => ({ title, isCheck: !!favourite?.tags.includes(title) }));
    },
  ),

  cabinetApi<Fields<'productId' | 'favoFlags'>>(
    '/shopapp/AddProductToFavourite',
    ({ shop, cabinet, body }) => {
      const product =
        stockWines(shop).find(({ id }) => id === Number(body.productId)) ?? decline('未找到该酒款');
      const tags = split(body.favoFlags, '|');
      if (!tags.every(tag => cabinet.tags.includes(tag))) decline('标签不存在');
      cabinet.favourites = cabinet.favourites.filter(({ wine }) => wine.productId !== product.id);
      if (tags.length) cabinet.favourites.unshift({ wine: catalogueWine(product), tags });
    },
  ),

  cabinetApi<Fields<'type' | 'flag'>>(
    '/shopapp/UpdateFavouriteFlags',
    ({ cabinet, body: { type, flag } }) => {
      if (!flag) return decline('请输入标签');
      if (type === '1') {
        if (cabinet.tags.includes(flag)) decline('标签已存在');
        return void cabinet.tags.push(flag);
      }
      if (flag === '喜欢') decline('该标签不能删除');
      const others = (tags: string[]) => tags.filter(tag => tag !== flag);
      cabinet.tags = others(cabinet.tags);
      cabinet.favourites = cabinet.favourites
        .map(({ wine, tags }) => ({ wine, tags: others(tags) }))
        .filter(({ tags }) => tags.length);
    },
  ),
];
