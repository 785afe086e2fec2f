import { UrlUtil } from '@/config/UrlUtil';
import type { AdvertItem, ScreenAdvertModel } from '@/store/appScreenAdvert/records';
import type {
  HomeConfiguration,
  HomeDesign,
  HomeDesignProduct,
  HomeTileAdvertModel,
  LiveAdvertModel,
  StationMessage,
} from '@/store/mainPage/records';
import type { CouponGuideModal, PopupAdModel } from '@/store/popup/records';
import type { SearchPopEntry } from '@/store/search/records';
import type { ShortVideoRecord } from '@/store/shortVideo/records';
import {
  bannerPicture,
  bottlePicture,
  giftPicture,
  iconPicture,
  viewPicture,
} from '../../pictures/addresses';
import { listItem } from '../catalogue';
import { articles } from './articles';
import { daysAgo } from './dates';
import { named, series } from './geography';
import type { Product } from './products';

const shop = UrlUtil.getAppBaseUrl();
const knowledge = UrlUtil.getWineKnowledgeBaseUrl();
const points = UrlUtil.getJFShopAppBaseUrl();

/** The address of a list of one series, which the app opens as a page of its own. */
export const seriesUrl = (seriesId: number, productType = 1) =>
  `${shop}/topic?topicId=${seriesId}&productType=${productType}`;

export const productPath = ({ id, type }: Pick<Product, 'id' | 'type'>) =>
  `/${{ 1: 'x', 3: 'e', 4: 'c', 6: 'x' }[type]}product/${id}`;
export const productUrl = (product: Pick<Product, 'id' | 'type'>) => shop + productPath(product);

/** What the shop's editors publish. Products are referenced by id and are looked up when they are shown. */
export const seedContent = (products: Product[]) => {
  const designed = (ids: number[]): HomeDesignProduct[] =>
    products
      .filter(({ id }) => ids.includes(id))
      .map(product => ({
        ...listItem(product),
        ProductUrl: productUrl(product),
        DefaultPictureUrl: bottlePicture(product.id),
      }));

  return {
    homeConfiguration: homeConfiguration(),
    homeDesign: homeDesign(designed),
    stationMessages,
    tiles,
    articles,
    videos,
    /** The home feed's blocks: one series each. */
    topics: [3, 12, 42, 1].map(seriesId => ({
      seriesId,
      picture: bannerPicture(750, 237, {
        eyebrow: '主题系列',
        title: named(series, seriesId).Name,
        text: topicWords[seriesId],
        bottles: bottlesOf(products, seriesId),
        theme: seriesId === 42 ? 'paper' : 'wine',
      }),
    })),
    /** Blocks of recommended products, by their code. */
    recommendations: {
      BZTH_D: {
        title: '本周特惠',
        productIds: [2003, 1080, 1072, 1048, 1083, 1068],
        moreUrl: `${shop}/recommend/25`,
      },
      BZTJ: { title: '猜您喜欢', productIds: [1066, 1071, 1089, 1063], moreUrl: `${shop}/recommend/12` },
      KJDSYHTZ: {
        title: '跨境超值套装',
        productIds: [4006, 4009, 4012, 4014],
        moreUrl: `${shop}/recommend/14`,
      },
    } as Record<string, { title: string; productIds: number[]; moreUrl: string } | undefined>,
    /** Carousels and banners, by the code of their place. */
    banners: banners(products),
    launchAdvert,
    popups,
    liveAdvert: null as LiveAdvertModel | null,
    searchPopups,
  };
};

const topicWords: Record<number, string> = {
  3: '一百七十年的名庄座次',
  14: '梅洛在蓝黏土上的杰作',
  5: '一步一风土',
  17: '海岸边的反叛者',
  12: '砾石之上，红白皆名',
  42: '从安第斯山到海角，阳光正好',
  1: '懂行的人，从这里喝起',
};

const bottlesOf = (products: Product[], seriesId: number, productType = 1) =>
  products
    .filter(({ wine, type }) => wine?.seriesId === seriesId && type === productType)
    .filter((_, index) => index % 3 === 0)
    .slice(0, 3)
    .map(({ id }) => id);

/** As the menu pictures that the app carries itself. */
const menuRed = '#b12b44';

