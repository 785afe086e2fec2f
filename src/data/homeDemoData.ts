import { UrlUtil } from '@/config/UrlUtil';
import type { ProductItemModel } from '@/store/productList/records';

interface DemoWine {
  Id: number;
  Year: string;
  ChateauName: string;
  english: string;
  appellation: [chinese: string, english: string];
  slug: string;
  Summary: string;
  WineGrapeNames: string;
  RecommendedReason: string | null;
  OverView: string;
  WineId: string;
  EFastGoodsSn: string;
  Price: string;
  OrginPrice: string;
  StockQuantity: number;
  HasGetIntegralTimes: boolean;
}

const separator = '&nbsp;»&nbsp;';

/** A whole record as the shop sends one. */
const demoProduct = ({ english, appellation, slug, ...wine }: DemoWine, index: number) => {
  const Name = `${wine.Year}年${wine.ChateauName}红葡萄酒`;
  const NameEn = `${wine.Year} ${english}, ${appellation[1]}, France`;
  const picture = `${UrlUtil.getImageResourceBaseUrl()}/bottle/${wine.Id}.png?x-oss-process=image/resize,`;
  return {
    ...wine,
    IsDemoLocalData: true,
    Type: '1',
    Name,
    NameEn,
    HightlighterName: Name,
    HightlighterNameEn: NameEn,
    Rank: '1855列级庄 一级庄',
    FullAreaNames: ['法国', '波尔多', '左岸', '梅多克', appellation[0]].join(separator),
    AreaNames: ['法国', appellation[0]].join(separator),
    PictureUrl: '',
    DefaultPictureUrl: '',
    pictureUrls: [
      {
        SmallPic: null,
        BigPic: `${picture}h_450,w_450`,
        GreatPic: `${picture}h_900,w_900`,
        mobileListPic: null,
      },
    ],
    PromotionsIcon: null,
    NamePrefixModel: null,
    IsCombination: false,
    IsWine: true,

    SeName: `xproduct/${slug}`,
    ProductUrl: `/xproduct/${slug}`,
    TopicCategoryShortName: '1855列级庄',
    TopicCategorySeName: '1855-classification',
    Capacity: '750ml',
    PriceTitle: 'Plus会员价',
    PriceTitleModel: { BGColor: '#212c4f', Color: '#ffffff', Content: 'Plus会员价' },
    PNGImagePath: `${wine.WineId}.png`,
    JifenIcon: null,
    CustomProperties: {},

    Sort: index + 1,
    MyGrade: 0,
    ProductType: 0,
    IntegrationValue: 0,
    GetQuanValue: 0,
    GetVipQuanValue: 0,
    LeastBuyQuantity: 1,
    Num: 0,
    DiscountType: 10,
    TradeInProductType: 0,
    FootprintId: 0,

    IsCanSingleSale: true,
    IsPublished: true,
    IsPreSale: false,
    IsWebGroupBuyProduct: false,
    IsBoxProduct: false,
    IsSuitExpect: false,
    IsAdd: false,
    IsVipBuy: false,
    IsShowCDKeyPrice: false,
    IsPlusProduct: false,
    IsNotJoinPlusDiscount: false,
    IsChangeTime: false,

    PromotionPrice: null,
    TimePrice: null,
    DefaultPrice: null,
    ZhuanXiangPrice: null,
    StoreId: null,
    CDKeyPrice: null,
    PlusPrice: null,
    PlusPriceTitle: null,
    SubType: null,
    WeChatPageUrl: null,
    DefPriceTitle: null,
    LastBroweTime: null,
  };
};

const wines: DemoWine[] = [
  {
    Id: 1008,
    Year: '2015',
    ChateauName: '玛歌酒庄',
    english: 'Château Margaux',
    appellation: ['玛歌', 'Margaux'],
    slug: '2015-chateau-margaux',
    Summary: '【VJ 99】【CG 98】【AT 97】【限时满减】',
    WineGrapeNames: '赤霞珠87%、梅洛8%、品丽珠3%、小味儿多2%',
    RecommendedReason: null,
    OverView:
      '深邃的紫红色，紫罗兰、黑醋栗与雪松的香气层层展开。单宁细密如丝，酸度清新，余味悠长。现在醒两小时即可品尝，也经得起二十年以上的等待。',
    WineId: '7e7c03ce-f53b-f3b2-bde8-9aa906ce8940',
    EFastGoodsSn: 'FRBD2015A100815',
    Price: '6480',
    OrginPrice: '7280',
    StockQuantity: 62,
    HasGetIntegralTimes: true,
  },
  {
    Id: 1004,
    Year: '2009',
    ChateauName: '拉图酒庄',
    english: 'Château Latour',
    appellation: ['波雅克', 'Pauillac'],
    slug: '2009-chateau-latour',
    Summary: '【VJ 97】【CG 99】【AT 98】',
    WineGrapeNames: '赤霞珠91.3%、梅洛8.7%',
    RecommendedReason: '炎热年份里的一座高塔：浓郁、雄浑，而步履从容。',
    OverView:
      '近乎墨色的酒体，带着黑莓、石墨与烟草的气息。结构宏大，果味饱满，每一口都有不同的层次。建议提前三小时醒酒，配炭烤牛排或陈年硬质奶酪。',
    WineId: '01b511ca-4ce7-7cdb-da42-37fe013d3c22',
    EFastGoodsSn: 'FRBD2009A100409',
    Price: '8480',
    OrginPrice: '9380',
    StockQuantity: 54,
    HasGetIntegralTimes: false,
  },
  {
    Id: 1003,
    Year: '2018',
    ChateauName: '拉菲古堡',
    english: 'Château Lafite',
    appellation: ['波雅克', 'Pauillac'],
    slug: '2018-chateau-lafite',
    Summary: '【VJ 97】【CG 96】【AT 98】【新年份到店】',
    WineGrapeNames: '赤霞珠91%、梅洛8.5%、小味儿多0.5%',
    RecommendedReason: null,
    OverView:
      '黑醋栗与铅笔芯的经典香气，衬着一缕花香。口感优雅而有力，单宁成熟，矿物感贯穿始终。年轻时已经迷人，收藏十五年后更见风骨。',
    WineId: 'e33ad9be-98d2-f461-3079-705796336451',
    EFastGoodsSn: 'FRBD2018A100318',
    Price: '7180',
    OrginPrice: '7980',
    StockQuantity: 68,
    HasGetIntegralTimes: true,
  },
];

/** Shown on the home page until the user has accepted the privacy terms, since nothing may be loaded before. */
export const homeDemoData: ProductItemModel[] = wines.map(demoProduct);
