import type { CabinetItem } from '@/appModules/wineCabinet/store/api/records';
import { daysAgo } from '../mall/seed/dates';
import { perShop, type Shop } from '../shop';
import { type CabinetWine, catalogueWine, customWine, newId, stockWines } from './wines';

export const CABINET_OWNER = '13800138002';
export const NO_SCREEN = 'LB360';

export interface Bottle {
  wine: CabinetWine;
  rfid: string;
  /** Counted from 0. */
  layer: number;
  column: string;
}

/** Several bottles of one wine. */
export interface Holding {
  id: number;
  wine: CabinetWine;
  count: number;
}

export interface Cabinet {
  id: number;
  code: string;
  name: string;
  cabinetType: string;
  owner?: string;
  isOnLine: boolean;
  standBy: boolean;
  /** The last temperature command, from which the real temperature follows. */
  cooling: { from: number; to: number; since: number };
  isDoorCloseAlarm: boolean;
  /** A cabinet with a screen knows each bottle's place. */
  bottles: Bottle[];
  /** One without a screen knows only what the user has entered. */
  stock: Holding[];
  chooseId: number;
  chosen: { id: number; bottle: Bottle }[];
  sentLists: { id: number; title: string; createTime: string; entries: Cabinet['chosen'] }[];
  tags: string[];
  favourites: { wine: CabinetWine; tags: string[] }[];
  accesses: { day: string; isStored: boolean; wine: CabinetWine; count: number }[];
  /** By day. */
  notes: Record<string, string>;
}

export const positionOf = ({ layer, column }: Bottle) => `${layer + 1}层${column}`;
export const dayOf = (days: number) => daysAgo(days).slice(0, 10);

/** One degree a second towards the set temperature. */
export const temperatureOf = ({ cooling: { from, to, since } }: Cabinet) =>
  from + Math.sign(to - from) * Math.min(Math.abs(to - from), Math.floor((Date.now() - since) / 1000));

export const setTemperature = (cabinet: Cabinet, to: number) => {
  cabinet.cooling = { from: temperatureOf(cabinet), to, since: Date.now() };
};

export const holdingsOf = ({ bottles, stock }: Cabinet): Holding[] => {
  const byProduct = new Map<number, Holding>();
  for (const { wine } of bottles) {
    const count = (byProduct.get(wine.productId)?.count ?? 0) + 1;
    byProduct.set(wine.productId, { id: wine.productId, wine, count });
  }
  return [...byProduct.values(), ...stock];
};

export const countOf = (holdings: { count: number }[]) => holdings.reduce((sum, { count }) => sum + count, 0);

export const itemOf = (cabinet: Cabinet): CabinetItem => {
  const { id, name, code, cabinetType, isOnLine, standBy } = cabinet;
  const count = countOf(holdingsOf(cabinet));
  return {
    id,
    name,
    code,
    cabinetType,
    isOnLine,
    standBy,
    count,
    temperature: temperatureOf(cabinet),
    setTemp: cabinet.cooling.to,
  };
};

/** Every position, top to bottom. The other layers hold big bottles. */
export const slotsOf = ({ cabinetType }: Cabinet) =>
  Array.from({ length: 13 }, (_, layer) => layer)
    .filter(layer => cabinetType === 'LB-2400' || (layer !== 0 && layer !== 6))
    .flatMap(layer => [...'ABCDEFGH'].map(column => ({ layer, column })));

const emptyCabinet = (
  id: number,
  name: string,
  cabinetType: string,
  fields: Partial<Cabinet> = {},
): Cabinet => ({
  id,
  code: `A0B1C2D3E4${String(id).padStart(2, '0')}`,
  name,
  cabinetType,
  isOnLine: true,
  standBy: false,
  cooling: { from: 12, to: 12, since: 0 },
  isDoorCloseAlarm: true,
  bottles: [],
  stock: [],
  chooseId: id * 1000,
  chosen: [],
  sentLists: [],
  tags: ['喜欢'],
  favourites: [],
  accesses: [],
  notes: {},
  ...fields,
});

