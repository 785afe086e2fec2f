import type { ConfirmOrderParams } from '@/appModules/hkShop/store/deposit/types';
import type { HKDepositPayState, HKOrder, HKOrderPage } from '@/appModules/hkShop/store/order/types';
import { refuse } from '../../routing';
import { closeOrder, deliveryOf, listNameOf, orderOf, ordersOf, readableOrder, storeOrder } from '../orders';
import { type AccountRequest, bare, bareOperator, hkAccountApi } from '../routing';
import { depositOf, depositRecordOf } from '../storage';
import { pageOf } from '../units';

/** The request counts pages from 0, the response from 1. */
const orderPage = (orders: HKOrder[], { page, size }: Record<string, string>): HKOrderPage => ({
  code: 10001,
  object: pageOf(orders, Number(page), size),
  page: Number(page) + 1,
});

const closedStates = ['Complete', 'Cancelled', 'Invalid', 'RevokeOrder'];

const operate = ({ hk, account, query }: AccountRequest) => {
  const order = orderOf(hk, account, query.id);
  const { operation } = query;
  if (operation === 'cancel' && order.orderState === 'NotPay') closeOrder(hk, account, order, 'Cancelled');
  else if (operation === 'complete' && order.orderState === 'Shipped') order.orderState = 'Complete';
  else if (operation === 'delete' && closedStates.includes(order.orderState)) order.isDeleted = true;
  else refuse('订单状态已变更');
};

const confirm = ({ hk, account, body }: AccountRequest<ConfirmOrderParams>): HKDepositPayState => {
  const waiting = ordersOf(hk, account).filter(order => order.toConfirm);
  const orders = (body.orderNo ?? '')
    .split(',')
    .map(number => waiting.find(order => order.seriaNumber === number) ?? refuse('订单不存在或已确认'));
  const delivery = deliveryOf(account, body);
  for (const order of orders) {
    Object.assign(order, delivery, { toConfirm: false });
    if (order.storageOrder) storeOrder(hk, account, order);
  }
  return {};
};

export default [
  hkAccountApi(
    'GET',
    '/web/order/getOrderListByOrderState',
    ({ hk, account, query }) =>
      orderPage(
        ordersOf(hk, account).filter(
          order =>
            ['ALL', listNameOf(order)].includes(query.orderState ?? '') &&
            (query.spellOrder !== 'true' || order.spellOrder),
        ),
        query,
      ),
    bare,
  ),
  hkAccountApi(
    'GET',
    '/web/order/getOrderInfo/:id',
    ({ hk, account, params }): HKOrder => {
      const { SaleProductList, ...order } = readableOrder(hk, account, params.id);
      return { ...order, accountOrderOrderInfoVos: SaleProductList };
    },
    bareOperator,
  ),
  hkAccountApi('GET', '/web/order/updateOrderState', operate),
  hkAccountApi('POST', '/web/order/confirmOrder', confirm),

  hkAccountApi(
    'GET',
    '/web/deposit-bills/getDepositListByDepositState',
    ({ account, query }) =>
      orderPage(
        account.deposits
          .map(depositRecordOf)
          .filter(({ depositState }) => ['ALL', depositState].includes(query.depositState))
          .map(({ deliveryBills: _, ...record }) => record),
        query,
      ),
    bare,
  ),
  hkAccountApi('GET', '/web/deposit-bills/getDepositInfoById/:id', ({ account, params }) =>
    depositRecordOf(depositOf(account, params.id)),
  ),
];
