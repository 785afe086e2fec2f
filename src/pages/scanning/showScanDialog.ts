import { type NoticeDialogOptions, NoticeUtil } from '@/utils/NoticeUtil';

/** A dialog above a locked scanner. However it closes, `onClose` runs, so the scanner can't stay locked. */
export const showScanDialog = (title: string, onClose?: () => void, options?: NoticeDialogOptions) =>
  NoticeUtil.showDialog({
    title,
    cancelButtonVisible: false,
    backdropPressToClose: true,
    backButtonClose: false,
    callbackConfirm: onClose,
    callbackCancel: onClose,
    onMaskPress: onClose,
    ...options,
  });
