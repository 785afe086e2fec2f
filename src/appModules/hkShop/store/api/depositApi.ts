import type {
  ConfirmOrderParams,
  DeliveryCheckParams,
  DeliveryCheckResult,
  DeliveryParams,
  SelfGetDay,
} from '../deposit/types';
import type { HKDepositPayState, HKOrder, HKOrderPage } from '../order/types';
import { get, json, pick, post, url } from './hkClients';

const submitBy = (way: string) => (params: DeliveryParams) =>
  post<HKDepositPayState>(`/web/delivery-bills/deliverySubmitBy${way}`, {
    ...pick(params, 'address', 'addressId', 'deliveryMode', 'depositId', 'mobilePhone', 'name'),
    ...pick(params, 'depositFee', 'depositPoint', 'deliveryProductVos', 'reserveTime'),
  });

export const depositApi = {
  getDepositOrderList: (params: { depositState: string; page: number; size: number }) =>
    json.get<HKOrderPage>(
      '/web/deposit-bills/getDepositListByDepositState',
      pick(params, 'depositState', 'page', 'size'),
    ),
  getDepositOrderInfoById: (id: number | string) =>
    get<HKOrder>(url`/web/deposit-bills/getDepositInfoById/${id}`),

  checkDeliveryIsPay: (depositId: number) => get(url`/web/delivery-bills/checkDeliveryIsPay/${depositId}`),
  checkDeliveryProduct: (params: DeliveryCheckParams) =>
    post<DeliveryCheckResult>(
      '/web/delivery-bills/checkDeliveryProduct',
      pick(params, 'orderId', 'finalFreeTime', 'deliveryProducts'),
    ),
  getCanSelfGetTime: () => get<SelfGetDay[]>('/web/delivery-bills/getCanSelfGetTime'),
  deliverySubmitByFree: submitBy('Free'),
  deliverySubmitByPrice: submitBy('Price'),
  deliverySubmitByPoint: submitBy('Point'),
  confirmOrderSubmit: (params: ConfirmOrderParams) =>
    post<HKDepositPayState>(
      '/web/order/confirmOrder',
      pick(params, 'orderNo', 'deliveryType', 'realName', 'mobile', 'addressId'),
    ),
  cancelDelivery: (deliveryId: number) => get(url`/web/delivery-bills/cancelDelivery/${deliveryId}`),
};