/** Lays three bottles of the first wine, two of the second, one of the third and so on, with a gap here and there. */
const withBottles = (cabinet: Cabinet, wines: CabinetWine[]) => {
  const slots = slotsOf(cabinet).filter((_, index) => index % 7 !== 6);
  cabinet.bottles = wines
    .flatMap((wine, index) => Array<CabinetWine>(3 - (index % 3)).fill(wine))
    .map((wine, index) => ({
      wine,
      rfid: (cabinet.id * 0x1000000 + index).toString(16).padStart(8, '0'),
      ...slots[index]!,
    }));
  return cabinet;
};

/** What a year of use leaves: favourites, records, sent lists and one bottle on the choose-wine list. */
const withHistory = (shop: Shop, cabinet: Cabinet) => {
  const wines = holdingsOf(cabinet).flatMap(({ wine }) => (wine.product ? [wine] : []));
  const entry = (index: number) => ({ id: newId(shop), bottle: cabinet.bottles[index]! });
  cabinet.tags = ['喜欢', '宴客', '珍藏', '日常'];
  cabinet.favourites = wines
    .slice(0, 12)
    .map((wine, index) => ({ wine, tags: ['喜欢', cabinet.tags[1 + (index % 3)]!] }));
  cabinet.accesses = wines.slice(0, 14).flatMap((wine, index) => {
    const day = dayOf(1 + index * 3);
    const stored = { day, isStored: true, wine, count: 3 - (index % 3) };
    return index % 2 ? [stored] : [stored, { day, isStored: false, wine: wines.at(-1 - index)!, count: 1 }];
  });
  cabinet.notes = { [dayOf(1)]: '老友来访，开了一瓶' };
  cabinet.sentLists = Array.from({ length: 12 }, (_, index) => ({
    id: cabinet.chooseId - 1 - index,
    title: `${dayOf(2 + index * 9)} 选酒单`,
    createTime: `${dayOf(2 + index * 9)} ${17 + (index % 4)}:${10 + ((index * 17) % 50)}`,
    entries: [entry(index), entry(index + 7)],
  }));
  cabinet.chosen = [entry(3)];
  return cabinet;
};

const seedCabinets = (shop: Shop): Cabinet[] => {
  // A fixed number, so that a wine added to the shop changes no cabinet.
  const products = stockWines(shop).slice(0, 90);
  /** Every cabinet has the catalogue's first wine. */
  const wines = (count: number, step: number) =>
    Array.from({ length: count }, (_, index) => catalogueWine(products[(index * step) % products.length]!));
  const gift = customWine(shop, {
    name: '父亲的自酿山葡萄酒',
    year: 2012,
    price: 260,
    storedAt: daysAgo(200),
  });
  const unlabelled = customWine(shop, { name: '未绑定酒款', productId: 0 });
  const owner = CABINET_OWNER;
  const stock = [...wines(24, 17), customWine(shop, { name: '婚礼纪念酒', price: 1288 })].map(
    (wine, index) => ({
      id: newId(shop),
      wine,
      count: 3 - (index % 3),
    }),
  );
  return [
    withHistory(
      shop,
      withBottles(emptyCabinet(7, '客厅酒柜', 'LB-1800', { owner }), [...wines(22, 7), gift, unlabelled]),
    ),
    withBottles(
      emptyCabinet(8, '书房酒柜', 'LB-2400', { owner, cooling: { from: 14, to: 14, since: 0 } }),
      wines(8, 11),
    ),
    withBottles(emptyCabinet(9, '别墅酒柜', 'LB-1800', { owner, standBy: true }), wines(2, 13)),
    emptyCabinet(12, '餐厅酒柜', NO_SCREEN, { owner, stock }),
    withBottles(emptyCabinet(21, '岚柏酒柜', 'LB-1800'), wines(5, 19)),
    withBottles(emptyCabinet(22, '会所酒柜', 'LB-2400', { owner: '13900139000' }), wines(6, 23)),
    emptyCabinet(23, '芮澜酒柜', NO_SCREEN),
  ];
};

/** All smart cabinets, bound or not, in the order in which their owners have sorted them. */
export const cabinetsOf = perShop(seedCabinets);

export const cabinetsOfUser = (shop: Shop, userName?: string) =>
  cabinetsOf(shop).filter(({ owner }) => !!owner && owner === userName);
