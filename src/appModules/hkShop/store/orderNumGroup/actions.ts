import type { HKApiResponse } from '@/store/api/records';
import { orderNumGroupTypes } from '../actionTypes';
import { creatorOf, startOf, type WithCallBack } from '../kit/creators';
import type { OrderNumGroup } from './types';

export const getUserOrderNumGroupActionStartCreate = startOf<
  WithCallBack<HKApiResponse<OrderNumGroup>> | undefined
>(orderNumGroupTypes);

/** Sets the count of the cart's badge without a request. */
export const updateShoppingCartNum = creatorOf<{ shoppingCartNum: number }>(
  orderNumGroupTypes.updateShoppingCartNum,
);
