import type {
  CabinetLayersResult,
  CabinetProductModel,
  CabinetWineItem,
  CabinetWineStatisticsItem,
  CountedPage,
  SearchedWine,
} from '@/appModules/wineCabinet/store/api/records';
import { pageOf } from '../../mall/catalogue';
import { cabinetApi, decline, type Fields, userApi } from '../api';
import { type Cabinet, cabinetsOfUser, countOf, type Holding, holdingsOf, positionOf } from '../cabinets';
import { wineDetail } from '../wineDetail';
import { filterItemsOf, findHoldings, type WineQuery } from '../wineQuery';
import { type CabinetWine, catalogueWine, matchesKeyword, stockWines, summaryOf } from '../wines';

const rowOf = ({ id, wine, count }: Holding): CabinetWineItem => ({
  ...summaryOf(wine),
  id,
  count,
  year: wine.year,
  pngImg: wine.picUrl,
});

const winePage = ({ cabinet, body }: { cabinet: Cabinet; body: WineQuery }): CountedPage<CabinetWineItem> => {
  const found = findHoldings(cabinet, body);
  return { totalCount: found.length, listData: pageOf(found, body.pageIndex, body.pageSize).map(rowOf) };
};

/** Each wine with the cabinets that hold it, the most bottles first. */
const acrossCabinets = (cabinets: Cabinet[]) => {
  const wines = new Map<number, { wine: CabinetWine; places: { cabinet: Cabinet; count: number }[] }>();
  for (const cabinet of cabinets)
    for (const { wine, count } of holdingsOf(cabinet)) {
      const { places } = wines.get(wine.productId) ?? { places: [] };
      const place = places.find(other => other.cabinet === cabinet);
      if (place) place.count += count;
      else wines.set(wine.productId, { wine, places: [...places, { cabinet, count }] });
    }
  return [...wines.values()].sort((a, b) => countOf(b.places) - countOf(a.places));
};

export default [
  cabinetApi(
    '/shopapp/GetPositionWineByCabinet',
    ({ cabinet: { bottles, cabinetType } }): CabinetLayersResult => ({
      cabinetType,
      result: [...new Set(bottles.map(({ layer }) => layer))].map(layer => ({
        layer,
        productList: bottles
          .filter(bottle => bottle.layer === layer)
          .map(bottle => ({
            ...rowOf({ id: 0, wine: bottle.wine, count: 1 }),
            column: bottle.column,
            rfid: bottle.rfid,
            position: positionOf(bottle),
          })),
      })),
    }),
    'GET',
  ),

  cabinetApi<WineQuery>('/shopapp/GetNewAllProductsInCabinetById', winePage),
  cabinetApi<WineQuery>('/shopapp/GetCabinetAppIndexProductsBySearch', winePage),
  cabinetApi<WineQuery>(
    '/shopapp/GetCabinetAppIndexCount',
    ({ cabinet, body }) => findHoldings(cabinet, body).length,
  ),
  cabinetApi<WineQuery>('/shopapp/GetNewCabinetAppIndexFilterItem', ({ cabinet, body }) =>
    filterItemsOf(cabinet, body),
  ),

  cabinetApi<Fields<'productId'>>(
    '/shopapp/GetWineInfoByProductId',
    ({ shop, cabinet, body }): CabinetProductModel => {
      const productId = Number(body.productId);
      const isWanted = ({ wine }: { wine: CabinetWine }) => wine.productId === productId;
      // Records and favourites also name wines that have left the cabinet.
      const product = stockWines(shop).find(({ id }) => id === productId);
      const wine =
        holdingsOf(cabinet).find(isWanted)?.wine ??
        (product ? catalogueWine(product) : decline('未找到该酒款'));
      return {
        ...wineDetail(shop, wine),
        positionStr: cabinet.bottles.filter(isWanted).map(positionOf).join('、'),
        isLike: cabinet.favourites.some(isWanted),
      };
    },
  ),

  userApi<WineQuery>(
    '/shopapp/SearchWinesByKeyWord',
    ({ shop, userName, body }): CountedPage<SearchedWine> => {
      const found = acrossCabinets(cabinetsOfUser(shop, userName)).filter(({ wine }) =>
        matchesKeyword(wine, body.keyWord),
      );
      return {
        totalCount: found.length,
        listData: pageOf(found, body.pageIndex, body.pageSize).map(({ wine, places }) => ({
          ...summaryOf(wine),
          count: countOf(places),
          wineCabinetAndCount: places.map(({ cabinet: { id, code, cabinetType, name }, count }) => ({
            cabinetId: id,
            code,
            cabinetType,
            cabinetName: name,
            wineCount: count,
          })),
        })),
      };
    },
  ),

  userApi<Fields<'cabientIds' | 'pageIndex' | 'pageSize'>>(
    '/shopapp/GetBindCabinetFilterList',
    ({ shop, userName, body }): CabinetWineStatisticsItem[] => {
      const ids = (body.cabientIds ?? '').split(',').map(Number);
      const found = acrossCabinets(cabinetsOfUser(shop, userName).filter(({ id }) => ids.includes(id)));
      return pageOf(found, body.pageIndex, body.pageSize).map(({ wine, places }) => ({
        ...summaryOf(wine),
        wineNum: countOf(places),
        cabinetList: places.map(({ cabinet: { id, name, code }, count }) => ({
          cabinetId: id,
          title: name,
          cabinetCode: code,
          wineNum: count,
        })),
      }));
    },
  ),
];