const homeConfiguration = (): HomeConfiguration => ({
  shareTitle: '澄醴阁APP',
  shareDesc: '会员商城，精选全球名庄葡萄酒',
  appHomeTopSwiperIntervalTime: 6000,
  MenuConfig: [
    {
      Text: '会员商城',
      IconType: 'cartfull',
      IconW: 34,
      IconH: 27,
      PageName: 'MemberShopTabContainer',
      PageParams: { initialRouteName: 'MemberShopIndex' },
    },
    {
      Text: '跨境商城',
      IconType: 'ah-kj',
      IconW: 27,
      IconH: 27,
      PageName: 'MemberShopTabContainer',
      PageParams: { initialRouteName: 'OverseaShopInex' },
    },
    {
      Text: '香港商城',
      IconType: 'ah-hkmall',
      IconW: 27,
      IconH: 27,
      PageName: 'HKContain',
      PageParams: null,
    },
    webMenu('官方旗舰店', 'ah-pinpai', `${shop}/product/FlagStore`, { IconW: 42, IconH: 27 }),
    {
      Text: '波尔多期酒',
      IconUrl: iconPicture('barrel', menuRed),
      IconW: 27,
      IconH: 27,
      PageName: 'ExpectShopInex',
      PageParams: {},
    },
    {
      Text: '中国名庄',
      IconUrl: iconPicture('fruit-grapes', menuRed),
      IconW: 27,
      IconH: 27,
      PageName: 'ChineseWinesIndex',
      PageParams: {},
    },
    webMenu('企业专享', 'ah-qiyee', `${UrlUtil.getMmallBaseUrl()}/product/b2bproductlist?openBrowser=true`),
    webMenu('会员福利', 'ah-fuli', points),
    {
      Key: 'WineCabinetContain',
      Text: '智能酒柜',
      IconUrl: iconPicture('fridge-outline', menuRed),
      WC_IconUrl: iconPicture('fridge-outline', '#d33e4c'),
      IconW: 27,
      IconH: 27,
      PageName: 'VirWineCabinetContain',
      PageParams: { initialRouteName: 'GeneralBindCabinet', initialRouteParams: {}, needLogin: true },
    },
  ],
  menuConfigUnifiedStyle: null,
  UnPlusFeeGuide: plusGuide,
  showHKShopQiJiuTab: true,
});

const webMenu = (Text: string, IconType: string, url: string, size = { IconW: 27, IconH: 27 }) => ({
  Text,
  IconType,
  ...size,
  PageName: 'WebViewPage',
  PageParams: { url, title: Text === '官方旗舰店' ? '' : Text, showNavBar: true, navBarAbsolute: false },
});

const plusGuide: CouponGuideModal = {
  modalType: 'UnPlusFeeGuide',
  modalUrl: `${shop}/order/PlusCashier?formShowPage=true`,
  CouponList: [
    { CouponCategoryName: '此单每瓶可省', ReducePrice: '100' },
    { TypeStr: 'plus', CouponCategoryName: 'Plus今日特价' },
    { TypeStr: 'ruchangquan', CouponCategoryName: '名庄品鉴会入场券', Description: '每季一张' },
    { TypeStr: 'storefree', CouponCategoryName: '免费存放12个月', Description: '香港商城购酒' },
  ],
};

const bar = (Name: string, seriesId: number, Sort: number) => ({
  Name,
  Ico: null,
  PageTitle: Name,
  LinkUrl: seriesUrl(seriesId),
  ShowNavBar: true,
  Sort,
});

