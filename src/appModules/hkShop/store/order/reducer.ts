import { LoadDataStateCode } from '../../constants/LoadDataStateCode';
import { orderInfoTypes, orderListTypes } from '../actionTypes';
import type { Phase } from '../kit/phases';
import { objectOf } from '../kit/replies';
import { appended, firstPage, inState, loaded, pagedSlice, progressOf, reducerOf } from '../kit/slices';
import type { HKOrder, HKOrderPage } from './types';

const { RefreshToGetMore, NetworkError, NoData } = LoadDataStateCode;
const noOrders = firstPage<HKOrder>(0);

export const orderListDataStore = pagedSlice(
  orderListTypes,
  noOrders,
  (slice, body: HKOrderPage) => {
    const orders = objectOf(body);
    if (!Array.isArray(orders)) return inState(NetworkError);
    // The request counts pages from 0, the response from 1.
    const ResultData = Number(body.page) === 1 ? [] : slice.ResultData;
    return orders.length ? appended({ ...slice, ResultData }, orders) : { ...inState(NoData), ResultData };
  },
  {
    [orderListTypes.reset]: ({ ResultData }, { params }: { params?: { keepRows?: boolean } }) =>
      params?.keepRows ? { ...noOrders, ResultData } : noOrders,
  },
);

/** No flow fills it: a detail page holds its order itself. */
export const orderInfoDataStore = reducerOf(
  { loadDataStateCode: null as LoadDataStateCode | null, ResultData: {} as HKOrder },
  {
    ...progressOf(orderInfoTypes),
    [orderInfoTypes.success]: (_, { res }: Phase<HKOrder>) =>
      res.orderId && res.orderState && !res.errorMsg ? loaded(res) : inState(RefreshToGetMore),
  },
);
