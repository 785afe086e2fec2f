import { type NoticeDialogOptions, NoticeUtil } from '@/utils/NoticeUtil';
import { Colors } from '../constants/VirCabinetColors';

export const blueConfirmButton = {
  confirmButtonBackgroundColor: Colors.themeBlue,
  confirmButtonTextColor: Colors.white,
};

export const showToast = (text: string) => NoticeUtil.showToast({ text });

export const showInputProblem = (text: string) =>
  NoticeUtil.showToast({ text, position: 'center', duration: 1500 });

export const showDialog = (options: NoticeDialogOptions) =>
  NoticeUtil.showDialog({ titleCenter: true, ...blueConfirmButton, ...options });

/** Only its buttons close it. */
export const showLockedDialog = (options: NoticeDialogOptions) =>
  showDialog({ backdropPressToClose: false, backButtonClose: false, ...options });

export const showSuccessDialog = (options: NoticeDialogOptions) =>
  showLockedDialog({ tipIcon: 'icon-ok-line', tipIconColor: Colors.okbg, ...options });

/** The callbacks of a deletion: before, on success and on failure. */
export const deletionNotices = (onDeleted?: () => void) =>
  [
    () => NoticeUtil.showLoading(),
    () => {
      NoticeUtil.hideLoading();
      showToast('删除成功');
      onDeleted?.();
    },
    () => {
      NoticeUtil.hideLoading();
      showToast('删除失败');
    },
  ] as const;
