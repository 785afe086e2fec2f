import { type ActionsOf, type RequestCallbacks, requestActions } from '@/store/kit/actions';
import type { CartCount, GiftCoupon } from './records';

export interface AddToCart extends RequestCallbacks {
  productId: number | string;
  /** 0 for stock, 2 for futures, otherwise the product's own type. */
  cartType: number;
  /** As it was typed. */
  num: number | string;
  /** False adds to what the cart holds. */
  isUpdate: boolean;
  spec?: number;
  storeId?: number;
  /** 3: from the card of a short video, whose id follows. */
  cartFromType?: number;
  cartFromTypeId?: number | string;
}

export interface ClaimCoupon extends RequestCallbacks<GiftCoupon | undefined> {
  /** Empty for the coupon of the Plus tip, which has a type instead. */
  chanelCode: string;
  type?: string;
}

export const cartActions = {
  ...requestActions<undefined, CartCount>()('cartProductSum'),
  ...requestActions<AddToCart>()('cartAddOrUpdateProductNum'),
};

/** Pages take this one from the product page's group. */
export const getGiveCoupon_requestStart = (params: ClaimCoupon) =>
  ({ type: 'getGiveCoupon_REQUEST_START', params }) as const;

export type CartAction = ActionsOf<typeof cartActions>;
