import type { HKAddressModel } from '@/appModules/hkShop/store/address/types';
import type { HKCoupon } from '@/appModules/hkShop/store/coupon/types';
import type {
  HKDeliveryBill,
  HKDeliveryCoupon,
  HKOrder,
  HKOrderProduct,
} from '@/appModules/hkShop/store/order/types';
import type { HKSaleProduct } from '@/appModules/hkShop/store/product/types';
import type { HKAccount } from '@/appModules/hkShop/store/session/types';
import type { Product } from '../shop';

export type Channel = 'SPOT' | 'FUTURE' | 'OVERSEA';

export type HkProduct = HKSaleProduct & {
  /** The mainland product whose bottle and wine it shares. */
  source: Product;
  saleProductType: Channel;
  productName: string;
  price: number;
  stock: number;
  giftIds?: number[];
};

export type CouponPlan = HKCoupon & {
  endTime: number;
  /** The products of a "special" coupon. */
  productIds?: number[];
  /** Anyone may claim it, once. */
  isOffered?: boolean;
  /** The code that activates it. */
  cdk?: string;
};

export interface OwnCoupon {
  linkId: number;
  plan: CouponPlan;
  isUsed?: boolean;
}

export interface OwnCode {
  id: number;
  code: string;
  productIds: number[];
  /** The most bottles that it buys, in one order. */
  bottles: number;
  endTime: number;
  isUsed?: boolean;
}

export interface Account {
  username: string;
  /** An account that was opened for a mainland member has none. */
  password?: string;
  nickName: string;
  profile: HKAccount & { accountRankType: string; point: number; availableCashLimit: number };
  addresses: HKAddressModel[];
  cart: { id: number; product: HkProduct; quantity: number }[];
  coupons: OwnCoupon[];
  codes: OwnCode[];
  /** Newest first, like orders and deposits. */
  wineCashLog: { increase: boolean; cash: number; source: string; createdTime: number }[];
  orders: Order[];
  deposits: Deposit[];
}

export type OrderLine = HKOrderProduct & { quantity: number; price: number };

export type Order = Omit<HKOrder, 'SaleProductList'> & {
  orderId: number;
  seriaNumber: string;
  encryptSeriaNumber: string;
  orderState: string;
  orderTime: number;
  factPrice: number;
  SaleProductList: OrderLine[];
  /** Given back when the order is cancelled. */
  couponLinkId?: number;
  codeId?: number;
  isDeleted?: boolean;
};

export type Bill = Omit<HKDeliveryBill, 'deliveryBillProducts'> & {
  deliveryId: number;
  deliveryState: string;
  depositFee: number;
  deliveryBillProducts: OrderLine[];
  /** The coupon that the collection has earned. */
  coupon?: HKDeliveryCoupon;
};

export type Deposit = Omit<HKOrder, 'SaleProductList' | 'deliveryBills'> & {
  depositId: number;
  finalFreeTime: number;
  SaleProductList: OrderLine[];
  deliveryBills: Bill[];
};

/** What one encrypted serial number pays: orders, or the fee of a collection. */
export interface Payable {
  account: Account;
  orders: Order[];
  bill?: Bill;
}
