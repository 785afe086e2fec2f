import type { SubAppScreenProps } from '@/components/screen/createSubAppStack';
import type { PageProps } from '@/navigation/types';
import type { PayPathStartPage } from '../../constants/hkConstants';
import type { PaymentResultState } from '../../constants/hkEnums';
import type { HKNavigation } from '../../hkParams';
import type { HKCoupon } from '../../store/coupon/types';
import type { HKPreOrder, HKPreOrderLine } from '../../store/newOrder/types';
import type { HKPayOrder } from '../../store/payment/types';

/** What is to be ordered. Its total shows only until the server has priced the order. */
export interface EditOrderModel {
  cartType: string;
  totalPrice: number | string;
  productQuantity: number;
  productList: HKPreOrderLine[];
}

export interface EditOrderParams {
  model: EditOrderModel;
  /** Cart rows, or the model's first product bought at once. */
  type: 'ADD_ORDER' | 'ADD_ORDER_NOW';
  invitationCode?: string | number | null;
  isSpellOrder?: boolean;
  /** The agreement starts ticked. */
  confirmRules?: boolean;
}

export interface PaymentParams {
  orderInfo: HKPayOrder;
  /** Absent for a storage fee. */
  payPathStartPage?: keyof typeof PayPathStartPage;
}

export interface PaymentResultParams extends Partial<PaymentParams> {
  orderIds?: HKPayOrder['orderId'];
  initialPaymentResult?: keyof typeof PaymentResultState;
}

export interface CheckoutParams {
  EditOrder: EditOrderParams;
  DeliveryNotesPage: object;
  Payment: PaymentParams;
  PaymentResult: PaymentResultParams;
  CouponsSelectionPage: {
    couponList?: HKCoupon[] | null;
    selectedCouponList?: number[];
    preOrder?: HKPreOrder;
  };
}

export interface CheckoutScreenProps extends SubAppScreenProps {
  /** The navigation of the checkout's own route in the shop's stack. */
  hkNavigation: HKNavigation;
}

export type CheckoutPageProps<Name extends keyof CheckoutParams> = PageProps<
  CheckoutParams,
  Name,
  CheckoutScreenProps
>;
