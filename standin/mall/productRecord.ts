import { UrlUtil } from '@/config/UrlUtil';
import type {
  CouponOffer,
  PictureTemplate,
  ProductDetailModel,
  ProductPromotions,
} from '@/store/productDetail/records';
import { bannerPicture, bottlePicture, iconPicture, viewPicture } from '../pictures/addresses';
import type { Member, Product, Shop } from '../shop';
import { lastPromotionDay, listItem, scoresOf } from './catalogue';
import { extra, FREE_DELIVERY_FROM, PLUS_FEE } from './checkout';
import { claimable, issued } from './coupons';
import { estateNameEn, estateOf, grapeProfile, placesOf, regionProfile } from './profiles';
import { couponOffers } from './seed/coupons';
import { daysAgo } from './seed/dates';
import { grapes, guides, kinds, named, regions, series } from './seed/geography';
import { productUrl } from './seed/links';
import type { Wine } from './seed/wines';

type Fields = Partial<ProductDetailModel>;

/** The product page's record, for this member or a guest. */
export const productRecord = (shop: Shop, product: Product, member?: Member): ProductDetailModel => ({
  Id: product.id,
  Type: product.type,
  ProductType: product.points ? 2 : 1,
  Name: product.name,
  NameEn: product.nameEn,
  NamePrefixModel: listItem(product).NamePrefixModel,
  IsWine: !!product.wine,
  IsCombination: !!product.bundle,
  IsPublished: product.published,
  UnPublishShNull: !product.published,
  isStoreProductOfUser: !!member?.favourites.includes(product.id),
  ...media(shop, product),
  ...(product.wine && origin(shop, product, product.wine)),
  ...prices(product),
  ...(product.plusPrice && plus(product, product.plusPrice, member)),
  ...stock(product),
  ...codes(product),
  ...service(product, member),
  ...(product.type === 3 && futures(product)),
  IsShowPromotionDesc: Object.values(promotionsOf(shop, product, member)).some(
    offers => !!offers && (!Array.isArray(offers) || offers.length > 0),
  ),
  ShareTitle: product.name,
  ShareContent: listItem(product).Summary || '澄醴阁会员商城',
  SharePictureUrl: bottlePicture(product.id),
  ShareWebUrl: productUrl(product),
  ShareShopWeChatUrl: `pages/product/index?id=${product.id}&type=${product.type}`,
});

const media = (shop: Shop, product: Product): Fields => {
  const { id, wine, templates = [] } = product;
  const { PromotionsIcon, CornerPic } = listItem(product);
  const film = shop.content.videos.find(({ ProductId }) => ProductId === id);
  const estate = wine && viewPicture(`${wine.guid.slice(0, 8)}-estate`, 750, 420);
  return {
    DefaultPictureUrl: { BigPic: bottlePicture(id), SmallPic: bottlePicture(id) },
    pictureUrls: [bottlePicture(id), ...(estate ? [estate] : [])].map(GreatPic => ({ GreatPic })),
    PromotionsIcon,
    CornerPic,
    Videos: {
      IntroduceVideos: film && { SourceVideoUrl: film.SourceVideoUrl, Title: film.Title },
      LiveVideos: templates.slice(1).map(name => ({
        SourceVideoUrl: `${UrlUtil.getImageResourceBaseUrl()}/video/vineyard.mp4`,
        CoverUrl: viewPicture(`live-${name}`, 750, 420),
      })),
      ChateauVideos: templates.length
        ? { SourceVideoUrl: `${UrlUtil.getImageResourceBaseUrl()}/video/vineyard.mp4`, CoverUrl: estate! }
        : null,
    },
    PTempls: foldedTemplates(templates),
    EndTempls: templates.length
      ? [
          {
            Content: bannerPicture(750, 240, {
              title: '恒温仓直发',
              text: '从酒庄到餐桌，全程 14°C',
              theme: 'paper',
            }),
            ImageType: 0,
          },
        ]
      : [],
  };
};

