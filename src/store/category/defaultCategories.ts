/*
 * Builds the four built-in category tables from one list of series and a short layout for each
 * shop. A layout is a list of pages with two rows; a number in a row is a series id, which `shop`
 * expands to a full entry, and an object is used as it stands. The tables are built while the
 * module loads, so the series and the helpers must stay above them.
 */
import { urlsOf } from '@/config/UrlUtil';
import type { ShopCategoryConfig, ShopCategoryItemModel } from './records';

// What the category panels show until the first response.

type Series = [iconName: string, iconBgColor: string, title: string];

/**
 * The keys are the ids that go into `pageParams`, so they can't be renumbered to close gaps such
 * as the one between 20 and 27.
 */
const series: Record<number, Series> = {
  0: ['WhiteWines', '#c7bd20', '白葡萄酒专区'],
  1: ['CBEN_Bordeaux', '#f2a705', '波尔多中级庄'],
  2: ['CBEN_SaintMiLion', '#b66cbb', '圣埃美隆列级'],
  3: ['CBEN_1855', '#ea3232', '1855列级庄'],
  4: ['CBEN_GrandsCrus', '#8c68d4', '勃艮第特级园'],
  5: ['CBEN_PremiersCrus', '#f82a5d', '勃艮第一级园'],
  6: ['CBEN_CoteVillages', '#c4879b', '勃艮第金丘名村'],
  7: ['CBEN_AmaroneDocg', '#ffa200', '意大利阿玛罗尼'],
  8: ['CBEN_BaroloDocg', '#6878c6', '意大利巴罗洛'],
  9: ['CBEN_BarbarrescoDocg', '#e63b3b', '巴巴莱斯科'],
  10: ['CBEN_BrunelloDocg', '#2eb9fc', '意大利布鲁奈罗'],
  11: ['CBEN_ChiantiDocg', '#ff5f5f', '意大利基安帝'],
  12: ['CBEN_Graff', '#7985c9', '格拉夫列级庄'],
  13: ['Newzealand', '#5bc57e', '新西兰名庄'],
  14: ['Pomerol', '#fe7f02', '波美侯名庄'],
  15: ['Spanish', '#fe7f02', '西班牙名庄'],
  16: ['CBEN_AmericanFineWines', '#73a0ec', '美国加州名庄'],
  17: ['Tuscan', '#fd3b44', '超级托斯卡纳'],
  18: ['RhoneValley', '#4c8fc3', '罗纳河谷'],
  19: ['ChileDryDew', '#ca8278', '智利精选'],
  20: ['BourgogneFineWines', '#d6657a', '勃艮第大区级'],
  27: ['Sauter', '#9b73ba', '苏玳列级庄'],
  31: ['Garage', '#c88495', '右岸车库酒'],
  32: ['CBEN_15', '#6871e6', '德国雷司令'],
  33: ['CBEN_35', '#e64635', '卢瓦尔名庄'],
};

/** A series by its id, or an entry of another kind. */
type Cell = number | ShopCategoryItemModel;

/**
 * In the cross-border shop, cell 3 becomes an entry with the icon 'CBEN_1855', the subtitle
 * '（跨境商城）' and the params { productType: 4, id: 3, showWhiteWine: false }.
 */
const shop = (
  productType: number,
  subtitle: string,
  pages: [row1: Cell[], row2: Cell[]][],
  /** Series that look different in this shop. */
  own: Record<number, Series> = {},
): ShopCategoryConfig => {
  const entry = (cell: Cell): ShopCategoryItemModel => {
    // A complete entry, such as a web page, gets neither the shop's subtitle nor its product type.
    if (typeof cell === 'object') return cell;
    // The shop's own look wins: cell 27 has the icon 'CBEN_54' in the member shop and 'Sauter' in
    // the others. An id must be in one of the two lists, since destructuring undefined would throw
    // while the module loads.
    const [iconName, iconBgColor, title] = own[cell] ?? series[cell]!;
    return {
      iconName,
      iconBgColor,
      title,
      subtitle,
      pageName: 'TopicProductList',
      pageParams: { productType, id: cell, showWhiteWine: cell === 0 },
    };
  };
  // Each pair of rows becomes one page. A row may be empty: [[27], []] gives a page with one entry
  // in `row1` and none in `row2`.
  return {
    categorys: pages.map(([row1, row2]) => ({ items: { row1: row1.map(entry), row2: row2.map(entry) } })),
  };
};

