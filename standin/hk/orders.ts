import type { HKOrderParams, HKSavings } from '@/appModules/hkShop/store/newOrder/types';
import type { HKOrder } from '@/appModules/hkShop/store/order/types';
import { hkPickUpPoint } from '@/config/settings';
import { refuse } from '../routing';
import { addressOf, changeWineCash } from './account';
import type { HkShop } from './HkShop';
import { PROMOTION_NAME, pictureOf } from './offers';
import { amountOf, type Line } from './pricing';
import { countSpending } from './ranks';
import type { Account, Deposit, Order } from './types';
import { cents, DAY, inDays, isPhoneNumber, numberOf, sumOf } from './units';

/** Door delivery is offered above this amount. */
export const DOOR_DELIVERY_MINIMUM = 2000;

const orderTypes = { SPOT: null, FUTURE: 'Future', OVERSEA: 'Oversea' };

/** Who gets the wine, and where. */
export const deliveryOf = (
  account: Account,
  {
    deliveryType,
    addressId,
    realName,
    mobile,
  }: Pick<HKOrderParams, 'deliveryType' | 'addressId' | 'realName' | 'mobile'>,
): HKOrder => {
  if (deliveryType === 'sf' || deliveryType === 'sm') {
    const { accountName, mobilePhone, postalAddress } = addressOf(account, addressId);
    return {
      consignee: accountName,
      mobilePhone,
      address: postalAddress,
      selfGet: false,
      storageOrder: false,
    };
  }
  if (deliveryType !== 'zt' && deliveryType !== 'st') refuse('请选择配送方式');
  if (!realName) refuse('请输入收货人');
  if (!isPhoneNumber(mobile)) refuse('手机号码有误');
  account.profile.selfGetGoodsInfo = { realName, mobile };
  const selfGet = deliveryType === 'zt';
  return {
    consignee: realName,
    mobilePhone: mobile,
    address: null,
    selfGet,
    storageOrder: !selfGet,
    orderSelfGetAddress: selfGet ? hkPickUpPoint.id : null,
  };
};

/** Writes an unpaid order into the customer's list. */
export const addOrder = (
  hk: HkShop,
  account: Account,
  lines: Line[],
  savings: HKSavings,
  delivery: HKOrder,
  orderTime = Date.now(),
): Order => {
  const orderId = hk.nextId();
  const { activiteSave, couponSave, feedbackCashSave, wineCashSave } = savings;
  const orders: Order[] = [];
  const order: Order = {
    activiteSave: 0,
    couponSave: 0,
    feedbackCashSave: 0,
    wineCashSave: 0,
    ...savings,
    ...delivery,
    orderId,
    seriaNumber: numberOf('HK', orderId, orderTime),
    encryptSeriaNumber: hk.serialNumberFor({ account, orders }),
    orderState: 'NotPay',
    orderType: orderTypes[lines[0]?.product.saleProductType ?? 'SPOT'],
    orderTime,
    orderInvalidDate: orderTime + DAY,
    vipSave: sumOf(lines, ({ rankSave, quantity }) => rankSave * quantity),
    vipSaveName: `${account.profile.accountRankName}优惠`,
    activiteSaveName: PROMOTION_NAME,
    feedbackCashSaveName: '老客户回馈',
    sumPrice: sumOf(lines, ({ price, quantity }) => price * quantity),
    factPrice: cents(
      amountOf(lines) -
        sumOf([activiteSave, couponSave, feedbackCashSave, wineCashSave], saved => saved ?? 0),
    ),
    nPoint: sumOf(lines, ({ product, quantity }) => (product.nPoint ?? 0) * quantity),
    point: sumOf(lines, ({ point, quantity }) => point * quantity),
    SaleProductList: lines.map(({ product, quantity, price, rankSave, point, isGift }) => ({
      saleProductId: product.id,
      productName: product.productName,
      productNameEn: product.productNameEn,
      picUrl: pictureOf(product),
      unitName: product.source.bundle ? '套' : product.source.wine ? '瓶' : '件',
      saleType: product.nPoint ? product.saleType : 'pr',
      nPoint: product.nPoint,
      freeGive: !!isGift,
      factPrice: cents(price - rankSave),
      quantity,
      price,
      point,
    })),
  };
  orders.push(order);
  account.orders.unshift(order);
  return order;
};

/** Closes an unpaid order and returns its stock, coupon, code, wine cash and points. */
export const closeOrder = (hk: HkShop, account: Account, order: Order, orderState: string) => {
  order.orderState = orderState;
  if (order.spellOrder) Object.assign(order, { spellOrderState: 'cancel', canCancelSpell: false });
  for (const { saleProductId, quantity } of order.SaleProductList)
    hk.product(saleProductId).stock += quantity;
  for (const coupon of account.coupons) if (coupon.linkId === order.couponLinkId) coupon.isUsed = false;
  for (const code of account.codes) if (code.id === order.codeId) code.isUsed = false;
  changeWineCash(account, order.wineCashSave ?? 0, '订单取消退回');
  account.profile.point += order.nPoint ?? 0;
  account.profile.availableCashLimit += order.feedbackCashSave ?? 0;
};

export const payOrder = (hk: HkShop, account: Account, order: Order) => {
  if (order.orderState !== 'NotPay') return;
  Object.assign(order, { orderState: 'Paid', payTime: Date.now() });
  account.profile.point += order.point ?? 0;
  countSpending(account, order.factPrice);
  if (order.spellOrder) joinGroup(hk, order);
  if (order.storageOrder && order.spellOrderState !== 'waiting') storeOrder(hk, account, order);
};

/** Half a case completes a group that is under way, or starts one. */
const joinGroup = (hk: HkShop, order: Order) => {
  const product = hk.product(order.SaleProductList[0]?.saleProductId);
  const isComplete = !!product.spelling;
  product.spelling = !isComplete;
  if (isComplete) Object.assign(order, { spellOrderState: 'success', leftSpellNum: 0 });
  order.canCancelSpell = !isComplete;
};

/** The customer's orders; those that weren't paid in time have lapsed. */
export const ordersOf = (hk: HkShop, account: Account) => {
  for (const order of account.orders)
    if (order.orderState === 'NotPay' && Number(order.orderInvalidDate) < Date.now())
      closeOrder(hk, account, order, 'Invalid');
  return account.orders.filter(order => !order.isDeleted);
};

export const orderOf = (hk: HkShop, account: Account, id: unknown) =>
  ordersOf(hk, account).find(order => order.orderId === Number(id)) ?? refuse('订单不存在');

/** Also an order that is no longer listed, as long as a storage record links to it. */
export const readableOrder = (hk: HkShop, account: Account, id: unknown) =>
  account.orders.find(
    order =>
      order.orderId === Number(id) && account.deposits.some(({ orderId }) => orderId === order.orderId),
  ) ?? orderOf(hk, account, id);

/** The order's list, besides the list of all orders. */
export const listNameOf = ({ orderState, toConfirm }: Order) => {
  if (toConfirm) return 'ToConfirm';
  return orderState === 'PaidNotCompleted' ? 'Paid' : orderState;
};

export const storeOrder = (hk: HkShop, account: Account, order: Order, finalFreeTime = inDays(365)) => {
  const depositId = hk.nextId();
  order.storageOrder = true;
  const { isDeleted: _, ...record } = structuredClone(order);
  const deposit: Deposit = {
    ...record,
    orderState: 'Deposit',
    depositId,
    depositNo: numberOf('JC', depositId, order.orderTime),
    finalFreeTime,
    deliveryBills: [],
  };
  account.deposits.unshift(deposit);
  return deposit;
};
