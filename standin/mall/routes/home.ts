import { createHash } from 'node:crypto';
import { pointsMall } from '@/config/settings';
import type { MainlandShopResult } from '@/store/api/records';
import type {
  MrjdArticle,
  PointsMallAdverts,
  RecommendBlockModel,
  StationMessage,
} from '@/store/mainPage/records';
import type { RecommendColumnRecord, ShopFirstScreenData } from '@/store/memberShopIndexPage/records';
import type {
  IndexTopicCategoryModel,
  ProductItemModel,
  RecommendedProducts,
  TopicPage,
} from '@/store/productList/records';
import { hkApi } from '../../hk/routing';
import { viewPicture } from '../../pictures/addresses';
import { refuse, service, shopApi } from '../../routing';
import type { Shop } from '../../shop';
import { findProducts, listItem, pageOf } from '../catalogue';
import { named, series } from '../seed/geography';
import { seriesUrl } from '../seed/links';

const ARTICLES_PER_PAGE = 4;
const PRODUCTS_PER_TOPIC = 8;

const itemsOf = (shop: Shop, ids: number[]): ProductItemModel[] =>
  ids.flatMap(id => {
    const product = shop.product(id);
    return product?.published ? listItem(product) : [];
  });

const recommendBlock = (shop: Shop, code: string, pageSize: number): RecommendBlockModel => {
  const block = shop.content.recommendations[code] ?? refuse('暂无推荐');
  return {
    Title: block.title,
    ShowMore: true,
    MoreUrl: block.moreUrl,
    TrackValue: `tuijian_${code}`,
    Products: itemsOf(shop, block.productIds).slice(0, pageSize),
  };
};

/** Products in a fixed shuffled order. */
const recommended = (title: string, types: number[]) =>
  function answer({ body, shop }: { body: { PageIndex: number | string }; shop: Shop }): RecommendedProducts {
    const found = types.flatMap(Type => findProducts(shop.products, { Type }));
    const mixed = found.sort((a, b) => ((a.id * 7919) % 101) - ((b.id * 7919) % 101));
    return {
      productListTitle: title,
      ProductList: pageOf(mixed, body.PageIndex).map(item => listItem(item)),
    };
  };

const shopBanners: Record<number, string> = { 1: 'MEMBER_SHOP', 3: 'MQJBANNER', 4: 'OVERSEA_SHOP' };

const STRIP = 4;

/** The columns of each shop's first screen. The futures shop has few, so that its own list stays in reach. */
const shopColumns: Record<number, [seriesId: number, layout: number][] | undefined> = {
  1: [
    [3, STRIP],
    [4, 3],
    [2, 2],
    [16, 1],
  ],
  3: [[3, STRIP]],
  4: [[3, 3]],
};

const column = (shop: Shop, type: number, seriesId: number, layout: number): RecommendColumnRecord => {
  const found = findProducts(shop.products, { Type: type, TopicCategoryIds: seriesId });
  return {
    Title: named(series, seriesId).Name,
    ProductCount: found.length,
    ShowNewIcon: layout === STRIP,
    MoreUrl: seriesUrl(seriesId, type),
    PageName: 'TopicProductList',
    PageParams: { productType: type, id: seriesId },
    TrackValue: `column_${type}_${seriesId}`,
    ShopIndexLayOut: layout,
    Products: found.slice(0, layout === STRIP ? 6 : layout === 3 ? 3 : 2).map(item => listItem(item)),
  };
};

/** One tab for each value that the wines have. */
const tabsOf = (values: (string | number)[]) =>
  [...new Set(values)].map(value => ({ name: String(value), value }));

/** Futures are listed by vintage and by the size of their bottles. */
const futuresTabs = (shop: Shop) => {
  const futures = findProducts(shop.products, { Type: 3, Sort: 'year', Direction: 'desc' });
  return {
    ExpectYearList: tabsOf(futures.map(({ year }) => year)),
    ExpectTabList: tabsOf(futures.map(({ capacity }) => capacity)),
    SelectExpectTabIndex: 0,
  };
};

