import type { AdvertItem, ScreenAdvertModel } from '@/store/appScreenAdvert/records';
import type { CouponGuideModal, PopupAdModel, RecommendProductAd } from '@/store/popup/records';
import type { SearchPopEntry } from '@/store/search/records';
import { bannerPicture, bottlePicture, giftPicture } from '../../pictures/addresses';
import { lastPromotionDay, scoresOf } from '../catalogue';
import { daysAgo } from './dates';
import { series } from './geography';
import { searchUrl, seriesUrl, shop } from './links';
import type { Product } from './products';

export const topicWords: Record<number, string> = {
  3: '一百七十年的名庄座次',
  14: '梅洛在蓝黏土上的杰作',
  5: '一步一风土',
  17: '海岸边的反叛者',
  12: '砾石之上，红白皆名',
  42: '从安第斯山到海角，阳光正好',
  1: '懂行的人，从这里喝起',
};

export const bottlesOf = (products: Product[], seriesId: number, productType = 1) =>
  products
    .filter(({ wine, type }) => wine?.seriesId === seriesId && type === productType)
    .filter((_, index) => index % 3 === 0)
    .slice(0, 3)
    .map(({ id }) => id);

export const plusGuide: CouponGuideModal = {
  modalType: 'UnPlusFeeGuide',
  modalUrl: `${shop}/order/PlusCashier?formShowPage=true`,
  CouponList: [
    { CouponCategoryName: '此单每瓶可省', ReducePrice: '100' },
    { TypeStr: 'plus', CouponCategoryName: 'Plus今日特价' },
    { TypeStr: 'ruchangquan', CouponCategoryName: '名庄品鉴会入场券', Description: '每季一张' },
    { TypeStr: 'storefree', CouponCategoryName: '免费存放12个月', Description: '香港商城购酒' },
  ],
};

export const banners = (products: Product[]): Record<string, AdvertItem[] | undefined> => ({
  /** The futures shop's carousel. */
  MQJBANNER: [
    carousel('2024 年份期酒', '桶中品鉴，装瓶后启程', [3006, 3001, 3004], 'night', seriesUrl(3, 3)),
    carousel('苏玳贵腐', '晨雾与暖阳之间的甜美', [3012], 'gold', seriesUrl(27, 3)),
  ],
  /** The stock shop's. */
  MEMBER_SHOP: [
    carousel('左岸五大村庄', '四十五款列级名庄', [1011, 1002, 1008], 'wine', seriesUrl(3)),
    carousel('勃艮第的一面坡', '从村级到特级园', [1062, 1061, 1060], 'paper', searchUrl('勃艮第')),
    carousel('意大利名酒', '巴罗洛、布鲁奈罗与阿玛罗尼', [1073, 1071, 1075], 'vine', searchUrl('意大利')),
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

export const launchAdvert: ScreenAdvertModel = {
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

const promoted = (product: Product): RecommendProductAd => {
  const { id, type, name, price, promotionPrice = price } = product;
  return {
    Id: id,
    ProductType: type,
    Name: name,
    PicUrl: bottlePicture(id),
    Price: promotionPrice.toFixed(2),
    PriceTitle: '今日到手价',
    OrgPrice: price.toFixed(2),
    DiscountPrice: (price - promotionPrice).toFixed(2),
    EndTime: lastPromotionDay(),
    Score: scoresOf(product).slice(0, 2),
  };
};

/** What pops up or floats on a page, by the page's code. */
export const popups = (products: Product[]): Record<string, PopupAdModel | undefined> => ({
  AppHome: {
    AdType: 2,
    Data: [
      {
        ImageUrl: bannerPicture(660, 970, {
          eyebrow: '会员礼遇',
          title: '冬日品鉴礼',
          text: '列级庄满 500 元包邮',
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
    Data: promoted(products.find(({ promotionPrice }) => promotionPrice)!),
  },
  App_FutureShop_Home: {
    AdType: 2,
    Data: {
      ImageUrl: bannerPicture(660, 970, {
        eyebrow: '期酒预订',
        title: '先订，后成名',
        text: '酒还在桶里，就先把它定下',
        button: '查看期酒',
        bottles: [3004],
        theme: 'paper',
      }),
      Url: seriesUrl(3, 3),
    },
  },
});

export const searchPopups: SearchPopEntry[] = [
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