const homeDesign = (designed: (ids: number[]) => HomeDesignProduct[]): HomeDesign => ({
  homeBars: [
    bar('波尔多', 3, 1),
    bar('勃艮第', 5, 2),
    bar('美国加州', 16, 3),
    bar('意大利', 8, 4),
    bar('罗纳河谷', 18, 5),
    bar('新西兰', 13, 6),
    bar('年份香槟', 40, 7),
    bar('中国名庄', 51, 8),
  ],
  designs: [
    {
      Id: 1,
      CssType: 3,
      Modals: [
        {
          Title: '本季精选',
          AspectRatio: 2.3,
          Ads: [
            {
              PictureUrl: bannerPicture(1080, 470, {
                eyebrow: '冬季酒窖开放',
                title: '左岸五大村庄',
                text: '四十五款列级名庄，恒温直送',
                button: '进入酒窖',
                bottles: [1011, 1002, 1008],
                theme: 'wine',
              }),
              LinkUrl: seriesUrl(3),
            },
            {
              PictureUrl: bannerPicture(1080, 470, {
                eyebrow: '周三团购日',
                title: '勃艮第的一面坡',
                text: '村级、一级园与特级园，一次喝明白',
                button: '去看看',
                bottles: [1062, 1061, 1060],
                theme: 'paper',
              }),
              LinkUrl: seriesUrl(5),
            },
            {
              PictureUrl: bannerPicture(1080, 470, {
                eyebrow: '2024 年份期酒',
                title: '先订，后成名',
                text: '桶中品鉴，酒庄直发',
                button: '预订期酒',
                bottles: [3006, 3001, 3004],
                theme: 'night',
              }),
              LinkUrl: `${shop}/expectlist`,
            },
          ],
        },
      ],
    },
    {
      Id: 2,
      CssType: 1,
      Modals: [
        {
          Title: '新年份到店',
          SubTitle: '全部新品',
          LinkUrl: seriesUrl(3),
          Products: designed([1012, 1021, 1039]),
        },
      ],
    },
    {
      Id: 3,
      CssType: 4,
      Modals: [
        {
          Title: '名庄荟萃',
          SubTitle: '一级庄',
          CssType: 4,
          LinkUrl: seriesUrl(3),
          Products: designed([1003, 1008, 1006]),
        },
        {
          Title: '天天好价',
          SubTitle: '200元内',
          CssType: 4,
          LinkUrl: `${shop}/recommend/25`,
          Products: designed([1080, 1072, 1083]),
        },
        {
          Title: '佐餐白葡萄酒',
          SubTitle: '清爽',
          CssType: 4,
          LinkUrl: seriesUrl(33),
          Products: designed([1068, 1082, 1090]),
        },
        {
          Title: '节庆起泡',
          SubTitle: '年份香槟',
          CssType: 4,
          LinkUrl: seriesUrl(40),
          Products: designed([1065, 1069]),
        },
      ],
    },
    {
      Id: 4,
      CssType: 2,
      Modals: [
        {
          Title: '中国名庄',
          SubTitle: '贺兰山东麓与蓬莱海岸',
          BgColor: '#5d2311',
          LinkUrl: `${shop}/product/chinesewine`,
          Products: designed([1088, 1089, 1090]),
        },
      ],
    },
  ],
});

const stationMessages: StationMessage[] = [
  { summary: '冬季恒温配送已开启，江浙沪次日达', linkurl: `${shop}/notice/1` },
  { summary: '2024 年份波尔多期酒开放预订', linkurl: `${shop}/expectlist` },
  { summary: '本周三团购日：罗纳河谷专场', linkurl: `${shop}/recommend/25` },
];

/** The pictures that change in the tile under the home page's header. */
const tiles: HomeTileAdvertModel[] = [
  {
    imgUrl: viewPicture('gironde-estate', 390, 210),
    linkUrl: `${knowledge}/culture/1`,
    mainTitle: '左岸与右岸',
    title: '左岸与右岸',
    text: '',
  },
  {
    imgUrl: viewPicture('decanting-table', 390, 210),
    linkUrl: `${knowledge}/culture/2`,
    mainTitle: '醒酒的学问',
    title: '醒酒的学问',
    text: '',
  },
  {
    imgUrl: viewPicture('burgundy-cellar', 390, 210),
    linkUrl: `${knowledge}/culture/3`,
    mainTitle: '走进酒窖',
    title: '走进酒窖',
    text: '',
  },
];

const banners = (products: Product[]): Record<string, AdvertItem[] | undefined> => ({
  /** The futures shop's carousel. */
  MQJBANNER: [
    carousel('2024 年份期酒', '桶中品鉴，两年后启程', [3006, 3001, 3004], 'night', seriesUrl(3, 3)),
    carousel('苏玳贵腐', '晨雾与暖阳之间的甜美', [3012], 'gold', seriesUrl(27, 3)),
  ],
  /** The stock shop's. */
  MEMBER_SHOP: [
    carousel('左岸五大村庄', '四十五款列级名庄', [1011, 1002, 1008], 'wine', seriesUrl(3)),
    carousel('勃艮第的一面坡', '从村级到特级园', [1062, 1061, 1060], 'paper', seriesUrl(5)),
    carousel('意大利十二月', '巴罗洛、布鲁奈罗与阿玛罗尼', [1073, 1071, 1075], 'vine', seriesUrl(8)),
  ],
  /** The cross-border shop's. */
  OVERSEA_SHOP: [
    carousel('保税仓直发', '跨境商城，含税到家', [4003, 4001, 4010], 'sea', seriesUrl(3, 4)),
    carousel('纳帕谷晨雾', '加州赤霞珠专场', [4013], 'night', seriesUrl(16, 4)),
  ],
  AIRPORT_SHOP: [carousel('云港机场店', '登机前的最后一瓶', [6003, 6001, 6007], 'sea', seriesUrl(3, 6))],
  MEMBER_SHOP_PLUS: [
    pageAdvert('AirportIndex', {
      title: '云港机场店',
      text: '登机前的最后一瓶',
      bottles: [6003, 6001],
      theme: 'sea',
    }),
    pageAdvert('FastDeliveryIndex', {
      title: '疾风配',
      text: '附近门店，即刻送达',
      bottles: [1020, 1021],
      theme: 'paper',
    }),
  ],
  ...seriesBanners(products, 1, 1),
  ...seriesBanners(products, 3, 2),
  ...seriesBanners(products, 4, 3),
  ...seriesBanners(products, 6, 6),
});

