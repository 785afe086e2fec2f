import type { accessories } from '../../pictures/accessories';
import type { Wine } from './wines';
import { wineNamed, wines } from './wines';

export const channels = { stock: 1, futures: 3, crossBorder: 4, airport: 6 } as const;
export type Channel = (typeof channels)[keyof typeof channels];
export const channelNames = { 1: '现货', 3: '期酒', 4: '跨境', 6: '机场店' } as const;

/** A product. The optional fields are set on only a few. */
export interface Product {
  id: number;
  type: Channel;
  /** What is in the bottle; bundles and accessories have none. */
  wine?: Wine;
  accessory?: keyof typeof accessories;
  name: string;
  nameEn: string;
  year: number;
  capacity: '750ml' | '1500ml';
  price: number;
  stock: number;
  published: boolean;

  promotionPrice?: number;
  plusPrice?: number;
  /** Points to pay with, beside the price. */
  points?: number;
  limit?: number;
  /** Bottles a pack, with the price of the pack. */
  packs?: { bottles: number; price: number }[];
  /** Sold to those who know the code, at its price. */
  inviteCode?: { code: string; price: number; limit: number };
  /** Sold to those who bought before: the code and the bottles it allows. */
  twiceBuyCode?: { code: string; bottles: number };
  bundle?: { productId: number; count: number }[];
  /** Detail pictures, shown below the attributes. */
  templates?: string[];
  badge?: string;
}

const vintageFactor: Record<number, number> = { 2009: 1.35, 2010: 1.4, 2015: 1.15, 2016: 1.15, 2018: 1.05 };

/** Shop prices end in 8 or in 80. */
const shopPrice = (price: number) =>
  price < 1000 ? Math.round(price / 10) * 10 - 2 : Math.round(price / 100) * 100 - 20;

const offer = (
  id: number,
  type: Channel,
  wine: Wine,
  year: number,
  share: number,
  fields: Partial<Product> = {},
): Product => ({
  id,
  type,
  wine,
  name: `${year}年${wine.name}${suffix(wine)}`,
  nameEn: `${year} ${wine.nameEn}, ${wine.appellationEn}`,
  year,
  capacity: '750ml',
  price: shopPrice(wine.price * (vintageFactor[year] ?? 1) * share),
  stock: 18 + ((id * 37) % 140),
  published: true,
  ...fields,
});

const suffix = ({ kindId, name }: Wine) => {
  if (name.endsWith('香槟')) return '';
  if (/干[红白]$/.test(name)) return '葡萄酒';
  return { 1: '红葡萄酒', 2: '桃红葡萄酒', 3: '起泡酒', 4: '白葡萄酒', 5: '甜白葡萄酒' }[kindId];
};

const shelf = (first: number, type: Channel, share: number, rows: [name: string, ...years: number[]][]) =>
  rows
    .flatMap(([name, ...years]) => years.map(year => [wineNamed(name), year] as const))
    .map(([wine, year], index) => offer(first + index, type, wine, year, share));

const magnum = (id: number, name: string, year: number): Product => {
  const bottle = offer(id, channels.futures, wineNamed(name), year, 1.7);
  return { ...bottle, name: `${bottle.name} 1.5L`, capacity: '1500ml' };
};

/** Paid for with points alone. */
const gift = (
  id: number,
  accessory: Product['accessory'],
  name: string,
  nameEn: string,
  points: number,
): Product => ({
  id,
  type: channels.stock,
  accessory,
  name,
  nameEn,
  year: 0,
  capacity: '750ml',
  price: 0,
  points,
  stock: 60,
  published: true,
});

