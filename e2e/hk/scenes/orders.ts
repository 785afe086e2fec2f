import type { HKParams } from '@/appModules/hkShop/hkParams';
import type { CheckoutParams, EditOrderParams } from '@/appModules/hkShop/pages/checkout/checkoutParams';
import type { Scenes, Step } from '../../scenes/scene';

/** The member's newest order, and the storage record whose free period is over. */
const UNPAID = 50_029;
const OVERDUE = 50_013;

const open = (initialRouteName: string, initialRouteParams: object = {}): Step => ({
  push: 'HKContain',
  params: { initialRouteName, initialRouteParams },
});

const storageList = open('OrderListPage', { orderState: 'Deposit', isStorageOrder: true });
const toCashier = [open('OrderInfoPage', { orderId: UNPAID }), { tap: '去付款' }];
const toCollection = [storageList, { tap: '去提货' }];

const buyNow = (id: number, cartType: string): EditOrderParams => ({
  type: 'ADD_ORDER_NOW',
  model: { cartType, totalPrice: 1400, productQuantity: 1, productList: [{ id, quantity: 1 }] },
});

export default {
  HKCartIndex: [{}, { name: 'spot', who: 'member', steps: [{ tap: '现货酒款' }] }],
  PaymentNavigator: {
    who: 'member',
    params: { initialRouteParams: buyNow(8001, 'SPOT') },
    endsOn: 'EditOrder',
  },
  OrderListPage: [
    { who: 'member', params: { orderState: 'ALL' } },
    { name: 'to confirm', who: 'member', params: { orderState: 'ToConfirm' } },
    { name: 'storage', who: 'member', params: { orderState: 'Deposit', isStorageOrder: true } },
  ],
  OrderInfoPage: [
    { who: 'member', params: { orderId: UNPAID } },
    { name: 'storage', who: 'member', params: { orderId: OVERDUE, isStorageOrder: true } },
  ],
  DeliveryRecordListPage: { who: 'member', params: { orderId: OVERDUE } },
  DepositOrderDeliverySubmitPage: [
    { who: 'member', via: toCollection },
    {
      name: 'time',
      who: 'member',
      via: toCollection,
      steps: [{ tap: '请点击选择自提时间' }],
      leaveBy: '取消',
    },
    { name: 'confirm', who: 'member', params: { model: { toConfirm: true, seriaNumber: 'HK1' } } },
  ],
  DeliveryNotesPage: { who: 'member', via: [...toCollection, { tap: '配送须知' }] },
} satisfies Scenes<HKParams>;

const orderForm = open('PaymentNavigator', { initialRouteParams: buyNow(8101, 'FUTURE') });

export const checkout = {
  EditOrder: [
    { name: 'futures', params: buyNow(8101, 'FUTURE') },
    { name: 'gift', params: buyNow(8011, 'SPOT'), steps: [{ scroll: 1 }] },
  ],
  CouponsSelectionPage: { via: [orderForm, { tap: '已使用1张' }] },
  DeliveryNotesPage: { via: [orderForm, { waitFor: '已使用1张' }, { tap: '配送须知' }] },
  Payment: { via: toCashier, leaveBy: '放弃' },
  PaymentResult: [
    { params: { orderIds: [UNPAID], initialPaymentResult: 'success' } },
    { name: 'failed', params: { orderIds: [UNPAID], initialPaymentResult: 'fail' } },
  ],
} satisfies Scenes<CheckoutParams>;
