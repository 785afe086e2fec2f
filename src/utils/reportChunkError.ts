import { reportError } from '@/platform/reportError';
import { NoticeUtil } from './NoticeUtil';

/** For a failed dynamic import that the user is waiting for. The next use retries it. */
export const reportChunkError = (error: unknown) => {
  reportError(error);
  NoticeUtil.showToast({ text: '加载失败，请检查网络后重试' });
};