export default [
  // The first two are for older apps.
  ...['GetAPPHomeConfig', 'GetAppHomeBaseDataV2', 'GetAPPHomeConfigV3'].map(name =>
    shopApi(`/common/${name}`, ({ shop }) => shop.content.homeConfiguration),
  ),
  shopApi('/common/GetAPPHomeDesign', ({ shop }) => shop.content.homeDesign, { bare: true }),

  shopApi<{ pageIndex: number; pageSize: number }>(
    '/Common/GetStationSystemMessage',
    ({ body, shop: { content } }): { Data: StationMessage[]; Count: number } => ({
      Data: pageOf(content.stationMessages, body.pageIndex, body.pageSize),
      Count: content.stationMessages.length,
    }),
  ),

  shopApi<{ code: string; pageSize: number }>('/Product/GetRecommend', ({ body, shop }) =>
    recommendBlock(shop, body.code, body.pageSize),
  ),
  shopApi('/Product/GetAPPHomeRecommend', ({ shop }) => [recommendBlock(shop, 'BZTJ', 4)]),

  /** One series per page, skipping those without wines. */
  shopApi<{ type: number | string; pageIndex: number }>(
    '/Product/GetIndexTopicCategory',
    ({ body, shop }): TopicPage => {
      const type = Number(body.type);
      const topics = shop.content.topics
        .map(topic => ({
          ...topic,
          found: findProducts(shop.products, { Type: type, TopicCategoryIds: topic.seriesId }),
        }))
        .filter(({ found }) => found.length > 0);
      const { seriesId, picture, found } = topics[body.pageIndex - 1] ?? refuse('没有更多了');
      return {
        PageCount: topics.length,
        IndexTopicCategoryModel: {
          id: seriesId,
          productType: type,
          showWhiteWine: false,
          Title: named(series, seriesId).Name,
          ProductCount: found.length,
          AdPictureUrl: picture,
          Products: found.slice(0, PRODUCTS_PER_TOPIC).map(product => listItem(product)),
        } satisfies IndexTopicCategoryModel,
      };
    },
  ),

  shopApi<{ type: number | string }>('/product/index', ({ body, shop }): ShopFirstScreenData => {
    const type = Number(body.type);
    return {
      Adverts: shop.content.banners[shopBanners[type] ?? ''] ?? [],
      PlusAdverts: (type === 1 && shop.content.banners['MEMBER_SHOP_PLUS']) || null,
      RecommendColumn: (shopColumns[type] ?? [])
        .map(([seriesId, layout]) => column(shop, type, seriesId, layout))
        .filter(({ ProductCount }) => ProductCount > 0),
      ...(type === 3 && futuresTabs(shop)),
    };
  }),

  shopApi('/Product/GetAIRecommendProductBySkip', recommended('为您推荐', [1, 4])),
  shopApi('/Product/GetXHAIRecommendProductBySkip', recommended('猜您喜欢', [1])),
  shopApi('/Product/GetKJAIRecommendProductBySkip', recommended('猜您喜欢', [4])),

  shopApi('/Product/ActivityZone', ({ shop }) => shop.content.banners['MEMBER_SHOP']),
  shopApi('/Common/StatisticsClickModuleInfo', () => true),

  hkApi('POST', '/PushProduct/getIndexProducts', ({ shop }): { products: ProductItemModel[] } => ({
    products: findProducts(shop.products, { Type: 4 })
      .slice(0, 6)
      .map(product => listItem(product)),
  })),

  service(
    'api2',
    'POST',
    '/marvessanOpenWebService.asmx/GetTopDayDayVideo',
    ({ shop }) => shop.content.tiles,
  ),

  service<{ page: number }>(
    'knowledge',
    'POST',
    '/mrjd/getmrjdjson',
    ({ body, shop: { content } }): Partial<MainlandShopResult<MrjdArticle[]>> & { Count: number } => ({
      ResultState: true,
      Count: Math.ceil(content.articles.length / ARTICLES_PER_PAGE),
      ResultData: pageOf(content.articles, body.page, ARTICLES_PER_PAGE).map(
        ({ paragraphs: _, id: __, ...article }) => article,
      ),
    }),
  ),
  service(
    'knowledge',
    'POST',
    '/home/GetHomePageJsonAllCount',
    ({ shop }): Partial<MainlandShopResult> => ({
      ResultState: true,
      ResultData: {
        wineCount: shop.products.filter(({ wine }) => wine).length,
        articleCount: shop.content.articles.length,
      },
    }),
  ),

  /** The points mall authenticates requests by their signature. */
  service('pointsApi', 'POST', '/openapi/show', ({ query }): PointsMallAdverts[] => {
    const { appKey = '', nonce = '', shopCode = '', timestamp = '', sign } = query;
    const signed = appKey + nonce + shopCode + timestamp + pointsMall.appSecret;
    if (appKey !== pointsMall.appKey || createHash('sha256').update(signed).digest('hex') !== sign)
      refuse('签名错误');
    return [
      {
        positionTitle: '积分好礼',
        advertiseList: [{ imageUrl: viewPicture('glass-table', 390, 210), link: '/recommend/8' }],
      },
    ];
  }),
];
