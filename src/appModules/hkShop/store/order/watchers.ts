import { OrderState } from '@/constants/hkOrders';
import type { Reply } from '@/store/api/httpClient';
import type { HKApiResponse } from '@/store/api/records';
import { hkAPI } from '../api/hkAPI';
import { flow, needsList, netError, type Outcome, toCallBack } from '../kit/flow';
import { objectOf } from '../kit/replies';
import * as actions from './actions';
import type { HKDepositPayState, HKOrder } from './types';

const refresh = hkAPI;

const getOrder = async (orderId: number | string, isStorageOrder?: boolean): Promise<Reply<HKOrder>> => {
  if (!isStorageOrder) return hkAPI.getOrderInfo(orderId);
  const reply = await hkAPI.getDepositOrderInfoById(orderId);
  const record = reply.data?.object;
  return { ...reply, data: record && { ...record, orderState: record.depositState } } as Reply<HKOrder>;
};

const afterPayment = {
  refresh,
  beforeSend: ({ params }: { params: actions.ResultCallbacks<never> }) => params.beforeCallBack?.(),
  report: <Body>({ params }: { params: actions.ResultCallbacks<NoInfer<Body>> }, outcome: Outcome<Body>) =>
    outcome.error === undefined
      ? params.successCallBack?.(outcome.body)
      : params.failCallBack?.(netError(outcome.error)),
};

export const orderWatchers = [
  flow(
    actions.orderListDataActionStartCreate,
    ({ params }) =>
      params.isStorageOrder
        ? hkAPI.getDepositOrderList({ ...params, depositState: 'ALL' })
        : hkAPI.getOrderList(params),
    {
      refresh,
      report: ({ params }, { body, error }) =>
        params.callBack?.(!error && objectOf(body) ? '操作成功' : '操作失败'),
      latest: true,
      isPrivate: true,
    },
  ),
  flow(
    actions.getNewestOrdersStart,
    ({ params }) => hkAPI.getOrderList({ ...params, orderState: OrderState.ALL, page: 0 }),
    { refresh, report: toCallBack(netError) },
  ),
  flow(
    actions.orderInfoDataActionStartCreate,
    ({ params }) => getOrder(params.orderId, params.isStorageOrder),
    {
      refresh,
      beforeSend: ({ params }) => params.requstingCallBack?.(),
      report: ({ params }, { body, error }) =>
        error === undefined ? params.successCallBack?.(body) : params.errorCallBack?.({ errorMsg: error }),
    },
  ),
  flow(actions.editOrderStartCreater, ({ params }) => hkAPI.editOrder(params), {
    refresh,
    report: toCallBack(netError),
  }),
  flow(
    actions.getOrderStateStartCreater,
    ({ params }): Promise<Reply<HKApiResponse<string | HKDepositPayState>>> =>
      params.isDepositOrderPay
        ? hkAPI.getDepositOrderPayState(params.encryptSeriaNumber ?? '')
        : hkAPI.getOrderState(params.orderId ?? ''),
    { refresh, report: toCallBack(netError) },
  ),
  flow(
    actions.getPaySuccessInfoStartCreater,
    ({ params }) => hkAPI.getPaySuccessInfo(params.orderId),
    afterPayment,
  ),
  flow(
    actions.getJFShopRecommendProductListForHKPaySuccessStartCreater,
    hkAPI.getJFShopRecommendProductListForPaySuccess,
    { test: needsList, ...afterPayment },
  ),
];
