import { type NoticeDialogOptions, NoticeUtil } from '@/utils/NoticeUtil';
import { Colors } from '../constants/CabinetColors';

export const goldConfirmButton = {
  confirmButtonBackgroundColor: Colors.gold,
  confirmButtonTextColor: Colors.black,
};

/** A dialog with "取消" and a gold "确定". */
export const showConfirm = (title: string, callbackConfirm: () => void, options?: NoticeDialogOptions) =>
  NoticeUtil.showDialog({ title, callbackConfirm, ...goldConfirmButton, ...options });

/** A dialog with one gold button. */
export const showAlert = (title: string, options?: NoticeDialogOptions) =>
  NoticeUtil.showDialog({ title, cancelButtonVisible: false, ...goldConfirmButton, ...options });

/** Only its button closes it. */
export const showLockedAlert = (title: string, callbackConfirm?: () => void) =>
  showAlert(title, { backdropPressToClose: false, backButtonClose: false, callbackConfirm });

export const showWarning = (text: string, duration?: number) =>
  NoticeUtil.showNoticeToast({ type: 'warn', text, duration });

export const COMMIT_FAILURE = '抱歉！操作失败，请联系客服';
