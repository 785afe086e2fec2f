/*
 * Finds the drawing for a path on the image host. `draw` first looks among the fixed addresses,
 * then splits the path into folder and name, settles the size and lets the folder decide which
 * module draws. Ids are resolved through the shop that is passed in, and those it doesn't know
 * drop out. An address that leads to no drawing gives undefined.
 */
import { wines } from '../mall/seed/wines';
import { refuse } from '../routing';
import type { Shop } from '../shop';
import { banner } from './banner';
import { bottleCutout, productPicture, unknownLabel } from './bottle';
import { appIcon, cornerLabel, giftMark, icon, memberIcons, plan, promotionMark, steps } from './marks';
import { adviserPortrait } from './portrait';
import { view } from './view';

type Query = Record<string, string | undefined>;

/** Pictures that the app and its settings know by their addresses. */
const fixed: Record<string, (shop: Shop) => string> = {
  '/images/appicon.png': appIcon,
  '/images/unknown-label.png': () => unknownLabel(wines[0]!),
  '/images/adviser.jpg': adviserPortrait,
  '/images/hk_ic_coupon.png': () => icon('hand-heart-outline', '#c78722'),
  '/actimg/mingzhuanghuicui.png': () => banner(1110, 120, { title: '读懂每一瓶', theme: 'wine' }, []),
  '/images/live.jpg': () => banner(1125, 270, { title: '酒庄直播', theme: 'paper' }, []),
  '/images/video.jpg': () => banner(1125, 270, { title: '走进酒庄', theme: 'paper' }, []),
  '/actimg/cw-hign-score.jpg': shop =>
    advert(shop, 1125, 582, '中国名庄高分榜', '贺兰山、蓬莱与更远的风土', [1089, 1088, 1090], 'wine'),
  '/actimg/cn_gaofen_share.jpg': shop => advert(shop, 500, 500, '中国名庄高分榜', '', [1088], 'wine'),
  '/smobile/images/kuanjingliuc.jpg': () =>
    steps('跨境购买流程', [
      ['cart-outline', '下单付款'],
      ['file-document-check-outline', '海关申报'],
      ['warehouse', '保税仓发货'],
      ['truck-outline', '清关配送'],
      ['home-outline', '送达签收'],
    ]),
  '/smobile/images/airpimg/airport-map.jpg': () =>
    plan('云港机场 T2 出发层', [
      [230, 430, '安检口'],
      [420, 360, '12-18 登机口'],
      [600, 450, '澄醴阁 · 23 号登机口旁', true],
      [820, 370, '24-31 登机口'],
    ]),
  '/images/saleprocess.jpg': () =>
    steps('香港购酒流程', [
      ['cart-outline', '选酒下单'],
      ['warehouse', '香港恒温仓'],
      ['truck-outline', '配送或自提'],
      ['glass-wine', '开瓶品鉴'],
    ]),
  '/images/qjindex.jpg': shop =>
    advert(shop, 1125, 525, '波尔多期酒', '香港交付，免费存放', [3006, 3001, 3004], 'night'),
  '/images/distantarea.jpg': () =>
    plan('偏远地区配送范围', [
      [200, 470, '大屿山'],
      [430, 380, '新界北'],
      [620, 440, '九龙仓库', true],
      [830, 400, '西贡半岛'],
    ]),
};

/**
 * `fixed` can name this const before it is set because its entries run only when a picture is
 * asked for. A direct call in that table would throw while the module loads.
 */
const advert = (
  shop: Shop,
  width: number,
  height: number,
  title: string,
  text: string,
  ids: number[],
  theme: 'wine' | 'night',
) => banner(width, height, { title, text, bottles: ids, theme }, productsOf(shop, ids));

/**
 * Keeps the order of the ids but may return fewer products, since an unknown id becomes an empty
 * list.
 */
const productsOf = (shop: Shop, ids: (string | number)[]) => ids.flatMap(id => shop.product(id) ?? []);

const MAX_SIDE = 3000;

/** The drawing behind an address of the image host; nothing for an unknown one. */
export const draw = (path: string, query: Query, shop: Shop): string | undefined => {
  // Only this lookup ignores case, so keys in `fixed` must be lower case. The path below is read
  // as it stands.
  const known = fixed[path.toLowerCase()];
  if (known) return known(shop);
  // `/view/hill-cellar.jpg` gives view and hill-cellar. A path that doesn't fit, such as one with
  // two folders, leaves no folder and an empty name and ends in the default case.
  const [, folder, name = ''] = /^\/(?:(\w+)\/)?([\w-]+)\.\w+$/.exec(path) ?? [];
  // The query's size wins; otherwise a banner has it in its name. Parts that are zero or no number
  // are dropped, so `750x` becomes 750 by 500.
  const [width = 750, height = 500] = (query['size'] ?? (folder === 'banner' ? name : ''))
    .split('x')
    .map(Number)
    .filter(Boolean);
  // Tested before the folder is looked at, so it also covers folders that make no use of the size.
  // A side of exactly 3000 passes.
  if (![width, height].every(side => side > 0 && side <= MAX_SIDE)) refuse('图片尺寸过大', 400);
  switch (folder) {
    case 'bottle': {
      const product = shop.product(name);
      return (
        product &&
        productPicture(product, productsOf(shop, product.bundle?.map(part => part.productId) ?? []))
      );
    }
    case 'cutout':
      // An unknown product leaves an empty list, whose first element is undefined, the same answer
      // as for a product without a wine.
      return productsOf(shop, [name]).map(bottleCutout)[0];
    case 'view':
      return view(name, width, height);
    case 'banner': {
      const ids = query['bottles']?.split(',') ?? [];
      // `bottles` stands last so that the numbers replace the query's text. The other fields stay
      // as they came, which the cast hides from the compiler.
      return banner(
        width,
        height,
        { title: '', ...query, bottles: ids.map(Number) } as Parameters<typeof banner>[2],
        productsOf(shop, ids),
      );
    }
    case 'icon':
      // A colour that isn't one word with an optional # becomes undefined, so that `icon` uses its
      // default.
      return icon(name, /^#?\w+$/.exec(query['color'] ?? '')?.[0]);
    case 'mark':
      return name === 'promotion'
        ? promotionMark()
        : name === 'gift'
          ? giftMark()
          : cornerLabel(query['text'] ?? '');
    default: {
      // Reached by other folders and by none: the file name alone decides.
      const drawing = memberIcons[name];
      return drawing && icon(drawing, '#5f5a55');
    }
  }
};