/** The first picture shows; the others are folded behind a marker. */
const foldedTemplates = ([first, ...others]: string[]): PictureTemplate[] => {
  if (!first) return [];
  const view = (name: string, ImageType: number) => ({
    Content: viewPicture(name, 750, 500),
    ImgWidth: 750,
    ImgHeight: 500,
    ImageType,
  });
  const marker = (title: string, ImageType: number) => ({
    Content: bannerPicture(750, 110, { title, theme: 'paper' }),
    ImgWidth: 750,
    ImgHeight: 110,
    ImageType,
  });
  return [
    view(first, 0),
    marker('展开更多酒庄图片', 1),
    ...others.map(name => view(name, 3)),
    marker('收起图片', 2),
  ];
};

/** By the kind of wine. */
const servings: Record<number, { alcohol: string; temperature: string }> = {
  1: { alcohol: '13.5%vol', temperature: '16-18°C' },
  2: { alcohol: '12.5%vol', temperature: '8-10°C' },
  3: { alcohol: '12%vol', temperature: '6-8°C' },
  4: { alcohol: '13%vol', temperature: '10-12°C' },
  5: { alcohol: '14%vol', temperature: '8-10°C' },
};

/** One bottle for each vintage of the wine; of its own vintage, the product itself. */
const vintagesOf = (shop: Shop, product: Product) => {
  const { wine, type, capacity } = product;
  const bottles = shop.products.filter(
    other =>
      other.wine?.guid === wine?.guid &&
      other.type === type &&
      other.capacity === capacity &&
      other.published,
  );
  return [...new Map([...bottles, product].map(bottle => [bottle.year, bottle])).values()];
};

const origin = (shop: Shop, product: Product, wine: Wine): Fields => {
  const region = named(regions, wine.regionId);
  const grapeList = wine.grapes.map(([id, share]) => ({ ...named(grapes, id), share }));
  const { Rank, Summary, WineGrapeNames, FullAreaNames } = listItem(product);
  const estate = estateOf(wine);
  return {
    TopicCategoryId: wine.seriesId,
    Year: product.year,
    YearProducts: vintagesOf(shop, product)
      .map(({ id: Id, type: Type, year: Year }) => ({ Id, Type, Year }))
      .sort((a, b) => b.Year - a.Year),
    Summary,
    ProductDetailPropertiesModel: {
      Category: named(kinds, wine.kindId).Name,
      Capacity: product.capacity,
      AlcoholicStrength: servings[wine.kindId]!.alcohol,
      TasteTempe: servings[wine.kindId]!.temperature,
      Rank,
      TopicCategoryName: named(series, wine.seriesId).Name,
      PackManner: wine.price >= 400 ? '原木箱 6 支装' : '纸箱 6 支装',
      AllSummary: `<p>${grapeList[0]!.about}</p><p>${region.about}</p>`,
    },
    AnnualOutput: `${(wine.price > 2000 ? 0.6 : wine.price > 500 ? 8 : 25) + (wine.guid.charCodeAt(0) % 5)}万瓶`,
    ChateauName: estate,
    AreaList: FullAreaNames?.replaceAll('&nbsp;', ' '),
    Grapes: WineGrapeNames,
    Chateau: {
      ChateauName: estate,
      ForeginName: estateNameEn(wine),
      CoverImageUrl: viewPicture(`${wine.guid.slice(0, 8)}-estate`, 600, 400),
      ChateauSummary: `<p>${estate}坐落于${placesOf(region.Name, wine.appellation).join('的')}，葡萄园以${region.soil}为主。</p><p>采收全部手工完成，酒液在橡木桶中静静成熟，再装瓶远行。</p>${estatePictures(wine.guid.slice(0, 8))}`,
    },
    Area: {
      chineseName: region.Name,
      ForeignName: region.en,
      grapeVariety: grapeList.map(({ Name }) => Name).join('、'),
      climate: region.climate,
      soil: region.soil,
      Content: regionProfile(region.Id),
    },
    GrapeVarietys: grapeList.map(({ Id, Name, en }) => ({
      ChineseName: Name,
      ForeignName: en,
      Content: grapeProfile(Id),
    })),
    ProductEvaluateAlls: scoresOf(product)
      .slice(0, 2)
      .map(({ ScoreString }, index) => ({
        PictureUrl: iconPicture('account-tie', '#8f713c'),
        Evaluator: guides[index]!.Name,
        EvaluateNameEn: guides[index]!.en,
        Score: ScoreString,
        // Futures are tasted from the barrel in spring.
        ShowTime: String(product.year + (product.type === 3 ? 1 : 3)),
        Content: index
          ? '酒体与酸度平衡得当，余味悠长，现在饮用或再存放几年皆宜。'
          : '香气纯净集中，橡木与果味融合自然，每一口都干净利落。',
      })),
  };
};

