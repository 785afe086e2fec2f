import type { HKApiResponse } from '@/store/api/records';
import { pairStartOf, startOf, type WithCallBack } from '../kit/creators';
import { upperPhasesOf } from '../kit/phases';
import type { Serial } from '../payment/types';
import type {
  CheckCodeParams,
  HKAddOrderReply,
  HKBuyNowParams,
  HKCartOrderParams,
  HKOrderValidationReply,
  HKPreOrder,
  HKPreOrderResult,
} from './types';

export const getPrivilegePreOrderResultStartCreator = pairStartOf<
  HKPreOrder,
  HKApiResponse<HKPreOrderResult>
>(upperPhasesOf('GET_PRIVILEGE_PRE_ORDER_RESULT'));

export const addOrderStart = startOf<HKCartOrderParams & WithCallBack<HKAddOrderReply>>(
  upperPhasesOf('ADD_ORDER'),
);

export const addOrderNowStart = startOf<HKBuyNowParams & WithCallBack<HKAddOrderReply>>(
  upperPhasesOf('ADD_ORDER_NOW'),
);

export const checkOrderValidationStart = startOf<Serial & WithCallBack<HKOrderValidationReply>>(
  upperPhasesOf('CHECK_ORDER_VALIDATION', 'CHECKING_ORDER_VALIDATION'),
);

export const checkCodeStartCreater = startOf<CheckCodeParams & WithCallBack<HKApiResponse>>(
  upperPhasesOf('checkCode_ORDER'),
);

/** Buy again: puts an order's wines into the cart. */
export const addShoppingCartByOrderStartCreater = startOf<
  { orderId: number | string } & WithCallBack<HKApiResponse>
>(upperPhasesOf('addShoppingCartByOrder_ORDER'));
