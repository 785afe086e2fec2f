import { DefaultDesStr } from '@/constants/hkOrders';
import { type NoticeDialogOptions, NoticeUtil } from '@/utils/NoticeUtil';

/** The time between launching a payment and the "did you pay?" dialog. */
export const CONFIRM_DIALOG_DELAY_MS = 5000;

export const showPayConfirmation = (
  callbacks: Pick<NoticeDialogOptions, 'callbackConfirm' | 'callbackCancel' | 'onClosed'>,
) =>
  NoticeUtil.showDialog({
    tipTitle: '支付确认',
    title: '如果您已支付成功，请点击“已完成支付”按钮',
    confirmButtonText: '已完成支付',
    cancelButtonText: '重新支付',
    backButtonClose: false,
    backdropPressToClose: false,
    ...callbacks,
  });

export const confirmAbandoningPayment = (onAbandon: () => void) =>
  NoticeUtil.showDialog({
    tipTitle: DefaultDesStr.canclePayNoticeTipTitle,
    title: DefaultDesStr.canclePayNoticeTitle,
    titleCenter: true,
    confirmButtonText: '继续支付',
    cancelButtonText: '放弃',
    callbackCancel: onAbandon,
  });