/** Markup as the shop's editor writes it: without a font size there is no gap between the pictures. */
const estatePictures = (estate: string) =>
  `<p style="font-size:0"><img src="${viewPicture(`${estate}-cellar`)}"><br><img src="${viewPicture(`${estate}-table`)}"><span style="font-size:12px">酒窖与品鉴室</span></p>`;

const prices = ({ price, points, promotionPrice, packs, type }: Product): Fields => ({
  Price: price,
  IntegrationValue: points ?? 0,
  PriceTitle: { 1: '商城价', 3: '期酒价', 4: '跨境价', 6: '门店价' }[type],
  SpecPrice:
    packs?.map(pack => ({
      SpecStr: pack.bottles === 1 ? '单支' : `${pack.bottles}支装`,
      Specification: pack.bottles,
      Price: pack.price,
      DiscountPrice: price * pack.bottles - pack.price,
      IntegrationValue: 0,
      GetQuanValue: Math.floor(pack.price),
    })) ?? [],
  PromotionPrice: promotionPrice ?? 0,
  IsPromotionTime: !!promotionPrice,
  PromotionPriceDesc: promotionPrice ? `截止 ${lastPromotionDay()}` : '',
  GetQuanValue: Math.floor(promotionPrice ?? price),
  GetQuanValueShow: price > 0,
  ShowIntegrationModal: price > 0,
});

const plus = ({ price }: Product, plusPrice: number, member?: Member): Fields => ({
  isPlusProduct: true,
  PlusPrice: plusPrice,
  plusReducePrice: price - plusPrice,
  GetPlusQuanValue: Math.floor(plusPrice),
  GetPlusQuanValueShow: true,
  PlusPriceAfterModel: {
    content: '<span style="color:#2057b3">Plus会员专享</span>',
    showPopupDetails: true,
    popupDetails: {
      title: 'Plus会员权益',
      textLinkItems: [
        { content: '全年Plus特价酒款，不限次数' },
        { content: '每季一张名庄品鉴会入场券' },
        {
          content: '<span style="color:#2057b3">查看全部Plus酒款</span>',
          url: `${UrlUtil.getAppBaseUrl()}/pluslist`,
        },
      ],
    },
  },
  PlusDeadLineTimeDesc: `Plus特惠至 ${daysAgo(-7).slice(0, 10)}`,
  ...(!member?.isPlus && {
    PlusTipModel: {
      content: '领取体验券，本单即享Plus价',
      btnType: 'coupon',
      btnText: '免费领取',
      btnClickGetCouponType: '1',
      showBtn: true,
    },
    PlusBuyMethodModel: {
      enable: true,
      title: '请选择购买方式',
      methods: [
        {
          text: `开通Plus会员（¥${PLUS_FEE}/年），以 ¥${plusPrice} 购买`,
          toastText: '请选择购买方式',
          isPlusPrice: true,
          methodType: 1,
        },
        { text: `以商城价 ¥${price} 购买`, isPlusPrice: false, methodType: 0 },
      ],
    },
  }),
});

const stock = ({ stock, limit, type, bundle }: Product): Fields => ({
  StockQuantity: stock,
  IsShowStock: true,
  IsNeedCheckStorehouse: type === 4,
  ...(limit && {
    LimitQuantity: limit,
    LimitQuantityDes: `每位会员限购${limit}${bundle ? '套' : '瓶'}`,
    LimitBuyDes: `<span style="color:#d33e4c">每位会员限购${limit}瓶</span>`,
  }),
});

const codes = ({ inviteCode, twiceBuyCode }: Product): Fields => ({
  ...(inviteCode && {
    IsShowCDKeyBuy: true,
    CDKeyPriceDesc: '凭邀请码专享价 ¥',
    CDKeyPrice: inviteCode.price,
    IsShowBuyCodeDesPrice: true,
    BuyCodeLimitQuantity: inviteCode.limit,
    BuyCodeLimitQuantityDes: `每个邀请码限购${inviteCode.limit}瓶`,
  }),
  IsOnlyTwiceCDkeyBuy: !!twiceBuyCode,
});

