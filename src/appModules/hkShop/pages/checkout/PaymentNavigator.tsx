import { createSubAppStack } from '@/components/screen/createSubAppStack';
import type { HKPageProps } from '../../hkParams';
import type { CheckoutParams, CheckoutScreenProps } from './checkoutParams';

const { Stack, preload } = createSubAppStack<CheckoutParams, CheckoutScreenProps>(
  {
    EditOrder: () => import('./EditOrder'),
    CouponsSelectionPage: () => import('./CouponsSelectionPage'),
    DeliveryNotesPage: () => import('../delivery/DeliveryNotesPage'),
    Payment: () => import('../payment/Payment'),
    PaymentResult: () => import('../payment/PaymentResult'),
  },
  'EditOrder',
  { gestureOff: ['PaymentResult'] },
);

/** The checkout's stack: order form, cashier and result. */
export default function PaymentNavigator({
  navigation,
  params,
  screenProps,
}: HKPageProps<'PaymentNavigator'>) {
  return <Stack params={params} screenProps={{ ...screenProps, hkNavigation: navigation }} />;
}

PaymentNavigator.preload = preload;
