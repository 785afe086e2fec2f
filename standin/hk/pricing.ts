import type { HKCoupon } from '@/appModules/hkShop/store/coupon/types';
import type { HKPreOrderResult } from '@/appModules/hkShop/store/newOrder/types';
import { refuse } from '../routing';
import { couponStateOf, wineCashOf } from './account';
import type { HkShop } from './HkShop';
import { giftsOf, isPromoted, PROMOTION_NAME, pictureOf, specialPriceOf } from './offers';
import type { Account, CouponPlan, HkProduct } from './types';
import { cents, sumOf } from './units';

const FEEDBACK_SHARE = 0.02;
/** Spot wine may go into storage from this amount on. */
const DEPOSIT_MINIMUM = 3000;

/** All amounts are for one bottle. */
export interface Line {
  product: HkProduct;
  quantity: number;
  price: number;
  rankSave: number;
  point: number;
  cartId?: number;
  isGift?: boolean;
}

/** A special price gets neither a rank's discount nor points. */
export const lineOf = (
  product: HkProduct,
  quantity: number,
  { profile }: Account,
  withCode = false,
): Line => {
  const special = withCode ? product.codePrice : specialPriceOf(product)?.price;
  if (special) return { product, quantity, price: special, rankSave: 0, point: 0 };
  const benefit = product.benefits?.find(
    ({ accountRankType }) => accountRankType === profile.accountRankType,
  );
  const memberPrice = (profile.plus && product.plusPrice) || product.price * (benefit?.discount ?? 1);
  return {
    product,
    quantity,
    price: product.price,
    rankSave: cents(product.price - memberPrice),
    point: benefit?.point ?? 0,
  };
};

/** Refuses what the customer may not buy in this quantity. */
export const checkPurchase = (
  product: HkProduct,
  quantity: number,
  { profile }: Account,
  isHalfCase = false,
) => {
  const { productName, stock, quota, boxSell, accountRankTypeForbidden: reservedFor } = product;
  const perCase = product.bottleQuantity ?? 1;
  if (!product.publish) refuse(`${productName}已下架`);
  if (!Number.isInteger(quantity) || quantity < 1) refuse('购买数量无效');
  if (quantity > stock) refuse(stock ? `仅剩${stock}瓶` : `${productName}已售罄`);
  if (quota && quantity > quota) refuse(`当前商品限购${quota}瓶`);
  if (product.limitBuyCount && quantity > product.limitBuyCount) refuse(`每单限购${product.limitBuyCount}瓶`);
  const tooLow = reservedFor === 'VIPPlus' ? ['NORMAL', 'VIP'] : ['NORMAL'];
  if (reservedFor && tooLow.includes(profile.accountRankType)) refuse('您的会员等级暂不能购买此商品');

  if (isHalfCase) {
    if (!product.spellSale || quantity !== Math.floor(perCase / 2)) refuse('该商品不支持此数量的拼购');
  } else if (product.saleProductType === 'OVERSEA') {
    const least = boxSell ? perCase : (product.minPurchaseQuantity ?? 1);
    if (quantity < least) refuse(`当前商品起购${least}瓶`);
    if ((quantity - least) % (boxSell ? perCase : (product.increment ?? 1))) refuse('购买数量无效');
  }
};

export interface Purchase {
  cartIds?: unknown[];
  productId?: unknown;
  quantity?: unknown;
  withCode?: boolean;
  isHalfCase?: boolean;
}

/** The checked lines of cart rows, or of one product that is bought at once. */
export const linesOf = (
  hk: HkShop,
  account: Account,
  { cartIds, withCode, isHalfCase, ...one }: Purchase,
): Line[] => {
  const lines = cartIds?.map(id => {
    const row = account.cart.find(row => row.id === Number(id)) ?? refuse('购物车已变更，请返回重新选择');
    return { ...lineOf(row.product, row.quantity, account), cartId: row.id };
  }) ?? [lineOf(hk.product(one.productId), Number(one.quantity), account, withCode)];
  if (!lines.length) refuse('请先选择商品');
  if (new Set(lines.map(({ product }) => product.saleProductType)).size > 1)
    refuse('不同渠道的商品请分开结算');
  for (const { product, quantity } of lines) {
    checkPurchase(product, quantity, account, isHalfCase);
    if (!product.showPrice && !withCode) refuse('该商品仅限邀请码购买');
  }
  return lines;
};

