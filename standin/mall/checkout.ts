import type { AddressModel } from '@/store/address/records';
import { refuse } from '../routing';
import { perShop, type Shop } from '../shop';
import { type Coupon, savingOf } from './coupons';
import { daysAgo } from './seed/dates';
import type { CartLine, Member, Order } from './seed/members';
import { channels, type Product } from './seed/products';

export const FREE_DELIVERY_FROM = 500;
const DELIVERY = 20;
/** What the customs allow in one order, as the product pages say. */
const CROSS_BORDER_LIMIT = 5000;
/** A year as a Plus member. */
export const PLUS_FEE = 298;

/** Comes with wines on promotion: free from this many bottles on, and for a small price in the cart. */
export const extra = { productId: 2006, freeFrom: 2, addOnPrice: 58 };
const extraLine = (price: number): CartLine => ({
  productId: extra.productId,
  quantity: 1,
  spec: 1,
  price,
  isExtra: true,
});
export const addOnLine = () => extraLine(extra.addOnPrice);

/** A row of a cart or an order with what one pack of it costs this member. */
export interface PricedLine extends CartLine {
  product: Product;
  price: number;
  points: number;
}

interface Bill {
  goods: number;
  delivery: number;
  /** What the coupon takes off. */
  off: number;
  wineCoupon: number;
  plusFee: number;
  total: number;
  points: number;
}

/** Cart rows that aren't selected. */
const unselectedLines = perShop(() => new WeakSet<CartLine>());

export const choose = (shop: Shop, line: CartLine, isChosen: boolean) =>
  unselectedLines(shop)[isChosen ? 'delete' : 'add'](line);

const isPromoted = (shop: Shop, { productId, isExtra }: CartLine) =>
  !isExtra && !!shop.product(productId)?.promotionPrice;

/** The rows of the cart that will be bought. What can't be sold won't, nor an extra without its wine. */
export const chosenLines = (shop: Shop, { cart }: Member): CartLine[] => {
  const chosen = cart.filter(
    line =>
      !unselectedLines(shop).has(line) &&
      !purchaseError(shop.product(line.productId), line.quantity, line.spec),
  );
  return canAddExtra(shop, chosen) ? chosen : chosen.filter(({ isExtra }) => !isExtra);
};

export const canAddExtra = (shop: Shop, lines: CartLine[]) => lines.some(line => isPromoted(shop, line));

/** The free gift for these rows, if they earn one. */
export const giftFor = (shop: Shop, lines: CartLine[]): CartLine[] => {
  const promoted = lines.filter(line => isPromoted(shop, line));
  const bottles = promoted.reduce((sum, { quantity, spec }) => sum + quantity * spec, 0);
  return bottles >= extra.freeFrom ? [extraLine(0)] : [];
};

/** `code` is an invitation that lowers the price of its product. */
export const priced = (
  shop: Shop,
  member: Pick<Member, 'isPlus'>,
  lines: CartLine[],
  code?: string,
): PricedLine[] =>
  lines.map(line => {
    const product = shop.product(line.productId) ?? refuse('商品不存在');
    const price = line.price ?? packPrice(product, line.spec, member, code);
    return { ...line, product, price, points: (!line.isExtra && product.points) || 0 };
  });

const packPrice = (product: Product, spec: number, { isPlus }: Pick<Member, 'isPlus'>, code?: string) => {
  const { price, promotionPrice = price, plusPrice = price, inviteCode, packs } = product;
  const pack = packs?.find(({ bottles }) => bottles === spec);
  if (pack) return pack.price;
  const invited = code && inviteCode?.code === code ? inviteCode.price : price;
  return spec * Math.min(price, promotionPrice, invited, isPlus ? plusPrice : price);
};

/** Why this quantity can't be sold, if it can't. `code` is an invite code. */
export const purchaseError = (
  product: Product | undefined,
  quantity: number,
  spec: number,
  code?: string,
) => {
  if (!product) return '商品不存在';
  const { published, stock, inviteCode, twiceBuyCode } = product;
  const bottles = quantity * spec;
  if (!published) return '商品已下架';
  if (!(bottles > 0 && Number.isInteger(bottles))) return '请输入购买数量';
  if (bottles > stock) return stock ? '库存不足' : '已售罄';
  if (twiceBuyCode && twiceBuyCode.code !== code) return '需凭邀请码购买';
  const limit =
    twiceBuyCode?.bottles ?? (code && inviteCode?.code === code ? inviteCode.limit : product.limit);
  return limit && bottles > limit ? `该次限购数量${limit}` : undefined;
};

