import type {
  HKAddOrderReply,
  HKBuyNowParams,
  HKCartOrderParams,
  HKSavings,
} from '@/appModules/hkShop/store/newOrder/types';
import type { HKGiveSaleProduct } from '@/appModules/hkShop/store/product/types';
import { refuse } from '../../routing';
import { changeWineCash, checkedCode } from '../account';
import type { HkShop } from '../HkShop';
import { addOrder, DOOR_DELIVERY_MINIMUM, deliveryOf, payOrder } from '../orders';
import { amountOf, type Line, linesOf, type Purchase, priceOrder } from '../pricing';
import { type AccountRequest, bareOperator, hkAccountApi } from '../routing';
import type { Order } from '../types';
import { cents, isEmail } from '../units';

interface PricingBody {
  addOrderType: string;
  ids?: number[];
  quantity?: number;
  codeBuy?: boolean;
  spellOrder?: boolean;
  couponlinkId?: number[];
  autoSelectCoupon?: boolean;
  wineCash?: number;
}

type OrderBody = Partial<HKCartOrderParams & HKBuyNowParams> & { couponId?: number[] };

const price = ({ hk, account, body }: AccountRequest<PricingBody>) => {
  const { ids = [], quantity, codeBuy, spellOrder } = body;
  const purchase =
    body.addOrderType === 'cart'
      ? { cartIds: ids }
      : { productId: ids[0], quantity, withCode: codeBuy, isHalfCase: spellOrder };
  return priceOrder(hk, account, linesOf(hk, account, purchase), {
    ...body,
    couponLinkIds: body.couponlinkId,
  }).result;
};

/** Shares the savings out by each part's amount; the last part takes what rounding leaves. */
const sharedOut = (savings: Record<string, number>, parts: Line[][]): HKSavings[] => {
  const left = { ...savings };
  return parts.map((lines, index) => {
    const share =
      index === parts.length - 1 ? 1 : amountOf(lines) / (amountOf(parts.slice(index).flat()) || 1);
    return Object.fromEntries(
      Object.entries(left).map(([name, amount]) => {
        left[name] = cents(amount - cents(amount * share));
        return [name, cents(amount * share)];
      }),
    );
  });
};

const chosenGift = (
  hk: HkShop,
  offered: HKGiveSaleProduct[] | null,
  choice: OrderBody['giveSaleProductMap'],
): Line[] => {
  const [id] = Object.keys(choice ?? {});
  if (!offered && !id) return [];
  const gift =
    offered?.find(gift => gift.id === Number(id)) ?? refuse(id ? '所选赠品已失效' : '请先选择赠品');
  return [{ product: hk.product(gift.id), quantity: 1, price: 0, rankSave: 0, point: 0, isGift: true }];
};

const placeOrder = (
  { hk, account, body }: AccountRequest<OrderBody>,
  purchase: Purchase,
): HKAddOrderReply => {
  const lines = linesOf(hk, account, purchase);
  const [{ product, quantity }] = lines as [Line];
  const isFutures = product.saleProductType === 'FUTURE';
  const code = purchase.withCode ? checkedCode(account, body.code, product.id, quantity) : undefined;
  const { result, savings, coupon } = priceOrder(hk, account, lines, {
    couponLinkIds: body.couponId,
    wineCash: body.wineCash,
  });
  const gift = chosenGift(hk, result.giveSaleProductList, body.giveSaleProductMap);
  if (result.wineCashSave !== (Number(body.wineCash) || 0)) refuse('红酒券金额已变更，请重新确认');
  if (result.totalNpoint > account.profile.point) refuse('积分不足');
  if (isFutures && !isEmail(body.email)) refuse('请输入正确的电子邮箱');
  if (body.deliveryType === 'st' && !result.supportDeposit) refuse('该订单不支持寄存');
  if (body.deliveryType === 'sm' && result.finalPrice <= DOOR_DELIVERY_MINIMUM)
    refuse('订单金额未达到上门配送标准');
  const delivery = deliveryOf(account, body);

  for (const line of [...lines, ...gift]) line.product.stock -= line.quantity;
  account.cart = account.cart.filter(row => !lines.some(({ cartId }) => cartId === row.id));
  if (coupon) coupon.isUsed = true;
  if (code) code.isUsed = true;
  changeWineCash(account, -result.wineCashSave, '购酒抵扣');
  account.profile.point -= result.totalNpoint;
  account.profile.availableCashLimit -= result.feedbackCashSave;

  // Futures arrive one by one, so each wine gets an order of its own.
  const parts = isFutures ? lines.map(line => [line]) : [[...lines, ...gift]];
  const shares = sharedOut(savings, parts);
  const orders = parts.map((part, index) => addOrder(hk, account, part, shares[index] ?? {}, delivery));
  const [first] = orders as [Order];
  Object.assign(first, { couponLinkId: coupon?.linkId, codeId: code?.id });
  if (purchase.isHalfCase)
    Object.assign(first, { spellOrder: true, spellOrderState: 'waiting', leftSpellNum: quantity });
  if (!result.finalPrice) for (const order of orders) payOrder(hk, account, order);

  return {
    operator: true,
    id: orders.map(order => order.orderId),
    seriaNumbers: hk.serialNumberFor({ account, orders }),
    factPrice: result.finalPrice,
    npoint: result.totalNpoint,
  };
};

export default [
  hkAccountApi('POST', '/web/order/getSureOrderSaleProductResult', price),
  hkAccountApi<OrderBody>(
    'POST',
    '/web/order/addOrder/v1',
    request =>
      placeOrder(request, { cartIds: (request.body.shoppingCartIdStr ?? '').split(',').filter(Boolean) }),
    bareOperator,
  ),
  hkAccountApi<OrderBody>(
    'POST',
    '/web/order/addOrderNow/v1',
    request => {
      const { saleProductIdStr, quantityStr, code, spellOrder } = request.body;
      return placeOrder(request, {
        productId: saleProductIdStr,
        quantity: quantityStr,
        withCode: !!code,
        isHalfCase: !!spellOrder,
      });
    },
    bareOperator,
  ),
];
