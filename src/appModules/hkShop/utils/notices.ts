import { NoticeUtil } from '@/utils/NoticeUtil';

export const RETRY_LATER = '网络错误，请稍后再试';

/** For a server message, which may be missing or not a string. */
export const textOr = (text: unknown, fallback: string) =>
  typeof text === 'string' && text ? text : fallback;

export const showToast = (text: string) => NoticeUtil.showToast({ text });

export const showAlert = (title: string, callbackConfirm?: () => void) =>
  NoticeUtil.showDialog({ title, cancelButtonVisible: false, callbackConfirm });
