import type { HKApiResponse } from '@/store/api/records';
import type { SaleProductType } from '../../constants/SaleProductType';
import {
  cartDataTypes,
  cartTapNumTypes,
  deleteProductsTypes,
  deleteSingleProductTypes,
  INITIAL_CART_DATA,
  productQuantityTypes,
  UPDATE_CART_MODEL,
} from '../actionTypes';
import { type CallbackPair, creatorOf, startOf, type Wrapped } from '../kit/creators';
import { phasesOf } from '../kit/phases';
import type { HKCartModel } from './HKCartModel';
import type { CartChange, CartQuery, HKCartRow } from './types';

/** `object` is the new number for the cart's badge. */
type Change = Wrapped<CartChange, HKApiResponse<number>>;
type Deletion = { cartType: SaleProductType } & CallbackPair<unknown>;

export const shoppingCartActions = {
  getCartDataStart: startOf<CartQuery & CallbackPair<HKCartRow[]>>(cartDataTypes),
  deleteSingleProductStart: startOf<Deletion & { id: number | string }>(deleteSingleProductTypes),
  /** `idList`: the rows' `shoppingCartId`s, joined by commas. */
  deleteProductsStart: startOf<Deletion & { idList: string }>(deleteProductsTypes),
  updateProductQuantityStart: startOf<Change>(productQuantityTypes),
  initialCartData: creatorOf<{ type: SaleProductType }>(INITIAL_CART_DATA),
  updateCartModel: creatorOf<{ cartModel: HKCartModel }>(UPDATE_CART_MODEL),
};

export const addProductToCartActionStartCreate = startOf<Change>({
  ...phasesOf('addProductToCart'),
  requsting: undefined,
});

export const requstCartTapNumActionStartCreate = startOf(cartTapNumTypes);
/** Makes the cart open on its first tab that has rows. */
export const requstUpDataCartTapInitialPageActionCreate = creatorOf(cartTapNumTypes.UpDataCartTapInitialPage);
