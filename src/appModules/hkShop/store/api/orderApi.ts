import type { HKApiResponse } from '@/store/api/records';
import type {
  CheckCodeParams,
  HKAddOrderReply,
  HKBuyNowParams,
  HKCartOrderParams,
  HKOrderParams,
  HKOrderValidationReply,
  HKPreOrder,
  HKPreOrderResult,
} from '../newOrder/types';
import type {
  HKDepositPayState,
  HKOrder,
  HKOrderListParams,
  HKOrderPage,
  HKPaySuccessInfo,
  JFShopPosition,
} from '../order/types';
import type { HKAlipayInfo, HKPayOrder, HKUnionPayInfo, HKWeChatPayInfo, Serial } from '../payment/types';
import { decoded, get, json, pick, post, postForm, url } from './hkClients';

type Id = number | string;

const orderFieldsOf = (params: HKOrderParams) => ({
  ...pick(params, 'accountRemark', 'addressId', 'email', 'orderSelfGetAddress', 'selfGet', 'realName'),
  ...pick(params, 'mobile', 'wineCash', 'giveSaleProductMap'),
  deliveryType: params.deliveryType || 'zt',
  couponId: params.couponLinkIdList ?? [],
  spellOrder: Boolean(params.spellOrder),
});

export const orderApi = {
  checkCode: (params: CheckCodeParams) =>
    get('/web/invitedCodeController/checkCode', pick(params, 'productId', 'code', 'quota')),
  getPrivilegePreOrderResult: (preOrder: HKPreOrder) =>
    post<HKPreOrderResult>('/web/order/getSureOrderSaleProductResult', {
      ...pick(preOrder, 'quantity', 'addOrderType', 'wineCash', 'spellOrder', 'cartType', 'autoSelectCoupon'),
      ids: preOrder.productIdList,
      codeBuy: preOrder.isPurchaseWithCode,
      couponlinkId: preOrder.couponLinkIdList ?? [],
      plat: 'app',
    }),
  addOrder: (params: HKCartOrderParams) =>
    json.post<HKAddOrderReply>('/web/order/addOrder/v1', {
      ...orderFieldsOf(params),
      shoppingCartIdStr: params.shoppingCartIdStr,
    }),
  addOrderNow: (params: HKBuyNowParams) =>
    json.post<HKAddOrderReply>('/web/order/addOrderNow/v1', {
      ...orderFieldsOf(params),
      ...pick(params, 'saleProductIdStr', 'quantityStr', 'code'),
    }),

  getOrderList: ({ orderState, page, size, spellOrder = false }: HKOrderListParams) =>
    json.get<HKOrderPage>('/web/order/getOrderListByOrderState', { orderState, page, size, spellOrder }),
  getOrderInfo: (orderId: Id) => json.get<HKOrder>(url`/web/order/getOrderInfo/${orderId}`),
  editOrder: ({ id, operation }: { id: Id; operation: string }) =>
    get('/web/order/updateOrderState', { id, operation }),

  getPayOrder: ({ serialNumber }: Serial) =>
    get<HKPayOrder>(url`/web/order/getOrderBySeriaNumber/${decoded(serialNumber)}`),
  getAlipayOrderInfo: ({ serialNumber }: Serial) =>
    json.post<HKAlipayInfo>(url`/mobile_api/alipay/alipayAppGetOrderInfo/${decoded(serialNumber)}`),
  getUpPayOrderInfo: ({ serialNumber }: Serial) =>
    json.post<HKUnionPayInfo>(url`/mobile_app_vue_api/unionpay/getTn/${decoded(serialNumber)}`),
  getWeChatPayOrderInfo: ({ serialNumber }: Serial) =>
    json.post<HKWeChatPayInfo>(url`/app_vue_api/wechatpay/PayInApp/${decoded(serialNumber)}`),

  getOrderState: (id: Id) => get<string>('/web/order/getOrderStateById', { id }),
  getDepositOrderPayState: (serialNumber: string) =>
    post<HKDepositPayState>(url`/web/delivery-bills/checkSendCoupon/${decoded(serialNumber)}`),
  getPaySuccessInfo: (orderId: Id) =>
    json.get<HKPaySuccessInfo>(url`/web/order/getPaySuccessInfoForApp/${orderId}`),
  getJFShopRecommendProductListForPaySuccess: () =>
    json.get<JFShopPosition[]>('/web/jfShop/getJfShopProductInfo?positionCodes=winemall.pay-success.1'),
};

export const orderFormApi = {
  checkOrderValidation: ({ serialNumber }: Serial) =>
    postForm<HKOrderValidationReply>('/web/order/checkOrderIsValid', { seriaNumbers: decoded(serialNumber) }),
  getOrderSeriaNumbers: ({ seriaNumbers }: { seriaNumbers: string }) =>
    postForm<HKApiResponse<string>>('/web/order/getSeriaNumberDecrypt', { seriaNumbers }),
};