/** One product for each purchase rule, with stable ids. The README lists them. */
const notable: Product[] = [
  offer(2001, channels.stock, wineNamed('费雷尔酒庄'), 2018, 1, {
    packs: [
      { bottles: 1, price: 208 },
      { bottles: 6, price: 1128 },
      { bottles: 12, price: 2160 },
    ],
  }),
  offer(2002, channels.stock, wineNamed('佩萨涅克酒庄'), 2016, 1, { plusPrice: 798, badge: 'Plus' }),
  offer(2003, channels.stock, wineNamed('拉布西埃酒庄'), 2018, 1, { promotionPrice: 388, badge: '特惠' }),
  offer(2004, channels.futures, wineNamed('鲁热拉酒庄'), 2024, 0.8, {
    twiceBuyCode: { code: 'AGAIN024', bottles: 6 },
  }),
  offer(2005, channels.crossBorder, wineNamed('卡萨维拉酒庄'), 2019, 0.86, { badge: '新品' }),
  gift(2006, 'glasses', '手工无铅水晶波尔多杯两支装', 'Crystal Bordeaux glasses, set of two', 2800),
  offer(2007, channels.stock, wineNamed('鲁热拉酒庄'), 2018, 1, {
    inviteCode: { code: 'GRAPE888', price: 1280, limit: 3 },
  }),
  {
    id: 2008,
    type: channels.stock,
    name: '右岸三庄品鉴套装',
    nameEn: 'Right Bank Tasting Set',
    year: 0,
    capacity: '750ml',
    price: 3280,
    stock: 24,
    published: true,
    bundle: [
      { productId: 2003, count: 2 },
      { productId: 2007, count: 1 },
      { productId: 2011, count: 1 },
    ],
    badge: '套装',
  },
  offer(2009, channels.stock, wineNamed('车库一号'), 2015, 1, { stock: 0 }),
  offer(2010, channels.stock, wineNamed('钟楼园'), 2015, 1, { published: false }),
  offer(2011, channels.stock, wineNamed('圣洛朗修院酒庄'), 2016, 1, {
    templates: ['saint-emilion-hill', 'saint-emilion-cellar', 'saint-emilion-table'],
  }),
  offer(2012, channels.stock, wineNamed('杜瓦隆酒园伏旧特级园'), 2016, 1, { stock: 5, limit: 2 }),
  gift(2013, 'decanter', '手工吹制水晶醒酒器', 'Hand-blown crystal decanter', 4600),
  gift(2014, 'corkscrew', '花梨木柄海马刀', 'Rosewood waiter’s corkscrew', 980),
  gift(2015, 'case', '松木双支酒箱', 'Pine case for two bottles', 1200),
  offer(2016, channels.stock, wineNamed('雪峰酒庄马尔贝克'), 2019, 0.6, { points: 800 }),
  offer(2017, channels.stock, wineNamed('蓝岩酒庄雷司令'), 2021, 0.6, { points: 900 }),
];

/** The stock shop's first vintage of a wine. */
export const firstBottleOf = (wine: Wine) =>
  1001 + wines.slice(0, wines.indexOf(wine)).flatMap(({ years }) => years).length;

export const seedProducts = (): Product[] =>
  structuredClone([
    ...wines
      .flatMap(wine => wine.years.map(year => [wine, year] as const))
      .map(([wine, year], index) => offer(1001 + index, channels.stock, wine, year, 1)),
    ...notable,
    ...shelf(3001, channels.futures, 0.8, [
      ['拉菲古堡', 2024, 2023],
      ['拉图酒庄', 2023],
      ['玛歌酒庄', 2024, 2023],
      ['圣朗贝尔酒庄', 2024, 2023],
      ['蒙德维尔酒庄', 2024],
      ['阿森纳克酒庄', 2024],
      ['佩萨涅克酒庄', 2024],
      ['圣洛朗修院酒庄', 2024],
      ['圣维尔酒庄贵腐', 2023],
    ]),
    magnum(3101, '玛歌酒庄', 2024),
    magnum(3102, '圣朗贝尔酒庄', 2024),
    ...shelf(4001, channels.crossBorder, 0.86, [
      ['圣朗贝尔酒庄', 2016],
      ['贝沙克岩酒庄', 2016],
      ['卡斯特莫尔酒庄', 2015, 2018],
      ['格朗卡扎酒庄', 2016],
      ['费雷尔酒庄', 2020],
      ['圣洛朗修院酒庄', 2019],
      ['杜瓦隆酒园热夫雷一级园', 2019],
      ['莫尔尼酒园勃艮第', 2021],
      ['格里永酒庄罗第丘', 2018],
      ['里瓦塞拉酒庄巴罗洛', 2017],
      ['波焦阿尔托酒庄经典基安帝', 2020],
      ['橡石岭酒庄赤霞珠', 2019],
      ['安第斯岭酒庄赤霞珠', 2020],
    ]),
    ...shelf(6001, channels.airport, 0.95, [
      ['玛歌酒庄', 2012],
      ['圣朗贝尔酒庄', 2014],
      ['玛莎塔酒庄', 2015],
      ['佩萨涅克酒庄', 2017],
      ['拉布西埃酒庄', 2017],
      ['杜瓦隆酒园热夫雷一级园', 2017],
      ['莱蒙父子年份香槟', 2012],
      ['蒙特罗索酒庄阿玛罗尼', 2016],
      ['托雷维加酒庄', 2019],
      ['长岬酒庄长相思', 2023],
    ]),
  ]);

/** Stock products for trying a long list: the wines again in older vintages, with every kind of label. */
export const moreOfSeries = (seriesId: number, firstId: number, count: number): Product[] =>
  Array.from({ length: count }, (_, index) => {
    const wine = { ...wines[index % wines.length]!, seriesId };
    const product = offer(firstId + index, channels.stock, wine, 2008 - Math.floor(index / wines.length), 1);
    const reduced = shopPrice(product.price * 0.85);
    return {
      ...product,
      promotionPrice: index % 5 === 0 ? reduced : undefined,
      badge: index % 7 === 0 ? '新品' : undefined,
      packs: index % 9 === 0 ? [{ bottles: 6, price: 6 * reduced }] : undefined,
      plusPrice: index % 11 === 0 ? reduced : undefined,
    };
  });
