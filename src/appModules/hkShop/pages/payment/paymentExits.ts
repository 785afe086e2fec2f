import { goBackOrLeave } from '@/components/screen/goBackOrLeave';
import type { HKPayOrder } from '../../store/payment/types';
import type { CheckoutScreenProps, PaymentParams } from '../checkout/checkoutParams';

declare module '@/utils/eventBus' {
  interface EventPayloads {
    /** A partner's app reported success when the result page of this serial number was open already. */
    hkLatePaySuccess: [encryptSeriaNumber?: string | null];
  }
}

export const firstOrderId = (ids: HKPayOrder['orderId']) => String((Array.isArray(ids) ? ids[0] : ids) ?? '');

type Exit = 'order' | 'NotPay' | 'Paid';
type Exits = Partial<Record<NonNullable<PaymentParams['payPathStartPage']>, Exit>>;

export const exitsOnGivingUp: Exits = {
  startCart: 'order',
  startProductInfo: 'order',
  startCartWithSomeFutureWine: 'NotPay',
};

export const exitsToOrder: Exits = {
  startCart: 'order',
  startProductInfo: 'order',
  startOrderListOneOrder: 'order',
  startCartWithSomeFutureWine: 'Paid',
  startSomeOrder: 'Paid',
};

/** Puts the order or a list in the checkout's place. Without an exit it returns to where the payment started. */
export const leaveCheckout = (screenProps: CheckoutScreenProps, exit?: Exit, ids?: HKPayOrder['orderId']) => {
  if (exit === 'order') screenProps.hkNavigation.replace('OrderInfoPage', { orderId: firstOrderId(ids) });
  else if (exit) screenProps.hkNavigation.replace('OrderListPage', { orderState: exit });
  else goBackOrLeave({ screenProps });
};
