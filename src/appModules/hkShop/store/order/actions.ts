import type { HKApiResponse } from '@/store/api/records';
import { orderInfoTypes, orderListTypes } from '../actionTypes';
import { creatorOf, startOf, type WithCallBack } from '../kit/creators';
import { upperPhasesOf } from '../kit/phases';
import type {
  HKDepositPayState,
  HKOrder,
  HKOrderListParams,
  HKPaySuccessInfo,
  JFShopPosition,
} from './types';

type Id = number | string;

/** `callBack` gets "操作成功" or "操作失败". */
export const orderListDataActionStartCreate = startOf<HKOrderListParams & WithCallBack<string>>(
  orderListTypes,
);
/** With `keepRows`, as for pull-to-refresh, the rows stay until the first page replaces them. */
export const orderListDataActionResetCreate = creatorOf<{ keepRows?: boolean } | undefined>(
  orderListTypes.reset,
);

/** The customer's newest orders, for the caller alone: the store keeps the list that is on screen. */
export const getNewestOrdersStart = startOf<
  Pick<HKOrderListParams, 'size' | 'spellOrder'> & WithCallBack<HKApiResponse<HKOrder[]>>
>({ start: 'getNewestOrders_START' });

/** The order goes to the page alone, not to the store. For a storage record `orderId` is its `depositId`. */
export const orderInfoDataActionStartCreate = startOf<{
  orderId: Id;
  isStorageOrder?: boolean;
  requstingCallBack?: () => void;
  successCallBack?: (order: HKOrder) => void;
  errorCallBack?: (error: { errorMsg: string }) => void;
}>({ start: orderInfoTypes.start });

/** `operation` is "cancel", "delete" or "complete". */
export const editOrderStartCreater = startOf<{ id: Id; operation: string } & WithCallBack<HKApiResponse>>(
  upperPhasesOf('Edit_ORDER'),
);

/** `object` is the `OrderState`, or for a storage fee its `HKDepositPayState`. */
export const getOrderStateStartCreater = startOf<
  { orderId?: Id; isDepositOrderPay?: boolean; encryptSeriaNumber?: string } & WithCallBack<
    HKApiResponse<string | HKDepositPayState>
  >
>(upperPhasesOf('getOrderState'));

export interface ResultCallbacks<Body> {
  beforeCallBack?: () => void;
  successCallBack?: (body: Body) => void;
  failCallBack?: (error: HKApiResponse) => void;
}

export const getPaySuccessInfoStartCreater = startOf<{ orderId: Id } & ResultCallbacks<HKPaySuccessInfo>>({
  start: 'getPaySuccessInfo_START',
});

export const getJFShopRecommendProductListForHKPaySuccessStartCreater = startOf<
  ResultCallbacks<JFShopPosition[]>
>({
  start: 'getJFShopRecommendProductListForHKPaySuccess_START',
});
