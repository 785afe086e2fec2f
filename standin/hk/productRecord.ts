import type { HKQuantityRules, HKSaleProduct, HKSuitWine } from '@/appModules/hkShop/store/product/types';
import { UrlUtil } from '@/config/UrlUtil';
import { estateNameEn, estateOf, placesOf } from '../mall/profiles';
import { countries, gradings, grapes, kinds, named, regions } from '../mall/seed/geography';
import { viewPicture } from '../pictures/addresses';
import { onShelf, scoreOf } from './catalogue';
import type { HkShop } from './HkShop';
import { giftsOf, isPromoted, PROMOTION_NAME, pictureOf } from './offers';
import { lineOf } from './pricing';
import { memberDescHtml, ranks } from './ranks';
import type { Account, HkProduct } from './types';
import { cents, inDays, sumOf } from './units';

const vintageNotes = ['结构宏大', '清新雅致', '柔顺易饮', '细腻平衡', '果味充沛', '醇厚饱满', '层次丰富'];

const recommendationOf = ({ source: { wine, year } }: HkProduct) =>
  wine?.grapes[0] &&
  `${wine.appellation}${vintageNotes[year % vintageNotes.length]}的一年，${named(grapes, wine.grapes[0][0]).about}`;

export const quantityRulesOf = (product: HkProduct): HKQuantityRules => {
  const { saleProductType, stock, quota, boxSell, bottleQuantity, minPurchaseQuantity, increment } = product;
  const bottleStock = Math.floor(stock / (bottleQuantity || 1));
  return {
    saleProductType,
    stock,
    quota,
    boxSell,
    bottleQuantity,
    bottleStock,
    minPurchaseQuantity,
    increment,
  };
};

const channelPriceNames: Record<string, string | undefined> = { FUTURE: '期酒价', OVERSEA: '直购价' };

/** A product as lists show it. */
export const listRecordOf = (product: HkProduct): HKSaleProduct => {
  // Only the product's own page knows who is looking.
  const { source: _, giftIds: __, showVipUserPrice: ___, ...record } = product;
  const score = scoreOf(product);
  return {
    ...record,
    ...quantityRulesOf(product),
    priceName: product.priceName ?? channelPriceNames[product.saleProductType],
    picUrl: [pictureOf(product)],
    recommended: recommendationOf(product),
    ratingAgencys: score
      ? [
          { enName: 'WJ', miScore: score, maScore: score },
          { enName: 'BR', miScore: score - 2, maScore: score },
        ]
      : [],
  };
};

const originOf = ({ source: { wine } }: HkProduct): Partial<HKSaleProduct> => {
  if (!wine) return {};
  const region = named(regions, wine.regionId);
  const estate = estateOf(wine);
  const blend = wine.grapes.map(([id, share]) => ({ ...named(grapes, id), share }));
  return {
    category: named(kinds, wine.kindId).Name,
    drinkingTemperature: wine.kindId === 1 ? '16-18°C' : '8-10°C',
    rank: wine.gradingId ? named(gradings, wine.gradingId).Name : null,
    areaStr: placesOf(named(countries, region.countryId).Name, region.Name, wine.appellation).join(' > '),
    grapeStr: blend.map(({ Name, share }) => `${Name} ${share}%`).join('、'),
    summary: `${wine.name}产自${wine.appellation}。${blend[0]?.about}\n到港后全程存放于恒温恒湿酒库。`,
    saleProductDetailPictures: [
      { picUrl: viewPicture(`${wine.guid}-cellar`) },
      { picUrl: viewPicture(`${wine.guid}-table`) },
    ],
    chateau: {
      name: estate,
      nameEn: estateNameEn(wine),
      coverUrl: viewPicture(`${wine.guid}-estate`),
      summary: `<p>${estate}位于${placesOf(region.Name, wine.appellation).join('的')}，葡萄园土壤以${region.soil}为主，果实全部手工采摘。</p>`,
    },
    areaShowVo: {
      areaName: region.Name,
      areaNameEn: region.en,
      areaDesc: `<p>${region.about}</p><p>气候：${region.climate}</p>`,
    },
    grapeShowVoList: blend.map(({ Name, en, about }) => ({
      grapeName: Name,
      grapeNameEn: en,
      grapeDesc: `<p>${about}</p>`,
    })),
  };
};

const suitWinesOf = (hk: HkShop, suit: HkProduct): HKSuitWine[] => {
  const parts = (suit.source.bundle ?? []).flatMap(({ productId, count }) => {
    const wine = hk.products.find(({ source }) => source.id === productId);
    return wine ? [{ wine, count }] : [];
  });
  const share = suit.price / sumOf(parts, ({ wine, count }) => wine.price * count);
  return parts.map(({ wine, count }) => ({
    productId: wine.source.id,
    productName: wine.productName,
    productNameEn: wine.productNameEn,
    picture: pictureOf(wine),
    country: '法国',
    quantity: count,
    unitPrice: wine.price,
    discountPrice: Math.round(wine.price * share),
    productRatingAgencies: [{ name: 'WJ', minScore: scoreOf(wine), maxScore: scoreOf(wine) }],
  }));
};

/** What members with a discount pay. */
const memberPriceOf = (product: HkProduct, account: Account): Partial<HKSaleProduct> => {
  const { price, rankSave } = lineOf(product, 1, account);
  const { name, discount } = ranks.find(({ type }) => type === account.profile.accountRankType)!;
  return {
    showVipUserPrice: rankSave > 0,
    vipUserPriceName: `${name}价`,
    vipUserPrice: cents(price - rankSave),
    vipUserRank: name,
    vipUserDiscount: discount * 10,
    memberDescHtml,
  };
};

/** A product as its own page shows it to this customer or a guest. */
export const detailRecordOf = (hk: HkShop, product: HkProduct, account?: Account): HKSaleProduct => {
  const { wine } = product.source;
  const isRegular = ({ id }: HkProduct) => id < 8000;
  const vintages = onShelf(hk, product.saleProductType).filter(
    other =>
      isRegular(product) &&
      isRegular(other) &&
      other.source.wine?.guid === wine?.guid &&
      other.capacity === product.capacity,
  );
  return {
    ...listRecordOf(product),
    ...originOf(product),
    ...(product.showVipUserPrice && account && memberPriceOf(product, account)),
    picUrls: [pictureOf(product), ...(wine ? [viewPicture(wine.guid, 750, 750)] : [])],
    recommand: recommendationOf(product),
    groupVos:
      vintages.length > 1 ? vintages.map(({ id, source }) => ({ id, year: String(source.year) })) : [],
    suitProductListVos: suitWinesOf(hk, product),
    giveSaleProductList: giftsOf(hk, product),
    share: {
      title: product.productName,
      content: recommendationOf(product) ?? product.productName,
      url: `${UrlUtil.getHKShopBaseUrl()}/goods/${product.id}`,
      imgUrl: pictureOf(product),
    },
    ...(product.saleProductType === 'OVERSEA' && {
      fclAirNotice: '波尔多空运',
      overseaTip: '下单后10-15天到港，如有疑问请咨询客服 >',
      overseaTipLinkUrl: `#2057b3|${UrlUtil.getHKShopBaseUrl()}/online_kefu.html`,
    }),
    ...(isPromoted(product) && {
      activiteTip: PROMOTION_NAME,
      showActiveTime: true,
      activiteStartTime: inDays(-5),
      activiteEndTime: inDays(25),
    }),
  };
};
