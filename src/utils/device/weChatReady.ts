import { weChat } from '@/platform/weChat';
import { NoticeUtil } from '../NoticeUtil';

/** Registers with WeChat and checks that it is installed; shows a notice otherwise. */
export const weChatReady = async (
  appId: string,
  texts: { notRegistered: string; notInstalled: string },
): Promise<boolean> => {
  const registered = await weChat.registerApp(appId).catch(() => false);
  const ready = registered && (await weChat.isInstalled().catch(() => false));
  if (!ready) NoticeUtil.showToast({ text: registered ? texts.notInstalled : texts.notRegistered });
  return ready;
};