const pageAdvert = (PageName: string, banner: Parameters<typeof bannerPicture>[2]) => ({
  PictureUrl: bannerPicture(1080, 360, banner),
  PictureWidth: 1080,
  PictureHeight: 360,
  Title: banner.title,
  PageName,
  PageParams: {},
});

/** Banner codes number the shops in their own way. */
const seriesBanners = (products: Product[], productType: number, shopNumber: number) =>
  Object.fromEntries(
    series.map(({ Id, Name }) => [
      `XLPATHPIC_${Id}_${shopNumber}`,
      [
        carousel(
          Name,
          topicWords[Id] ?? '精选酒款，恒温直送',
          bottlesOf(products, Id, productType),
          Id % 2 ? 'wine' : 'vine',
          '',
        ),
      ],
    ]),
  );

const carousel = (
  title: string,
  text: string,
  bottles: number[],
  theme: NonNullable<Parameters<typeof bannerPicture>[2]['theme']>,
  LinkURL: string,
): AdvertItem => ({
  PictureUrl: bannerPicture(1080, 504, { title, text, bottles, theme }),
  Title: title,
  LinkURL,
  showNavBar: true,
});

const launchAdvert: ScreenAdvertModel = {
  AppFullPictureUrl: bannerPicture(1080, 2340, {
    eyebrow: '澄醴阁 · 冬季酒窖',
    title: '为长夜开一瓶',
    text: '列级名庄会员专享，恒温直送到家',
    bottles: [1011, 1003, 1008],
    theme: 'wine',
  }),
  JumpBtnText: '进入冬季酒窖',
  JumpBtnTextColor: '#3d0b15',
  JumpBtnBackgroundColor: '#e3b873',
  LinkURL: seriesUrl(3),
};

/** What pops up or floats on a page, by the page's code. */
const popups: Record<string, PopupAdModel | CouponGuideModal | undefined> = {
  AppHome: {
    AdType: 2,
    Data: [
      {
        ImageUrl: bannerPicture(660, 970, {
          eyebrow: '会员礼遇',
          title: '冬日品鉴礼',
          text: '满 800 元赠水晶杯一对',
          button: '立即前往',
          bottles: [1020],
          theme: 'wine',
        }),
        Url: seriesUrl(3),
        ShowTimeInterval: 1440,
      },
      {
        ImageUrl: bannerPicture(660, 970, {
          eyebrow: '期酒预订',
          title: '2024 年份',
          text: '桶中品鉴分数已公布',
          button: '查看期酒',
          bottles: [3006],
          theme: 'night',
        }),
        Url: `${shop}/expectlist`,
        ShowTimeInterval: 2880,
      },
    ],
  },
  AppHome_AdFloat: {
    AdType: 2,
    Data: [{ ImageUrl: giftPicture, Url: `${shop}/recommend/8`, width: 56, height: 56, right: 4 }],
  },
  App_MemberShop_Home: {
    AdType: 1,
    Data: {
      Id: 2003,
      ProductType: 1,
      Name: '2018年拉布西埃酒庄红葡萄酒',
      PicUrl: bottlePicture(2003),
      Price: '388.00',
      PriceTitle: '今日到手价',
      OrgPrice: '478.00',
      DiscountPrice: '90.00',
      EndTime: daysAgo(-2).slice(0, 16),
      Score: [
        { NameShort: 'VJ', ScoreString: '91' },
        { NameShort: 'CG', ScoreString: '92' },
      ],
    },
  },
  App_FutureShop_Home: {
    AdType: 2,
    Data: {
      ImageUrl: bannerPicture(660, 970, {
        eyebrow: '期酒早鸟',
        title: '先订，后成名',
        text: '早鸟价即将结束',
        button: '查看期酒',
        bottles: [3004],
        theme: 'paper',
      }),
      Url: seriesUrl(3, 3),
      RemainingTime: 11 * 3_600_000,
      textColor: '#9a6c55',
    },
  },
  App_OverseaShop_Home: {
    CouponList: [
      {
        Id: 801,
        Category: 3,
        CouponCategoryName: '跨境商城满减券',
        Description: '满800元减60元',
        ReduceMoney: 60,
        StartTime: daysAgo(1).slice(0, 10),
        ExpireTime: daysAgo(-29).slice(0, 10),
        JumpUrl: `${shop}/cbplist`,
      },
    ],
  },
};

