import { miniProgramId, weChatAppId } from '@/config/settings';
import { JumpType } from '@/constants/enums';
import { linking } from '@/platform/linking';
import { reportError } from '@/platform/reportError';
import { weChat } from '@/platform/weChat';
import type { LiveAdvertModel } from '@/store/mainPage/records';
import { leavingApp } from '@/utils/device/leavingApp';
import { weChatReady } from '@/utils/device/weChatReady';
import { JumpInterceptor } from './JumpInterceptor';
import type { PageNavigator } from './pageNavigator';

type Opener = Pick<PageNavigator, 'open'>;

/** Unlike `openLink`, it also reports the tap when the link belongs to a screen of the app. */
export const openAdvertLink = async (nav: Opener, Url?: string) => {
  try {
    const target = await JumpInterceptor.doJumpInterceptor({ Url }, undefined, true);
    // No page: the link's rule has already acted, by opening the browser for example.
    if (target?.pageName) nav.open({ routeName: target.pageName, params: target.pageParams });
  } catch {
    nav.open({ routeName: 'WebViewPage', params: { url: Url, title: '', showNavBar: true } });
  }
};

/** Opens a live show in a WeChat mini program, in the browser or in the app. */
export const openLiveAdvert = async (nav: Opener, advert: LiveAdvertModel) => {
  const { LinkUrl, AppId, UserName } = advert;
  if (advert.JumpType === JumpType.WeChatMini) {
    const isReady = await weChatReady(AppId || weChatAppId, {
      notRegistered: '调起微信失败,向微信注册App失败!',
      notInstalled: '请先安装微信APP',
    });
    if (!isReady) return;
    leavingApp();
    const program = { userName: UserName || miniProgramId, path: LinkUrl, type: 0 };
    await weChat.launchMiniProgram(program).catch(reportError);
  } else if (advert.JumpType === JumpType.Browser) {
    if (!LinkUrl) return;
    leavingApp();
    await linking.openURL(LinkUrl).catch(reportError);
  } else await openAdvertLink(nav, LinkUrl);
};
