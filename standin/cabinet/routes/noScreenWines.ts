import type { CountedPage, NoScreenCabinetWine } from '@/appModules/wineCabinet/store/api/records';
import type { Shop } from '../../shop';
import { cabinetApi, decline, type Fields } from '../api';
import type { Cabinet } from '../cabinets';
import { findHoldings, type WineQuery } from '../wineQuery';
import { type CabinetWine, catalogueWine, customWine, findWine, newId, summaryOf, yearOf } from '../wines';

type WineFields = Fields<'id' | 'wineId' | 'name' | 'pictureUrl' | 'year' | 'price' | 'count'>;

const bottleCount = ({ count }: WineFields) =>
  /^[1-9]\d*$/.test(count ?? '') ? Number(count) : decline('请输入存储数量');
const nameOf = ({ name }: WineFields) => name?.trim() || decline('请输入酒款名称');
const priceOf = ({ price }: WineFields) => Number(price) || null;
const rowWith = ({ stock }: Cabinet, { id }: WineFields) =>
  stock.find(row => row.id === Number(id)) ?? decline('该酒款已被删除');

const store = (shop: Shop, { stock }: Cabinet, wine: CabinetWine, count: number) => {
  const held = stock.find(row => row.wine.productId === wine.productId && row.wine.year === wine.year);
  if (held) held.count += count;
  else stock.unshift({ id: newId(shop), wine, count });
};

export default [
  cabinetApi<WineQuery>(
    '/shopapp/GetNoScreenCabinetWines',
    ({ cabinet, body }): CountedPage<NoScreenCabinetWine> => {
      const found = findHoldings(cabinet, body);
      // Here pageIndex is the position of the first wine.
      const first = Number(body.pageIndex) - 1;
      return {
        totalCount: found.length,
        listData: found.slice(first, first + Number(body.pageSize)).map(({ id, wine, count }) => ({
          ...summaryOf(wine),
          id,
          count,
          wineId: wine.product?.wine.guid ?? '',
          year: wine.year || 'NV',
        })),
      };
    },
  ),

  cabinetApi<WineFields>('/shopapp/AddWineToNoScreenCabinet', ({ shop, cabinet, body }) =>
    store(
      shop,
      cabinet,
      findWine(shop, body.wineId, yearOf(body.year)) ?? decline('未找到该酒款'),
      bottleCount(body),
    ),
  ),

  cabinetApi<WineFields>('/shopapp/AddCustomWineToNoScreenCabinet', ({ shop, cabinet, body }) => {
    const fields = {
      name: nameOf(body),
      picUrl: body.pictureUrl ?? '',
      year: yearOf(body.year),
      price: priceOf(body),
    };
    store(shop, cabinet, customWine(shop, fields), bottleCount(body));
  }),

  cabinetApi<WineFields>('/shopapp/UpdateNoScreenCabinetWine', ({ cabinet, body }) => {
    const row = rowWith(cabinet, body);
    const year = yearOf(body.year);
    const wine = row.wine.product
      ? catalogueWine(row.wine.product, year)
      : { ...row.wine, year, name: nameOf(body), price: priceOf(body) };
    Object.assign(row, { wine, count: bottleCount(body) });
  }),

  cabinetApi<WineFields>('/shopapp/RemoveNoScreenCabinetWine', ({ cabinet, body }) => {
    cabinet.stock.splice(cabinet.stock.indexOf(rowWith(cabinet, body)), 1);
  }),
];