const searchPopups: SearchPopEntry[] = [
  {
    words: '期酒|2024|en primeur',
    wineids: '',
    begin: daysAgo(30),
    end: daysAgo(-60),
    image: bannerPicture(660, 970, {
      eyebrow: '您正在找的',
      title: '2024 年份期酒',
      text: '桶中品鉴，酒庄直发',
      button: '查看期酒',
      bottles: [3001],
      theme: 'night',
    }),
    appurl: `${shop}/expectlist`,
  },
];

const video = (
  Id: string,
  file: 'vineyard' | 'pour',
  Title: string,
  text: string,
  productId: number,
  view: string,
): ShortVideoRecord => ({
  Id,
  Title,
  Des: `<p>${text}</p>`,
  ListPic: viewPicture(view, 480, 270),
  SourceVideoUrl: `${UrlUtil.getImageResourceBaseUrl()}/video/${file}.mp4`,
  Width: 480,
  Height: 270,
  LiveType: 1,
  ProductId: productId,
  ProductType: 1,
});

/** Title, text, and what the cover shows. */
const lessons = [
  ['开瓶不断塞', '螺旋对准中心，留最后一圈再起。', 'table'],
  ['酒杯怎么拿', '握住杯脚，别让手心把酒捂热。', 'table'],
  ['侍酒的温度', '红酒十六度，白酒十度，起泡再冷一些。', 'table'],
  ['读懂法国酒标', '先看产区，再看等级，最后才是年份。', 'estate'],
  ['左岸与右岸', '一条河，分开了赤霞珠与梅洛。', 'vines'],
  ['橡木桶的味道', '香草、烘烤与雪松，都从桶里来。', 'cellar'],
  ['单宁是什么', '像浓茶留在舌面的那一点涩。', 'table'],
  ['挂杯说明什么', '只说明酒精与糖分，不说明好坏。', 'table'],
  ['没喝完的酒', '塞回去，竖着冷藏，三天内喝完。', 'table'],
  ['期酒入门', '酒还在桶里，就先把它定下。', 'cellar'],
  ['红酒配中餐', '红烧配果味，清蒸配酸度。', 'table'],
  ['老藤的价值', '产量少了，滋味却更集中。', 'vines'],
  ['在家存酒', '避光、平放、恒温，远离厨房。', 'cellar'],
  ['香槟的气泡', '第二次发酵，就发生在这只瓶子里。', 'cellar'],
  ['贵腐甜酒', '晨雾与午后的阳光，缺一不可。', 'hill'],
  ['年份重要吗', '越是凉爽的产区，越要看天吃饭。', 'hill'],
  ['冬天的葡萄园', '剪枝的手，决定来年的收成。', 'vines'],
  ['盲品三步', '看、闻、尝，然后大胆地猜。', 'table'],
  ['螺旋盖与软木塞', '各有所长，与价钱无关。', 'cellar'],
  ['品酒的顺序', '先白后红，先干后甜。', 'table'],
] as const;
/** Product ids; the first digit is the shop. */
const featured = [1011, 3004, 1061, 4012, 1088, 1073];

const videos: ShortVideoRecord[] = [
  video('v1', 'vineyard', '采收季的清晨', '天亮之前，剪刀声已在藤间响起。', 1011, 'harvest-morning'),
  video('v2', 'pour', '一杯酒的颜色', '从宝石红到砖红，杯沿藏着年份。', 1061, 'glass-table'),
  video('v3', 'vineyard', '贺兰山下', '戈壁上的绿洲，二十年长成一片海。', 1088, 'helan-hill'),
  video('v4', 'pour', '醒酒的十分钟', '香气一层一层打开，急不得。', 1073, 'autumn-table'),
  ...lessons.map(([title, text, scene], index) => {
    const productId = featured[index % featured.length]!;
    const view = `lesson${index}-${scene}`;
    const file = scene === 'table' ? 'pour' : 'vineyard';
    const lesson = video(`v${index + 5}`, file, title, text, productId, view);
    return { ...lesson, ProductType: Math.floor(productId / 1000) };
  }),
  { ...video('v25', 'vineyard', '酒庄直播回放', '跟着酿酒师走一遍酒窖。', 1011, 'live-cellar'), LiveType: 9 },
];
