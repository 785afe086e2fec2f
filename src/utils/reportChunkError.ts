import { NoticeUtil } from './NoticeUtil';

/** Code that comes with its first use didn't come, and somebody waits for it. The next use tries again. */
export const reportChunkError = (error: unknown) => {
  console.error(error);
  NoticeUtil.showToast({ text: '加载失败，请检查网络后重试' });
};
