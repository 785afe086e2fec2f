import { weChatAppId } from '@/config/settings';
import { DeviceEvents } from '@/constants/events';
import { isHostModule, nativeModules } from '@/platform/nativeModules';
import type { RNBridgeModule, ShareInfo, UMShareModule } from '@/platform/nativeModules/types';
import { osIsIos } from '@/platform/os';
import { eventBus } from '../eventBus';
import { NoticeUtil } from '../NoticeUtil';
import { weChatReady } from './weChatReady';

/**
 * Gets the outcome: on Android "success", "cancel" or the text of a failure; on iOS it is only called when
 * something was shared.
 */
type Completion = ((result: string) => void) | null;

interface Share {
  operation: string;
  shared: Partial<ShareInfo>;
  location: string | number;
  completion?: Completion;
  ios(module: RNBridgeModule, done: (result?: { message: string }) => void): void;
  android(module: UMShareModule, done: (code: number, result: string) => void): void;
}

const share = async ({ operation, shared, location, completion, ios, android }: Share) => {
  eventBus.emit(DeviceEvents.AppMessageClick, {
    location,
    remark: '分享',
    traceRoute: `AppShare/${operation}?params=${JSON.stringify(shared)}`,
  });
  // Without the host's share module the system's share sheet opens, which needs no WeChat.
  const ready =
    !(osIsIos ? isHostModule('RNBridgeModule', 'UMShareInfo') : isHostModule('UMShareModule')) ||
    (await weChatReady(weChatAppId, {
      notRegistered: '失败,向微信注册App失败!',
      notInstalled: '请先安装微信客户端!',
    }));
  if (!ready) return;
  const { RNBridgeModule, UMShareModule } = nativeModules;
  if (osIsIos && RNBridgeModule) ios(RNBridgeModule, result => result && completion?.(result.message));
  if (!osIsIos && UMShareModule)
    android(UMShareModule, (_, result) => {
      NoticeUtil.showToast({ text: outcomes[result] ?? '分享失败' });
      completion?.(result);
    });
};

const outcomes: Record<string, string> = { success: '分享成功', cancel: '分享取消' };

/** Shared URLs carry a timestamp. */
const stamped = (address: string) =>
  address && `${address}${address.includes('?') ? '&' : '?'}st=${Date.now()}`;

const cardShare =
  (operation: string, ios: 'UMShareInfo' | 'UMMiniShareInfo', android: 'shareboard' | 'shareMin') =>
  (
    shareType: string,
    path: string,
    title: string,
    content: string,
    targetUrl: string,
    imageUrl: string,
    completion?: Completion,
    location: string | number = '',
  ) => {
    const card = { shareType, path: stamped(path), title, content, targetUrl: stamped(targetUrl), imageUrl };
    share({
      operation,
      shared: card,
      location,
      completion,
      ios: (module, done) => module[ios](card, done),
      android: (module, done) =>
        module[android](shareType, card.path, content, imageUrl, card.targetUrl, title, done),
    });
  };

export const ShareUtil = {
  /** Lets the user choose among all targets. */
  shareByBoard: cardShare('shareByBoard', 'UMShareInfo', 'shareboard'),

  /** As a card that opens a WeChat mini program. */
  shareByWeiXinMin: cardShare('shareByWeiXinMin', 'UMMiniShareInfo', 'shareMin'),

  /** A link to one target. */
  shareByWeb(
    title: string,
    content: string,
    targetUrl: string,
    imageUrl: string,
    shareMedia = 2,
    completion?: Completion,
    location: string | number = '',
  ) {
    const link = { title, content, targetUrl: stamped(targetUrl), imageUrl };
    share({
      operation: 'shareByWeb',
      shared: link,
      location,
      completion,
      ios: (module, done) => module.UMMiniShareInfo({ shareType: '', path: '', ...link }, done),
      android: (module, done) => module.share(content, imageUrl, link.targetUrl, title, shareMedia, done),
    });
  },

  authAndShareboardShareImage(imageUrl: string, completion?: Completion, location: string | number = '') {
    share({
      operation: 'authAndShareboardShareImage',
      shared: { imageUrl },
      location,
      completion,
      ios: (module, done) => module.authAndShareboardShareImage({ imageUrl }, done),
      android: (module, done) => module.authAndShareboardShareImage(imageUrl, done),
    });
  },
};
