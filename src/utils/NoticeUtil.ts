import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import type { IconName } from '@/components/ui/Iconfont';
import { DeviceEvents } from '@/constants/events';
import type { RootNavigation } from '@/navigation/rootParams';
import type { PendingReceiptOrder } from '@/store/accountIndex/records';
import type { CouponGuideModal, PopupAdvert } from '@/store/popup/records';
import { eventBus } from './eventBus';

export interface NoticeDialogOptions {
  /** A heading; with one the title becomes body text. */
  tipTitle?: string;
  /** A glyph of the icon font; shows only together with its colour. */
  tipIcon?: IconName;
  tipIconColor?: string;
  title?: string;
  titleCenter?: boolean;
  confirmButtonText?: string;
  cancelButtonText?: string;
  cancelButtonVisible?: boolean;
  callbackConfirm?: () => void;
  callbackCancel?: () => void;
  backdropPressToClose?: boolean;
  backButtonClose?: boolean;
  coverScreen?: boolean;
  /** Called after a backdrop tap has closed the dialog. */
  onMaskPress?: () => void;
  /**
   * Called once, on every closing and before a button's callback; when another dialog has replaced this one, as
   * that one closes. `isAnswered` is true after a tap on one of this dialog's buttons or on its backdrop.
   */
  onClosed?: (isAnswered: boolean) => void;
  confirmButtonBackgroundColor?: string;
  confirmButtonTextColor?: string;
}

export interface MessageDialogOptions {
  tipTitle?: string;
  title?: string;
  callbackConfirm?: () => void;
}

export interface LoadingOptions {
  text?: string;
  backButtonClose?: boolean;
  coverScreen?: boolean;
  containerBackgroundColor?: string;
  modalBackgroundColor?: string;
  backdropPressToClose?: boolean;
}

export interface ToastOptions {
  text: string;
  /** Milliseconds. */
  duration?: number;
  /** Anything but "bottom" is the centre. */
  position?: string;
  callback?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export interface NoticeToastOptions {
  type?: 'success' | 'error' | 'warn';
  text?: string;
  subText?: string;
  /** Stays until it is hidden. */
  isAlwaysShow?: boolean;
  /** Milliseconds after its fade-in. */
  duration?: number;
  callback?: () => void;
}

export interface WuLiuModalParams {
  order: PendingReceiptOrder;
  /** Opens the order's page. */
  currentNavigation: RootNavigation;
}

/** The payload of `NOTICE_OPERATIONS`. */
export type NoticeOperation =
  | { component: 'dialog'; type: 'show'; params: NoticeDialogOptions }
  | { component: 'dialog'; type: 'hide' }
  | { component: 'message'; type: 'show'; params: MessageDialogOptions }
  | { component: 'message'; type: 'hide'; params: null }
  | { component: 'toast'; type: 'show'; params: ToastOptions }
  | { component: 'noticeToast'; type: 'success' | 'error' | 'warn'; params: NoticeToastOptions }
  | { component: 'loading'; type: 'show'; params?: LoadingOptions }
  | { component: 'loading'; type: 'hide' }
  | { component: 'wuliu'; type: 'open'; params: WuLiuModalParams }
  | { component: 'wuliu'; type: 'close' }
  | { component: 'couponList'; type: 'open'; params: PopupAdvert | CouponGuideModal }
  | { component: 'couponList'; type: 'close' };

const send = (operation: NoticeOperation) => eventBus.emit(DeviceEvents.NOTICE_OPERATIONS, operation);

/** Shows and hides the global overlays. Calls made before they are mounted are lost. */
export const NoticeUtil = {
  showDialog: (params: NoticeDialogOptions) => send({ component: 'dialog', type: 'show', params }),
  hideDialog: () => send({ component: 'dialog', type: 'hide' }),
  showMessageDialog: (params: MessageDialogOptions) => send({ component: 'message', type: 'show', params }),
  hideMessageDialog: () => send({ component: 'message', type: 'hide', params: null }),
  showToast: (params: ToastOptions) => send({ component: 'toast', type: 'show', params }),
  showNoticeToast: (params: NoticeToastOptions) =>
    send({ component: 'noticeToast', type: params.type || 'success', params }),
  showLoading: (params?: LoadingOptions) => send({ component: 'loading', type: 'show', params }),
  hideLoading: () => send({ component: 'loading', type: 'hide' }),
  openWuLiuModal: (params: WuLiuModalParams) => send({ component: 'wuliu', type: 'open', params }),
  openCouponListModal: (params: PopupAdvert | CouponGuideModal) =>
    send({ component: 'couponList', type: 'open', params }),
  closeCouponListModal: () => send({ component: 'couponList', type: 'close' }),
};
