import type {
  DeliveryCheckResult,
  DeliveryParams,
  DeliveryProduct,
  SelfGetDay,
} from '@/appModules/hkShop/store/deposit/types';
import type { HKDepositPayState, HKOrder } from '@/appModules/hkShop/store/order/types';
import { hkPickUpPoint } from '@/config/settings';
import { refuse } from '../routing';
import { grantCoupon } from './account';
import type { HkShop } from './HkShop';
import { deliveryOf } from './orders';
import { COLLECTION_COUPON } from './seed/coupons';
import type { Account, Bill, Deposit, OrderLine } from './types';
import { DAY, inDays, numberOf, sumOf } from './units';

const FEE_PER_MONTH = 7;
const POINTS_PER_DOLLAR = 10;

export const depositOf = (account: Account, id: unknown) =>
  account.deposits.find(({ depositId }) => depositId === Number(id)) ?? refuse('寄存单不存在');

const collectedOf = ({ deliveryBills }: Deposit, saleProductId: number) =>
  sumOf(
    deliveryBills
      .filter(bill => bill.deliveryState !== 'CANCELLED')
      .flatMap(bill => bill.deliveryBillProducts),
    line => (line.saleProductId === saleProductId ? line.quantity : 0),
  );

export const unpaidBillOf = (deposit: Deposit) =>
  deposit.deliveryBills.find(bill => bill.deliveryState === 'TO_BE_PAY');

export const depositRecordOf = (deposit: Deposit): HKOrder => {
  const SaleProductList = deposit.SaleProductList.map(line => ({
    ...line,
    depositQuantity: line.quantity,
    deliveryQuantity: collectedOf(deposit, line.saleProductId),
  }));
  const isEmpty =
    SaleProductList.every(line => line.deliveryQuantity === line.quantity) && !unpaidBillOf(deposit);
  return { ...deposit, SaleProductList, depositState: isEmpty ? 'COMPLETED' : 'DEPOSITING' };
};

const chosenLinesOf = (deposit: Deposit, products?: DeliveryProduct[] | null): OrderLine[] =>
  (products ?? []).map(({ saleProductId, num }) => {
    const line =
      deposit.SaleProductList.find(line => line.saleProductId === saleProductId) ??
      refuse('寄存单中没有该商品');
    const quantity = Number(num);
    if (!Number.isInteger(quantity) || quantity < 1) refuse('提货数量无效');
    if (quantity > line.quantity - collectedOf(deposit, saleProductId)) refuse('提货数量超过寄存数量');
    return { ...line, quantity, deliveryQuantity: quantity };
  });

/** After the free period every bottle costs a fee for each month begun. */
export const checkCollection = (deposit: Deposit, products?: DeliveryProduct[] | null) => {
  const lines = chosenLinesOf(deposit, products);
  const months = Math.max(Math.ceil((Date.now() - deposit.finalFreeTime) / (30 * DAY)), 0);
  const deliveryPrice = sumOf(lines, ({ quantity }) => quantity * months * FEE_PER_MONTH);
  return {
    isCharge: deliveryPrice > 0,
    deliveryPrice,
    deliveryPoint: deliveryPrice * POINTS_PER_DOLLAR,
    finalPrice: sumOf(lines, ({ price, quantity }) => price * quantity),
  } satisfies DeliveryCheckResult;
};

/** Writes an unpaid collection into the storage record. */
export const addBill = (hk: HkShop, account: Account, deposit: Deposit, params: DeliveryParams): Bill => {
  const { deliveryMode, name, mobilePhone } = params;
  const deliveryType = { SELF_GET: 'zt', SF_EXPRESS: 'sf', SM_EXPRESS: 'sm' }[
    deliveryMode ?? refuse('请选择配送方式')
  ];
  const delivery = deliveryOf(account, {
    deliveryType,
    addressId: params.addressId,
    realName: name,
    mobile: mobilePhone,
  });
  const deliveryId = hk.nextId();
  const bill: Bill = {
    deliveryId,
    deliveryNo: numberOf('TH', deliveryId, Date.now()),
    deliveryState: 'TO_BE_PAY',
    deliveryTime: Date.now(),
    deliveryMode,
    name: delivery.consignee,
    mobilePhone: delivery.mobilePhone,
    address: delivery.address ?? hkPickUpPoint.address,
    depositFee: params.depositFee ?? 0,
    depositPoint: params.depositPoint ?? 0,
    deliveryBillProducts: chosenLinesOf(deposit, params.deliveryProductVos),
  };
  bill.encryptDeliveryNo = hk.serialNumberFor({ account, orders: [], bill });
  deposit.deliveryBills.unshift(bill);
  return bill;
};

/** The last bottles complete their order, and a customer's first collection earns a coupon. */
export const completeBill = (hk: HkShop, account: Account, bill: Bill) => {
  if (bill.deliveryState !== 'TO_BE_PAY') return;
  bill.deliveryState = 'COMPLETED';
  const deposit = account.deposits.find(({ deliveryBills }) => deliveryBills.includes(bill));
  const order = account.orders.find(({ orderId }) => orderId === deposit?.orderId);
  if (deposit && order && depositRecordOf(deposit).depositState === 'COMPLETED')
    order.orderState = 'Complete';
  const plan = hk.coupons.find(({ id }) => id === COLLECTION_COUPON);
  if (!plan || account.coupons.some(coupon => coupon.plan === plan)) return;
  grantCoupon(hk, account, plan);
  const { fullReduction, maxFullReduction } = plan;
  bill.coupon = {
    fullReduction,
    maxFullReduction,
    title: '提货成功',
    content: '送您一张提货礼券',
    subContent: '已放入“我的代金券”',
  };
};

export const payStateOf = ({ deliveryState, coupon }: Bill): HKDepositPayState => ({
  paySuccess: deliveryState === 'COMPLETED',
  isSendDeliveryCoupon: !!coupon,
  coupon,
});

/** The next seven days; the pick-up point is closed at weekends, and Friday's last hours are booked up. */
export const pickUpDays = (): SelfGetDay[] =>
  [1, 2, 3, 4, 5, 6, 7].map(days => {
    const date = new Date(inDays(days));
    const weekday = date.getDay();
    const isOpen = weekday !== 0 && weekday !== 6;
    return {
      dateStr: `${date.getMonth() + 1}月${date.getDate()}日(周${'日一二三四五六'[weekday]})`,
      valid: isOpen,
      intervals: ['09:00-12:00', '14:00-16:00', '16:00-18:00'].map((timeStr, index) => ({
        timeStr,
        valid: isOpen && (weekday !== 5 || index < 2),
      })),
    };
  });
