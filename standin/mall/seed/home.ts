import { UrlUtil } from '@/config/UrlUtil';
import type {
  HomeConfiguration,
  HomeDesign,
  HomeDesignProduct,
  HomeTileAdvertModel,
  StationMessage,
} from '@/store/mainPage/records';
import { bannerPicture, iconPicture, viewPicture } from '../../pictures/addresses';
import { plusGuide } from './adverts';
import { knowledge, points, searchUrl, seriesUrl, shop } from './links';

/** The colour of the app's bundled menu icons. */
const menuRed = '#b12b44';

export const homeConfiguration = (): HomeConfiguration => ({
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

const bar = (Name: string, Sort: number, LinkUrl = searchUrl(Name)) => ({
  Name,
  Ico: null,
  PageTitle: Name,
  LinkUrl,
  ShowNavBar: true,
  Sort,
});

export const homeDesign = (designed: (ids: number[]) => HomeDesignProduct[]): HomeDesign => ({
  homeBars: [
    bar('波尔多', 1),
    bar('勃艮第', 2),
    bar('美国', 3),
    bar('意大利', 4),
    bar('罗纳河谷', 5),
    bar('新西兰', 6),
    bar('香槟', 7),
    bar('中国名庄', 8, `${shop}/product/chinesewine`),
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
                eyebrow: '产区专题',
                title: '勃艮第的一面坡',
                text: '村级、一级园与特级园，一次喝明白',
                button: '去看看',
                bottles: [1062, 1061, 1060],
                theme: 'paper',
              }),
              LinkUrl: searchUrl('勃艮第'),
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
          SubTitle: '1855列级庄',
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
          SubTitle: '1855列级庄',
          CssType: 4,
          LinkUrl: seriesUrl(3),
          Products: designed([1003, 1008, 1006]),
        },
        {
          Title: '天天好价',
          SubTitle: '本周特惠',
          CssType: 4,
          LinkUrl: `${shop}/recommend/25`,
          Products: designed([1080, 1072, 1083]),
        },
        {
          Title: '佐餐白葡萄酒',
          SubTitle: '清爽',
          CssType: 4,
          LinkUrl: searchUrl('白葡萄酒'),
          Products: designed([1068, 1082, 1090]),
        },
        {
          Title: '节庆起泡',
          SubTitle: '年份香槟',
          CssType: 4,
          LinkUrl: searchUrl('香槟'),
          Products: designed([1065]),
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

export const stationMessages: StationMessage[] = [
  { summary: '冬季恒温配送已开启，江浙沪次日达', linkurl: `${shop}/notice/1` },
  { summary: '2024 年份波尔多期酒开放预订', linkurl: `${shop}/expectlist` },
  { summary: '本周特惠已更新，今日起可选', linkurl: `${shop}/recommend/25` },
];

/** The pictures that change in the tile under the home page's header. */
export const tiles: HomeTileAdvertModel[] = [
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
