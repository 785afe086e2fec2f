import type { HKApiResponse } from '@/store/api/records';
import { phasesOf } from '../kit/phases';

/** The account's counts as the server sends them; a missing one is 0. */
export interface OrderNumGroup {
  CartNum?: number;
  SpellNum?: number;
  CodeNum?: number;
  CouponNum?: number;
  ToConfirm?: number;
  ToConfirmFutureNum?: number;
  ToConfirmOverseaNum?: number;
  NotPay?: number;
  Paid?: number;
  Shipped?: number;
  Complete?: number;
  Cancelled?: number;
  Invalid?: number;
  RevokeOrder?: number;
  PaidExceptionOrder?: number;
  /** The one that begins with a small letter. */
  depositNum?: number;
}

type Reply = HKApiResponse<OrderNumGroup>;

export const getUserOrderNumGroupActionTypes = {
  ...phasesOf('getUserOrderNumGroup'),
  updateShoppingCartNum: 'UPDATE_SHOPPING_CART_NUM',
} as const;
const types = getUserOrderNumGroupActionTypes;

export const getUserOrderNumGroupActionStartCreate = (params?: { callBack?: (reply: Reply) => void }) => ({
  type: types.start,
  subApp: 'hkShop' as const,
  params,
});
export const getUserOrderNumGroupActionRequstingCreate = () => ({ type: types.requsting });
export const getUserOrderNumGroupActionSuccessCreate = (params: Reply) => ({ type: types.success, params });
export const getUserOrderNumGroupActionErrorCreate = (params: string) => ({ type: types.error, params });
/** Sets the count of the cart's badge without a request. */
export const updateShoppingCartNum = (params: { shoppingCartNum: number }) => ({
  type: types.updateShoppingCartNum,
  params,
});

export type OrderNumGroupAction = ReturnType<
  | typeof getUserOrderNumGroupActionStartCreate
  | typeof getUserOrderNumGroupActionRequstingCreate
  | typeof getUserOrderNumGroupActionSuccessCreate
  | typeof getUserOrderNumGroupActionErrorCreate
  | typeof updateShoppingCartNum
>;
