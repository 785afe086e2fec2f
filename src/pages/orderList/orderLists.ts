import { UrlUtil } from '@/config/UrlUtil';
import { OrderListTypes } from '@/constants/enums';
import { OrderState } from '@/constants/hkOrders';
import type { RootParams } from '@/navigation/rootParams';
import { ExtraUtil } from '@/utils/ExtraUtil';

const filters = new Map<unknown, [mall: number, points: string, hk: keyof typeof OrderState]>([
  [OrderListTypes.ALL, [-1, '', OrderState.ALL]],
  [OrderListTypes.REQUIRE_PAYING, [1, 'WAIT_PAY', OrderState.NotPay]],
  [OrderListTypes.PAYING, [11, '', OrderState.ALL]],
  [OrderListTypes.DELIVERING_GOODS, [3, 'ON_WMS', OrderState.Paid]],
  [OrderListTypes.RECEIVING_GOODS, [4, 'SHIPPED', OrderState.Shipped]],
  [OrderListTypes.FINISH, [5, 'COMPLETED', OrderState.Complete]],
]);

/** Where each of the three shops lists the orders in a state. */
export const orderLists = (params: RootParams['OrderListPage']) => {
  const state = ExtraUtil.isEmptyObj(params) ? OrderListTypes.ALL : params.state;
  const [mall, points, hkState] = filters.get(state) ?? [5, 'COMPLETED', OrderState.ALL];
  const { url } = params;
  return {
    mallUrl:
      typeof url === 'string' && ExtraUtil.isHttpStartUrl(url)
        ? url
        : `${UrlUtil.getAppBaseUrl()}/account/myorder?state=${mall}`,
    pointsUrl: `${UrlUtil.getJFShopAppBaseUrl()}/Order/OrderList?hiddenBar=true&status=${points}`,
    hkState,
  };
};
