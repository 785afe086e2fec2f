import { UrlUtil } from '@/config/UrlUtil';
import { cornerPicture, promotionPicture } from '../../pictures/addresses';
import type { Product, Shop } from '../../shop';
import { ranks } from '../ranks';
import type { Channel, HkProduct } from '../types';
import { inDays } from '../units';

const offer = (
  id: number,
  saleProductType: Channel,
  source: Product,
  fields: Partial<HkProduct> = {},
): HkProduct => {
  const price = fields.price ?? Math.round((source.price * 0.8) / 10) * 10;
  const point = Math.floor(price / 100);
  return {
    id,
    source,
    saleProductType,
    productName: source.name,
    productNameEn: source.nameEn,
    productType: 'SINGLE_WINE',
    saleType: 'pr',
    price,
    nPoint: 0,
    stock: 24 + ((id * 37) % 90),
    quota: 0,
    minPurchaseQuantity: 1,
    increment: 1,
    boxSell: false,
    bottleQuantity: 6,
    capacity: source.capacity === '1500ml' ? '1.5L' : '750ml',
    publish: true,
    addCartEnable: true,
    showPrice: true,
    benefits: ranks.map(({ type, discount, pointRate }) => ({
      accountRankType: type,
      discount,
      point: point * pointRate,
    })),
    ...fields,
  };
};

const cases = (bottleQuantity: number, count: number) => ({
  boxSell: true,
  bottleQuantity,
  stock: bottleQuantity * count,
  packageStr: `原木箱${bottleQuantity}瓶装`,
});

const halfCase = { spellSale: true, spellTip: '半箱起拼，7天内未拼成全额退款' };

/** One for each sale type and rule, with ids that stay. The README lists them. */
const notable = (shop: Shop): HkProduct[] => {
  const of = (channel: Channel) => (id: number, sourceId: number, fields: Partial<HkProduct>) =>
    offer(id, channel, shop.product(sourceId) as Product, fields);
  const [spot, future, oversea] = [of('SPOT'), of('FUTURE'), of('OVERSEA')];
  const [from, until] = [inDays(-2), inDays(12)];
  const byCode = {
    codeActivite: true,
    showCodePrice: true,
    codePriceName: '邀请码专享价',
    addCartEnable: false,
  };
  const bySix = { minPurchaseQuantity: 12, increment: 6, stock: 100 };
  const forPoints = { saleType: 'po', price: 0, capacity: null };

  return [
    spot(8001, 2001, { price: 199.9, stock: 200 }),
    spot(8002, 2002, {
      price: 980,
      saleType: 'plus',
      activitePrice: 850,
      priceName: '优惠价',
      originalPriceName: '原价',
    }),
    spot(8003, 2003, {
      price: 420,
      saleType: 'app',
      appPrice: 368,
      appPriceStartTime: from,
      appPriceEndTime: until,
      showOriginalPrice: true,
    }),
    spot(8004, 6002, {
      price: 760,
      saleType: 'vip',
      vipPrice: 660,
      vipPriceStartTime: from,
      vipPriceEndTime: until,
      showOriginalPrice: true,
    }),
    spot(8005, 6003, {
      price: 600,
      saleType: 'vip',
      vipPrice: 520,
      vipPriceStartTime: inDays(-20),
      vipPriceEndTime: from,
    }),
    spot(8006, 2016, { price: 88, saleType: 'pap', nPoint: 800 }),
    spot(8007, 2014, { ...forPoints, nPoint: 980 }),
    spot(8008, 2007, { ...byCode, price: 1200, codePrice: 980 }),
    spot(8009, 6001, { ...byCode, price: 4600, codePrice: 3980, showPrice: false }),
    spot(8010, 2008, { price: 1380, productType: 'SUIT_WINE', capacity: null, packageStr: '礼盒4瓶装' }),
    spot(8011, 6007, { price: 1280, giftIds: [8020, 8021], addCartEnable: false, limitBuyCount: 1 }),
    spot(8012, 2012, { price: 1500, quota: 6, showStock: true, stockDesc: '每人限购6瓶' }),
    spot(8013, 2009, { stock: 0 }),
    spot(8014, 2010, { publish: false }),
    spot(8015, 6006, { accountRankTypeForbidden: 'VIP' }),
    spot(8016, 6008, { accountRankTypeForbidden: 'VIPPlus' }),
    spot(8017, 6009, { price: 300, stock: 2, showStock: true, stockDesc: '仅剩2瓶' }),
    spot(8018, 2011, {
      price: 560,
      productNamePlus: '酒庄直供',
      tip: '老年份酒款的酒标可能略有磨损，不影响酒质。',
      differPic: true,
      differPicTip: '图片仅供参考，年份以商品名称为准',
      activePic: promotionPicture,
      activePicStartTime: from,
      activePicEndTime: until,
      cornerPic: cornerPicture('酒庄直供'),
      videoInfo: {
        url: `${UrlUtil.getImageResourceBaseUrl()}/video/pour.mp4`,
        jobTitle: '品酒师',
        jobName: '林嘉仪',
      },
      showVipUserPrice: true,
      vipUserTipModel: {
        content: '<span style="color:#c78722">Plus会员专享95折</span>',
        showPopupDetails: true,
        popupDetails: {
          popupTitle: '会员优惠',
          title: '会员购酒更优惠',
          conditionTitle: '适用条件',
          conditionContent: { content: '登录后按会员等级<b>自动折扣</b>，不与限时优惠同享。' },
          textLinkItems: [{ content: 'Plus会员95折，黑金会员9折' }],
        },
      },
      feedbackActiveDesc: '老客户回馈：下单可用回馈金抵扣<b>2%</b>',
      feedbackActiveUrl: `${UrlUtil.getHKShopBaseUrl()}/feedBackActivite?notintercept=true`,
    }),
    spot(8019, 6004, { price: 800, plusPrice: 720, plusPriceName: 'Plus价' }),
    spot(8020, 2006, { price: 280, capacity: null }),
    spot(8021, 2013, { price: 460, capacity: null }),
    future(8101, 2004, { price: 1400, futurePrices: [{ startTime: from, endTime: until, price: 1260 }] }),
    future(8102, 3007, { spellSale: true, price: 900, bottleQuantity: 12 }),
    oversea(8201, 4002, { ...cases(6, 10), price: 500 }),
    oversea(8202, 4003, { ...bySix, price: 320 }),
    oversea(8203, 4005, { ...bySix, price: 260, quota: 32 }),
    oversea(8204, 4006, { ...cases(12, 8), ...halfCase, price: 250, spelling: true }),
    oversea(8205, 4007, { ...cases(6, 12), ...halfCase, price: 480 }),
    oversea(8206, 4004, { ...cases(6, 0), stock: 4 }),
  ];
};

export const seedHkProducts = (shop: Shop): HkProduct[] => {
  const between = (first: number, last: number) =>
    shop.products.filter(({ id }) => id >= first && id <= last);
  const stock = between(1001, 1999);
  const bordeaux = stock.filter(({ wine }) => wine?.regionId === 101);
  return [
    ...stock.map((source, index) => offer(7001 + index, 'SPOT', source)),
    ...between(3001, 3199)
      .filter(({ id }) => id !== 3007)
      .map((source, index) => offer(7301 + index, 'FUTURE', source)),
    ...bordeaux
      .filter((_, index) => index % 5 === 0)
      .map((source, index) =>
        offer(7401 + index, 'OVERSEA', source, { ...cases(6, 9), ...(index % 3 === 1 && halfCase) }),
      ),
    ...notable(shop),
  ];
};
