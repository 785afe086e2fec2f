import type { VirCabinetShareUser } from '@/appModules/vir_wineCabinet/store/records';
import type { CabinetItem } from '@/appModules/wineCabinet/store/api/records';
import { daysAgo } from '../mall/seed/dates';
import { cutoutPicture } from '../pictures/addresses';
import { perShop, type Shop } from '../shop';
import { CABINET_OWNER } from './cabinets';
import { stockWines, type WineProduct } from './wines';

/** With neither `product` nor `custom` it waits for recognition. */
export interface GeneralBottle {
  id: number;
  layer: number;
  year: string;
  pictureUrl: string;
  createdTime: string;
  product?: WineProduct;
  custom?: { name: string; price: string };
}

interface GeneralCabinet {
  id: number;
  name: string;
  owner: string;
  layerCount: number;
  administrators: VirCabinetShareUser[];
  bottles: GeneralBottle[];
}

const ADMINISTRATOR = '13800138001';

const seedBottles = (shop: Shop): GeneralBottle[] => {
  const productsByLayer = [[1001, 1001, 1008, 1011], [1061, 1088], [1001]];
  const recognised = productsByLayer.flatMap((ids, index) =>
    stockWines(shop)
      .flatMap(product => ids.filter(id => id === product.id).map(() => product))
      .map(product => ({
        layer: index + 1,
        product,
        year: String(product.year),
        pictureUrl: cutoutPicture(product.id),
      })),
  );
  const custom = {
    layer: 2,
    custom: { name: '老友自酿干红', price: '288.50' },
    year: '2018',
    pictureUrl: cutoutPicture(1073),
  };
  return [...recognised, custom].map((bottle, index) => ({
    ...bottle,
    id: 5001 + index,
    createdTime: daysAgo(30 - index),
  }));
};

/** The cabinets that users have made themselves. */
export const generalCabinetsOf = perShop((shop): GeneralCabinet[] => [
  {
    id: 101,
    name: '储藏室酒架',
    owner: CABINET_OWNER,
    layerCount: 4,
    administrators: [{ id: 10002, userName: ADMINISTRATOR }],
    bottles: seedBottles(shop),
  },
  { id: 102, name: '办公室小酒柜', owner: ADMINISTRATOR, layerCount: 2, administrators: [], bottles: [] },
]);

/** Those that the user owns or administers. */
export const generalCabinetsOfUser = (shop: Shop, userName?: string) =>
  generalCabinetsOf(shop).filter(
    ({ owner, administrators }) =>
      owner === userName || administrators.some(user => user.userName === userName),
  );

/** As they appear in the smart cabinets' list, which tells them by `userName` and `userId`. */
export const generalItemsOf = (shop: Shop, userName: string): CabinetItem[] =>
  generalCabinetsOf(shop)
    .filter(({ owner }) => owner === userName)
    .map(({ id, name, bottles }) => ({
      id,
      name,
      userName,
      userId: shop.member(userName)?.AccountId,
      count: bottles.length,
      isOnLine: false,
    }));