/**
 * Keeps the shared icon and colour and replaces the title: renamed(8, '巴罗洛') gives
 * ['CBEN_BaroloDocg', '#6878c6', '巴罗洛'].
 */
const renamed = (id: number, title: string): Series => [series[id]![0], series[id]![1], title];

/**
 * The title is both the entry's label and the title param of the opened page. The path is appended
 * without a separator, so it brings its own leading slash.
 */
const webPage = (
  iconName: string,
  iconBgColor: string,
  title: string,
  path: string,
): ShopCategoryItemModel => ({
  iconName,
  iconBgColor,
  title,
  subtitle: null,
  pageName: 'WebViewPage',
  pageParams: { url: urlsOf('Pro').getAppBaseUrl() + path, title, showNavBar: true },
});

/**
 * The only table that mixes series with complete entries, and the only one with series 0, whose
 * `showWhiteWine` is therefore true.
 */
export const memberShop = shop(
  0,
  '（国内现货）',
  [
    [
      [
        webPage('Plus', '#2c438c', 'Plus专区', '/pluslist'),
        webPage('GroupBuying', '#d21b3b', '周三团购日', '/recommend/25'),
        webPage('MemberSpecial', '#d21b3b', '会员特惠', '/account/groupbuying'),
        webPage('Integral', '#f56d5b', '积分兑换', '/recommend/8'),
      ],
      [
        {
          iconName: 'PeriodWines',
          iconBgColor: '#da7e24',
          title: '波尔多期酒',
          subtitle: null,
          pageName: 'ExpectShopInex',
          pageParams: null,
        },
        3,
        1,
        12,
      ],
    ],
    [
      [2, 14, 4, 5],
      [6, 20, 18, 17],
    ],
    [
      [7, 10, 9, 8],
      [11, 15, 16, 13],
    ],
    [
      [27, 33, 32, 19],
      [0, webPage('Live', '#5792eb', '名庄视频', '/Video')],
    ],
  ],
  { 27: ['CBEN_54', '#c5b904', '苏玳列级庄'] },
);

/**
 * The shorter titles hold for this shop alone; ids and icons stay the shared ones, so cell 10
 * still opens series 10.
 */
export const overseaShop = shop(
  4,
  '（跨境商城）',
  [
    [
      [3, 1, 2, 12],
      [14, 18, 4, 5],
    ],
    [
      [20, 6, 8, 10],
      [11, 17, 16, 19],
    ],
    [[27], []],
  ],
  { 8: renamed(8, '巴罗洛'), 10: renamed(10, '布鲁奈罗'), 11: renamed(11, '经典基安帝') },
);

/**
 * `row1` comes before `row2` in the series menu, which therefore reads 3, 12, 2, 14, 1, 27, 31
 * after its first entry.
 */
export const expectShop = shop(3, '（波尔多期酒）', [
  [
    [3, 12, 2, 14],
    [1, 27, 31],
  ],
]);

/**
 * Only the title of series 18 differs from the shared list; the last page fills `row1` alone.
 */
export const airportShop = shop(
  6,
  '（云港机场店）',
  [
    [
      [3, 1, 12, 2],
      [14, 4, 5, 6],
    ],
    [
      [20, 18, 17, 7],
      [10, 9, 8, 11],
    ],
    [[15, 16, 13, 19], []],
  ],
  { 18: renamed(18, '罗讷河谷') },
);
