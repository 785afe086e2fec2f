import { UrlUtil } from '@/config/UrlUtil';
import type {
  Billboards,
  BillboardWine,
  BillboardWines,
  ChineseWineries,
  ChineseWinery,
  ChineseWinesIndexData,
  ScoredWine,
} from '@/store/chineseWines/records';
import { bannerPicture, viewPicture } from '../../pictures/addresses';
import { refuse, shopApi } from '../../routing';
import type { Shop } from '../../shop';
import { findProducts, listItem, medalOf, pageOf, scoresOf } from '../catalogue';
import { estateNameEn } from '../profiles';
import { named, regions } from '../seed/geography';
import { CHINESE_WINES, houses } from '../seed/houses';
import type { Product } from '../seed/products';
import type { Wine } from '../seed/wines';

const onSale = (shop: Shop) => findProducts(shop.products, { Type: 1, TopicCategoryIds: CHINESE_WINES });
const logoOf = (name: string) => bannerPicture(360, 184, { title: name, theme: 'paper' });
const estateView = ({ nameEn }: Wine) =>
  viewPicture(`${nameEn.split(' ')[0]!.toLowerCase()}-estate`, 1110, 518);
const scoreOf = (product: Product, guide: number) => Number(scoresOf(product)[guide]!.ScoreString);
const byScore = (shop: Shop, guide: number) =>
  onSale(shop).sort((a, b) => scoreOf(b, guide) - scoreOf(a, guide));

const tile = (
  Title: string,
  path: string,
  height: number,
  theme: 'wine' | 'night' | 'vine' | 'gold',
  bottles?: number[],
) => ({
  Name: Title,
  PictureUrl: bannerPicture(540, height, { title: Title, theme, bottles }),
  LinkURL: `${UrlUtil.getMmallBaseUrl()}${path}`,
});

const billboards = [
  { Id: 1, Name: '高分榜', Type: 0 },
  { Id: 2, Name: '金奖榜', Type: 1 },
];

export default [
  shopApi(
    '/product/ChineseWine',
    ({ shop }): ChineseWinesIndexData => ({
      Name: '中国名庄汇',
      Title: '中国名庄',
      MoreUrl: '/product/chineseWineList',
      SharePictureUrl: viewPicture('helan-hill', 500, 400),
      Banners: [
        {
          PictureUrl: bannerPicture(1110, 518, {
            eyebrow: '中国名庄汇',
            title: '贺兰山下，蓬莱海边',
            bottles: onSale(shop)
              .slice(0, 3)
              .map(({ id }) => id),
          }),
          PageName: 'ChineseWineries',
          Title: '中国名庄',
        },
      ],
      BrandItems: houses.map(({ Id, name }) => ({ Id, Logo: logoOf(name) })),
      RegionItems: [...new Set(houses.map(({ wine }) => wine.regionId))].map(id => ({
        // Six characters fit under a logo.
        Name: named(regions, id).Name.replace('宁夏', ''),
        Logo: viewPicture(`region-${id}`, 132, 132),
        PageName: 'Search',
        PageParams: {
          productType: 1,
          contentShowViewType: 'searchResultView',
          newRetrievalInitStateParams: { ProductAreaIds: id },
        },
      })),
      BottomRecommend: {
        LeftRecommends: [
          tile(
            '高分推荐',
            '/product/gaofen',
            756,
            'wine',
            byScore(shop, 0)
              .slice(0, 3)
              .map(({ id }) => id),
          ),
        ],
        RightItem1: tile('酒款榜单', '/product/bangdan', 270, 'night', [1091]),
        RightItem2: {
          ...tile('走进酒庄', '/product/chineseWineList', 270, 'vine', [1090]),
          PageName: 'ChineseWineries',
        },
        RightItem3: {
          ...tile('会员礼遇', '', 167, 'gold'),
          LinkURL: `${UrlUtil.getAppBaseUrl()}/account/mygrade`,
        },
      },
      RecommendData: [
        {
          Title: '品酒师之选',
          ProductCount: 3,
          PageName: 'ChineseWineHighScore',
          ShopIndexLayOut: 3,
          Products: byScore(shop, 0)
            .slice(0, 3)
            .map(product => listItem(product)),
        },
      ],
    }),
  ),

  shopApi(
    '/product/GetChineseWineList',
    ({ shop }): ChineseWineries => ({
      BrandCategoryPic: bannerPicture(1170, 213, { title: '中国名庄', theme: 'paper' }),
      SharePictureUrl: viewPicture('helan-hill', 500, 400),
      BrandCategoryList: houses.map(({ Id, name, wine }) => ({
        Id,
        Name: name,
        NameEn: estateNameEn(wine),
        Pic: estateView(wine),
        Products: findProducts(shop.products, { Type: 1, BrandId: Id }).map(product => listItem(product)),
      })),
    }),
  ),

  shopApi('/product/GetBrandInfo', ({ query }): ChineseWinery => {
    const { Id, name, wine } = houses.find(({ Id }) => Id === Number(query['id'])) ?? refuse('酒庄不存在');
    const { Name, about } = named(regions, wine.regionId);
    return {
      Id,
      Name: name,
      NameEn: estateNameEn(wine),
      Logo: logoOf(name),
      Pic: estateView(wine),
      Introduction: `${name}位于${Name}。${about}`,
    };
  }),

  /** Type 1 and 2 are two guides. */
  shopApi('/product/GetHighScoreChineseWines', ({ query, shop }): ScoredWine[] => {
    const guide = Number(query['type']) - 1;
    return pageOf(byScore(shop, guide), query['pageIndex'], query['pageSize']).map(product => ({
      ...listItem(product),
      Score: scoreOf(product, guide),
    }));
  }),

  shopApi(
    '/product/GetBillBoardList',
    (): Billboards => ({
      SharePictureUrl: viewPicture('helan-hill', 500, 400),
      BannerPic: bannerPicture(1170, 729, {
        eyebrow: '中国名庄汇',
        title: '年度酒款榜单',
        text: '酒评家与大赛评委的共同选择',
        bottles: [1091],
        theme: 'night',
      }),
      BillBoardList: billboards,
    }),
  ),
  shopApi('/product/GetBillBoardWines', ({ query, shop }): BillboardWines => {
    const { Type } = billboards.find(({ Id }) => Id === Number(query['billboardId'])) ?? refuse('榜单不存在');
    const ranked = byScore(shop, 0).map((product, index): BillboardWine => {
      const { Id: ProductId, ...item } = listItem(product);
      const rank = Type === 0 ? { Score: scoreOf(product, 0) } : { Award: medalOf(product) };
      return {
        ...item,
        ...rank,
        ProductId,
        PictureUrl: item.DefaultPictureUrl,
        Position: index + 1,
        IsMarvessanWine: false,
      };
    });
    // The last places go to wines that the shop doesn't list; they open in the wine database.
    const others = ranked.slice(-2).map(
      ({ ProductId, ...wine }): BillboardWine => ({
        ...wine,
        Price: 0,
        IsMarvessanWine: true,
        PageName: 'WineRecognitionResultIndex',
        PageParams: { resId: shop.product(ProductId!)?.wine?.guid },
      }),
    );
    return { ShopWines: ranked.slice(0, -2), MarvessanWines: others };
  }),
  shopApi('/product/GetRecommendFlagStores', (): { Id: number; Name: string }[] =>
    houses.map(({ Id, name }) => ({ Id, Name: name })),
  ),
];
