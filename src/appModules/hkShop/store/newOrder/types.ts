import type { Loose } from '@/store/api/records';
import type { SaleProductType } from '../../constants/SaleProductType';
import type { HKCoupon } from '../coupon/types';
import type { HKGiveSaleProduct } from '../product/types';

/** A line of an order that isn't placed yet. `id` is the sale product's. */
export type HKPreOrderLine = { id: number; quantity: number } & Loose<{
  shoppingCartId: number;
  productName: string;
  productNameEn: string;
  picUrl: string[];
  saleProductType: string;
  price: number;
  npoint: number;
  point: number;
}>;

/** What is to be priced. */
export interface HKPreOrder {
  addOrderType: 'cart' | 'present';
  /** The ids of cart rows, or for "present" (buy now) the id of the sale product. */
  productIdList: number[];
  /** Buy now only. */
  quantity?: number;
  cartType?: string;
  isPurchaseWithCode?: boolean;
  spellOrder?: boolean;
  couponLinkIdList?: number[];
  autoSelectCoupon?: boolean;
  wineCash?: number;
}

export type HKSavings = Loose<{
  activiteSave: number;
  activiteSaveName: string;
  vipSave: number;
  vipSaveName: string;
  couponSave: number;
  feedbackCashSave: number;
  feedbackCashSaveName: string;
  /** May be less than the wine cash that was asked for. */
  wineCashSave: number;
}>;

export type HKPreOrderResult = HKSavings &
  Loose<{
    list: HKPreOrderLine[];
    totalNum: number;
    totalAmount: number;
    /** The points earned and the points spent. */
    totalPoint: number;
    totalNpoint: number;
    availableCashLimit: number;
    finalPrice: number;
    couponList: HKCoupon[];
    /** The customer chooses one of them. */
    giveSaleProductList: HKGiveSaleProduct[];
    supportDeposit: boolean;
  }>;

export type HKOrderParams = Loose<{
  accountRemark: string;
  addressId: number | string;
  email: string;
  realName: string;
  mobile: string;
  selfGet: boolean;
  /** The id of the pick-up point. */
  orderSelfGetAddress: string;
  deliveryType: string;
  wineCash: number;
  couponLinkIdList: number[];
  spellOrder: boolean;
  /** {the gift's id: 1} */
  giveSaleProductMap: Record<string, number>;
}>;

/** Each id in `shoppingCartIdStr` is followed by a comma. */
export type HKCartOrderParams = HKOrderParams & { shoppingCartIdStr: string };

export type HKBuyNowParams = HKOrderParams & { saleProductIdStr: string; quantityStr: string; code?: string };

/** The response of operations without an envelope: `operator` is true on success. */
export type HKOperatorReply = Loose<{ operator: boolean; errorMsg: string }>;

export type HKAddOrderReply = HKOperatorReply &
  Loose<{
    id: number[] | string;
    /** Encrypted: the number to pay with. */
    seriaNumbers: string;
    factPrice: number;
    npoint: number;
    orderType: string;
  }>;

/** The codes 103, 105 and 115 mean that the order is paid already. */
export type HKOrderValidationReply = HKOperatorReply & Loose<{ code: number }>;

export interface CheckCodeParams {
  productId: number | string;
  code: string;
  /** The bottles to buy with the code. */
  quota: number;
}

/** What the product page or the cart hands to checkout. */
export interface EditOrderModel {
  cartType: SaleProductType;
  /** A text with two decimals. */
  totalPrice: number | string;
  productQuantity: number;
  productList: HKPreOrderLine[];
}