export const couponCovers = (plan: CouponPlan, product: HkProduct) => {
  if (plan.couponUseType === 'special') return !!plan.productIds?.includes(product.id);
  return plan.couponUseType === 'universal' || plan.saleProductType === product.saleProductType;
};

export const amountOf = (lines: Line[]) =>
  sumOf(lines, ({ price, rankSave, quantity }) => (price - rankSave) * quantity);

const savingOf = (plan: CouponPlan, lines: Line[]) => {
  const amount = amountOf(lines.filter(({ product }) => couponCovers(plan, product)));
  if (plan.couponType === 'allowance') return Math.min(plan.appAllowanceReduction ?? 0, amount);
  if (plan.couponType === 'discount')
    return Math.min(cents(amount * (1 - (plan.discountText ?? 10) / 10)), plan.maxDiscountFee ?? amount);
  return amount >= (plan.maxFullReduction ?? 0) ? (plan.fullReduction ?? 0) : 0;
};

export const couponRecordOf = (
  { productIds: _, isOffered: __, cdk: ___, ...record }: CouponPlan,
  linkId?: number,
): HKCoupon => ({ ...record, linkId });

interface Credit {
  couponLinkIds?: number[] | null;
  autoSelectCoupon?: boolean;
  wineCash?: number | null;
}

/** Takes off, in this order: the rank's discount, the promotion, one coupon, the loyalty reward, wine cash. */
export const priceOrder = (hk: HkShop, account: Account, lines: Line[], credit: Credit) => {
  const totalAmount = sumOf(lines, ({ price, quantity }) => price * quantity);
  let due = totalAmount;
  const takeOff = (wanted: number) => {
    const saved = Math.max(Math.min(wanted, due), 0);
    due = cents(due - saved);
    return saved;
  };

  const usable = account.coupons
    .map(coupon => ({ coupon, saving: couponStateOf(coupon) === 'unuse' ? savingOf(coupon.plan, lines) : 0 }))
    .filter(({ saving }) => saving > 0)
    .sort((a, b) => b.saving - a.saving);
  const [linkId, second] = credit.couponLinkIds ?? [];
  if (second) refuse('每笔订单只能使用一张代金券');
  const automatic = credit.autoSelectCoupon ? usable[0] : undefined;
  const chosen = linkId
    ? (usable.find(({ coupon }) => coupon.linkId === Number(linkId)) ?? refuse('该代金券不可用'))
    : automatic;

  const { availableCashLimit, accountRankName } = account.profile;
  const savings = {
    vipSave: takeOff(sumOf(lines, ({ rankSave, quantity }) => rankSave * quantity)),
    activiteSave: takeOff(amountOf(lines.filter(({ product }) => isPromoted(product))) >= 1000 ? 100 : 0),
    couponSave: takeOff(chosen?.saving ?? 0),
    feedbackCashSave: takeOff(Math.min(Math.floor(due * FEEDBACK_SHARE), availableCashLimit)),
    wineCashSave: takeOff(Math.floor(Math.min(Number(credit.wineCash) || 0, wineCashOf(account), due))),
  };
  const gifts = lines.flatMap(({ product }) => giftsOf(hk, product));

  const result = {
    ...savings,
    vipSaveName: `${accountRankName}优惠`,
    activiteSaveName: PROMOTION_NAME,
    feedbackCashSaveName: '老客户回馈',
    list: lines.map(({ product, quantity, price, point, cartId }) => ({
      id: product.id,
      shoppingCartId: cartId,
      productName: product.productName,
      productNameEn: product.productNameEn,
      picUrl: [pictureOf(product)],
      saleProductType: product.saleProductType,
      npoint: product.nPoint,
      quantity,
      price,
      point,
    })),
    totalNum: sumOf(lines, ({ quantity }) => quantity),
    totalAmount,
    totalPoint: sumOf(lines, ({ point, quantity }) => point * quantity),
    totalNpoint: sumOf(lines, ({ product, quantity }) => (product.nPoint ?? 0) * quantity),
    availableCashLimit,
    finalPrice: due,
    couponList: usable.map(({ coupon }) => ({
      ...couponRecordOf(coupon.plan, coupon.linkId),
      used: coupon === chosen?.coupon,
    })),
    giveSaleProductList: gifts.length ? gifts : null,
    supportDeposit: lines[0]?.product.saleProductType !== 'SPOT' || totalAmount >= DEPOSIT_MINIMUM,
  } satisfies HKPreOrderResult;
  return { result, savings, coupon: chosen?.coupon };
};
