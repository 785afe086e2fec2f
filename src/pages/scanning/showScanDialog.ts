import { type NoticeDialogOptions, NoticeUtil } from '@/utils/NoticeUtil';

/** A dialog above a locked scanner. However it closes, `onClosed` runs, so the scanner can't stay locked. */
export const showScanDialog = (title: string, onClosed: () => void, options?: NoticeDialogOptions) =>
  NoticeUtil.showDialog({
    title,
    cancelButtonVisible: false,
    backdropPressToClose: true,
    backButtonClose: false,
    onClosed,
    ...options,
  });
