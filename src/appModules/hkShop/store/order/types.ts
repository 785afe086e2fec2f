import type { HKApiResponse, Loose } from '@/store/api/records';
import type { HKSavings } from '../newOrder/types';
import type { LoginSubject } from '../session/types';

export type HKOrderProduct = { saleProductId: number } & Loose<{
  productName: string;
  productNameEn: string;
  picUrl: string;
  quantity: number;
  /** The bottles put into storage, and those collected from it. */
  depositQuantity: number;
  deliveryQuantity: number;
  unitName: string;
  freeGive: boolean;
  saleType: string;
  price: number;
  activitePrice: number;
  factPrice: number;
  nPoint: number;
  point: number;
}>;

/** One collection of stored wine. */
export type HKDeliveryBill = Loose<{
  deliveryId: number;
  deliveryNo: string;
  /** The number to pay the fee with. */
  encryptDeliveryNo: string;
  /** A `DepositOrderState`. */
  deliveryState: string;
  deliveryTime: number;
  deliveryMode: string;
  name: string;
  mobilePhone: string;
  address: string;
  depositFee: number;
  depositPoint: number;
  deliveryBillProducts: HKOrderProduct[];
}>;

/** An order, or with `depositId` a storage record; in lists and on the detail page. */
export type HKOrder = HKSavings &
  Pick<HKDeliveryBill, 'deliveryId' | 'deliveryState' | 'encryptDeliveryNo' | 'depositFee' | 'depositPoint'> &
  Loose<{
    orderId: number;
    /** Shown and merged; `encryptSeriaNumber` is the one to pay with. */
    seriaNumber: string;
    encryptSeriaNumber: string;
    orderState: string;
    /** "Future" or "Oversea"; absent for spot wine. */
    orderType: string;
    orderTime: number;
    payTime: number;
    /** When an unpaid order closes. */
    orderInvalidDate: number | string;
    /** Why the order can't be shown. */
    errorMsg: string;

    sumPrice: number;
    factPrice: number;
    nPoint: number;
    point: number;
    SaleProductList: HKOrderProduct[];
    accountOrderOrderInfoVos: HKOrderProduct[];

    consignee: string;
    mobilePhone: string;
    reserveTelephone: string;
    address: string;
    selfGet: boolean;
    orderSelfGetAddress: string;
    /** Waits for the customer to choose a delivery. */
    toConfirm: boolean;
    storageOrder: boolean;

    spellOrder: boolean;
    spellOrderState: string;
    canCancelSpell: boolean;
    leftSpellNum: number;

    depositId: number;
    depositNo: string;
    depositState: string;
    finalFreeTime: number;
    deliveryBills: HKDeliveryBill[];
  }>;

export interface HKOrderListParams {
  orderState: string;
  /** From 0. */
  page: number;
  size: number;
  spellOrder?: boolean;
  isStorageOrder?: boolean;
}

/** A coupon handed out for a collection. */
export type HKDeliveryCoupon = Loose<{
  fullReduction: number;
  maxFullReduction: number;
  title: string;
  content: string;
  subContent: string;
}>;

export type HKDepositPayState = Loose<{
  paySuccess: boolean;
  isSendDeliveryCoupon: boolean;
  coupon: HKDeliveryCoupon;
}>;

export type HKPaySuccessInfo = Loose<{
  payOrders: string;
  factPrice: number;
  deposit: boolean;
  selfGet: boolean;
  address: string;
  /** Who receives a delivery. */
  accountName: string;
  mobilePhone: string;
  /** Who collects or stores the wine. */
  realName: string;
  mobile: string;
  hideJFTipRow: boolean;
  loginSubject: LoginSubject;
}>;

export type JFShopAdvertise = Loose<{ pic: string; title: string; subTitle: string; h5Url: string }>;
export type JFShopPosition = Loose<{ advertiseLists: JFShopAdvertise[] }>;

/** `page` counts from 1, although the request counts from 0. */
export type HKOrderPage = HKApiResponse<HKOrder[]> & { page?: number };
