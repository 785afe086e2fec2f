import type { HKHomeAdvert, HKPushBlock, HKTopicCategory } from '@/appModules/hkShop/store/home/types';
import { type Banner, bannerPicture } from '../../pictures/addresses';
import { refuse } from '../../routing';
import { onShelf, scoreOf, search, seriesIn } from '../catalogue';
import type { HkShop } from '../HkShop';
import { listRecordOf } from '../productRecord';
import { bare, type HkRequest, hkApi } from '../routing';
import type { HkProduct } from '../types';
import { pageOf } from '../units';

const advert = (appRnUrl: string, banner: Banner): HKHomeAdvert => ({
  appRnUrl,
  appPicUrl: bannerPicture(920, 400, banner),
});

const adverts = [
  advert('topic|3', {
    eyebrow: '香港现货',
    title: '左岸列级名庄',
    text: '香港仓直发，三日可提',
    theme: 'wine',
    bottles: [1001, 1010],
  }),
  advert('oversea', {
    eyebrow: '波尔多直购',
    title: '酒庄到香港',
    text: '原箱原瓶，整箱更优',
    theme: 'sea',
    bottles: [4002, 4003],
  }),
  advert('activite|bordeaux', {
    eyebrow: '主题活动',
    title: '波尔多名庄节',
    text: '两岸佳酿，一次备齐',
    theme: 'gold',
    bottles: [2002, 2011],
  }),
  advert('saleProduct|右岸三庄品鉴套装|8010', {
    eyebrow: '优惠套装',
    title: '右岸三庄品鉴',
    text: '四瓶礼盒装',
    theme: 'night',
    bottles: [2003, 2007],
  }),
];

/** The app's icon for each series that has one. */
const icons: Record<number, string> = {
  3: 'cbico3',
  1: 'cru_bourgeols',
  12: 'cbico1',
  2: 'cbico2',
  14: 'cbico4',
  4: 'cbico16',
  5: 'cbico17',
  6: 'cbico18',
  20: 'cbico19',
  18: 'rhonevalley',
  17: 'cbico5',
  7: 'cbico6',
  10: 'cbico11',
  9: 'cbico20',
  8: 'cbico35',
  11: 'cbico34',
  15: 'cbico41',
  27: 'sauternes',
  32: 'cbico51',
  42: 'cru_agenting',
};

const topicsOf = (hk: HkShop, channel?: string): HKTopicCategory[] =>
  seriesIn(onShelf(hk, channel)).map(({ Id, Name }) => ({
    id: Id,
    topicCategoryName: Name,
    mobileIco: icons[Id] ?? 'cbico34',
    hideInPanel: !icons[Id],
  }));

const entrances: HKTopicCategory[] = [
  { topicCategoryName: '全部现货', mobileIco: 'all' },
  { topicCategoryName: '波尔多期酒', mobileIco: 'cbico_qj' },
  { topicCategoryName: '波尔多直购', mobileIco: 'box' },
  { topicCategoryName: '整箱拼购', mobileIco: 'mico_pin' },
];

const pushLists: Record<string, (product: HkProduct) => unknown> = {
  recmmand: product => product.saleProductType === 'SPOT' && product.stock && scoreOf(product) >= 95,
  limitTime: product => product.productType === 'SUIT_WINE',
  newPro: ({ id, saleProductType }) => id > 8000 && saleProductType === 'SPOT',
  FUTURE: product => product.saleProductType === 'FUTURE',
  OVERSEA: product => product.saleProductType === 'OVERSEA',
  spell: product => product.spellSale,
};

const pushed = (hk: HkShop, pushType = '') => onShelf(hk).filter(pushLists[pushType] ?? (() => false));

const blocks: (HKPushBlock & { pushType: string })[] = [
  { name: '新品上线', pushType: 'newPro', horizontal: true, showNewIcon: true },
  { name: '整箱拼购', pushType: 'spell', horizontal: true },
  { name: '优惠套装', pushType: 'limitTime' },
  { name: '推荐品鉴', pushType: 'recmmand' },
];

/** One series for each page. */
const topicBlock = ({ hk, query }: HkRequest): HKPushBlock => {
  const spot = onShelf(hk, 'SPOT');
  const { Id, Name } = seriesIn(spot).slice(0, 8)[Number(query.page) - 1] ?? refuse('没有更多数据');
  const products = search(spot, { topicCategory: [Id] });
  return {
    id: Id,
    name: Name,
    count: products.length,
    urlParam: `?topicCategoryId=${Id}`,
    appPicUrl: bannerPicture(750, 250, {
      title: Name,
      text: '香港现货',
      theme: Id % 2 ? 'wine' : 'paper',
      bottles: products.slice(0, 2).map(({ source }) => source.id),
    }),
    saleProductMobileList: products.slice(0, 4).map(listRecordOf),
  };
};

export default [
  hkApi('GET', '/IndexPage/getAllIndexPage', () => adverts, bare),
  hkApi('GET', '/SaleProductMoblie/getIndexTopicByType', ({ hk, query }) => [
    ...entrances,
    ...topicsOf(hk, query.saleProductType),
  ]),
  hkApi('GET', '/SaleProductMoblie/getTopicListBySaleProductType', ({ hk, query }) =>
    topicsOf(hk, query.saleProductType),
  ),
  hkApi('GET', '/SaleProductMoblie/SaleProductListByTopic', topicBlock),
  hkApi('GET', '/SaleProductMoblie/getIndexSaleProductList', ({ hk }): { resultdata: HKPushBlock[] } => ({
    resultdata: blocks.map(block => ({
      ...block,
      saleProductMobileList: pushed(hk, block.pushType)
        .slice(0, block.horizontal ? 8 : 4)
        .map(listRecordOf),
    })),
  })),
  hkApi('GET', '/PushProduct/getSaleProductsByPushType', ({ hk, query }) =>
    pageOf(pushed(hk, query.pushType), Number(query.page) - 1, query.size).map(listRecordOf),
  ),
];