export const billOf = (
  lines: PricedLine[],
  {
    coupon,
    opensPlus,
    wineCoupon: offered = 0,
  }: Partial<Pick<Purchase, 'coupon' | 'opensPlus' | 'wineCoupon'>> = {},
): Bill => {
  const sum = (field: 'price' | 'points') =>
    lines.reduce((total, line) => total + line[field] * line.quantity, 0);
  const goods = sum('price');
  const off = coupon ? savingOf(coupon, lines) : 0;
  const points = sum('points');
  const delivery = deliveryFee(goods);
  const wineCoupon = Math.min(offered, goods - off);
  const plusFee = opensPlus ? PLUS_FEE : 0;
  const total = goods + delivery - off - wineCoupon + plusFee;
  return { goods, delivery, off, wineCoupon, plusFee, total, points };
};

/** What the product pages promise: a point for each yuan that the wines cost. */
export const earnedPoints = (shop: Shop, member: Member, { lines }: Order) =>
  Math.floor(billOf(priced(shop, member, lines)).goods);

export const deliveryFee = (goods: number) => (goods >= FREE_DELIVERY_FROM || goods === 0 ? 0 : DELIVERY);

/** The coupons that these goods allow, the best first. */
export const useableCoupons = ({ coupons }: Member, lines: PricedLine[]): Coupon[] =>
  coupons
    .filter(coupon => coupon.state === 'useable' && savingOf(coupon, lines) > 0)
    .sort((a, b) => savingOf(b, lines) - savingOf(a, lines));

export interface Purchase {
  lines: PricedLine[];
  /** The buyer becomes a Plus member with it and pays Plus prices. */
  opensPlus: boolean;
  address?: AddressModel;
  coupon?: Coupon;
  /** At most as many wine coupons are spent, in yuan. */
  wineCoupon?: number;
  /** An invitation to buy. */
  code?: string;
}

/** Reduces the stock. An order that costs only points is paid at once. */
export const placeOrder = (shop: Shop, member: Member, purchase: Purchase): Order => {
  const { lines, opensPlus, coupon, code } = purchase;
  const { AddressString } = purchase.address ?? refuse('请先添加收货地址');
  if (lines.length === 0) refuse('请选择要购买的商品');
  for (const { product, quantity, spec } of lines) {
    const reason = purchaseError(product, quantity, spec, code);
    if (reason) refuse(`${product.name}：${reason}`);
  }
  const { total, points, wineCoupon } = billOf(lines, purchase);
  if (points > member.points) refuse('积分不足');
  const imported = billOf(lines.filter(({ product }) => product.type === channels.crossBorder)).goods;
  if (imported > CROSS_BORDER_LIMIT) refuse(`跨境商品单笔限额${CROSS_BORDER_LIMIT}元，请减少数量`);

  for (const { product, quantity, spec } of lines) product.stock -= quantity * spec;
  member.points -= points;
  member.wineCoupon -= wineCoupon;
  if (coupon) coupon.state = 'used';

  const id = Math.max(90_100, ...shop.members.flatMap(({ orders }) => orders.map(order => order.id))) + 1;
  const order: Order = {
    id,
    no: `M2026000${id}`,
    state: total ? 'REQUIRE_PAYING' : 'DELIVERING_GOODS',
    lines: lines.map(({ product: _, points: __, ...line }) => line),
    total,
    points,
    coupon,
    wineCoupon,
    opensPlus,
    time: daysAgo(0),
    address: AddressString,
  };
  member.orders.unshift(order);
  return order;
};

export const ownOrder = ({ orders }: Member, id?: string | number): Order | undefined =>
  orders.find(order => order.id === Number(id));

/** The goods have arrived, which earns their points. */
export const receiveOrder = (shop: Shop, member: Member, order?: Order) => {
  if (order?.state !== 'RECEIVING_GOODS') return refuse('订单不在待收货状态');
  order.state = 'FINISH';
  member.points += earnedPoints(shop, member, order);
};

/** Returns the stock, points and coupons of an unpaid order. */
export const cancelOrder = (shop: Shop, member: Member, order: Order) => {
  if (order.state !== 'REQUIRE_PAYING') refuse('订单已无法取消');
  order.state = 'CANCELLED';
  member.points += order.points ?? 0;
  member.wineCoupon += order.wineCoupon ?? 0;
  if (order.coupon) order.coupon.state = 'useable';
  for (const { productId, quantity, spec } of order.lines) {
    const product = shop.product(productId);
    if (product) product.stock += quantity * spec;
  }
};