/** The year in which futures arrive, which always lies ahead. */
export const arrivalOf = (vintage: number) => Math.max(vintage + 3, new Date().getFullYear() + 1);

const service = ({ type, wine, bundle, price, year }: Product, member?: Member): Fields => ({
  ExpDeliverTime: {
    1: wine || bundle ? '付款后 24 小时内从恒温仓发出' : '下单后 24 小时内发出',
    3: `装瓶后发货，预计 ${arrivalOf(year)} 年到货`,
    4: '保税仓 3 个工作日内发出',
    6: '云港机场店当日发出',
  }[type],
  DistributionDesc: type === 1 && price > 0 ? `满 ${FREE_DELIVERY_FROM} 元包邮，全程恒温配送` : '',
  ZiTiStores:
    type === 1 && price > 0
      ? [
          {
            Name: '松江恒温仓',
            Address: '上海市松江区云泽路 88 号',
            IsShowMap: true,
            MiNiMapUrl: viewPicture('songjiang-warehouse', 750, 750),
          },
          { Name: '徐汇体验店', Address: '上海市徐汇区湖南路 20 号' },
        ]
      : [],
  MarvessanCoupon: price > 0 ? (member?.wineCoupon ?? 0) : 0,
  NoReasonReturn: !wine && !bundle,
  NoReasonReturnDesc: wine || bundle ? '酒类商品签收后不支持7天无理由退换货' : '支持7天无理由退换货',
});

const futures = ({ id, year, stock }: Product): Fields => ({
  TotalQuantity: stock + 60,
  IsShowTotalQuantity: true,
  ExpPriceDes: '期酒价已含关税、增值税与消费税，到货时无需补款。',
  ExpBuyNotice: `<p><b>期酒购买须知</b></p><p>${year} 年份仍在橡木桶中成熟，预计 ${arrivalOf(year)} 年到货。付款后不可取消，可在到货前转为香港仓储。</p>`,
  ExpectReportPictures: [
    bannerPicture(750, 1000, {
      eyebrow: '期酒报告',
      title: `${year} 年份概览`,
      text: '温和的春天，干燥的九月',
      bottles: [id],
      theme: 'paper',
    }),
    viewPicture(`barrels-${year}-cellar`, 750, 500),
  ],
});

const useChannels: Partial<Record<Product['type'], string>> = { 1: '1', 4: '2' };

const couponOffer = (type: Product['type'], member?: Member): CouponOffer[] =>
  Object.entries(couponOffers)
    .filter(([, { shop }]) => shop === type)
    .map(([ChanelCode, terms]) => {
      const { Category = 0, CouponCategoryName, Description, ReduceMoney, HighDiscount, from } = terms;
      const { StartTime, ExpireTime } = issued(terms);
      return {
        ChanelCode,
        UseChanel: useChannels[type],
        Category,
        CouponCategoryName,
        Description,
        ReduceMoney,
        FullMoney: from,
        HighDiscount,
        startTime: StartTime,
        expireTime: ExpireTime,
        RemainNum: claimable(member ?? { coupons: [] }, terms),
      };
    });

/** What comes with a purchase, beyond its price. */
export const promotionsOf = (
  shop: Shop,
  { type, promotionPrice, points }: Product,
  member?: Member,
): ProductPromotions => {
  const glasses = shop.products.find(({ id }) => id === extra.productId);
  return {
    giveCouponPromotions: points ? [] : couponOffer(type, member),
    productPromotions: promotionPrice
      ? [
          {
            Description: `满 ${extra.freeFrom} 瓶赠水晶杯一对`,
            TimeDesc: `（至 ${lastPromotionDay()}）`,
            Url: '/recommend/25',
            GiftProducts: [{ Name: glasses?.name ?? '水晶杯', Quantity: 1 }],
          },
        ]
      : [],
    fareIncreasePromotion:
      promotionPrice && glasses
        ? {
            Description: `加 ¥${extra.addOnPrice} 换购水晶杯`,
            FareProducts: [
              {
                PictureUrl: bottlePicture(glasses.id),
                Name: glasses.name,
                NameEn: glasses.nameEn,
                Quantity: 1,
                AddFee: extra.addOnPrice,
                Price: 198,
              },
            ],
          }
        : null,
  };
};
