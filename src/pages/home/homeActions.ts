import { miniProgramId, weChatAppId } from '@/config/settings';
import { UrlUtil } from '@/config/UrlUtil';
import { JumpType } from '@/constants/enums';
import { DeviceEvents } from '@/constants/events';
import { JumpInterceptor } from '@/navigation/JumpInterceptor';
import { type ClickTrace, NavigationUtil } from '@/navigation/NavigationUtil';
import type { Params } from '@/navigation/types';
import { linking } from '@/platform/linking';
import { osIsIos } from '@/platform/os';
import { weChat } from '@/platform/weChat';
import type { LiveAdvertModel } from '@/store/mainPage/records';
import { leavingApp } from '@/utils/device/leavingApp';
import { PermissionUtil } from '@/utils/device/PermissionUtil';
import { ShareUtil } from '@/utils/device/ShareUtil';
import { weChatReady } from '@/utils/device/weChatReady';
import { eventBus } from '@/utils/eventBus';
import { NoticeUtil } from '@/utils/NoticeUtil';
import type { HomeTaps } from './HomeTaps';

const pageCodeTag = 'AppHome/';
const { Camera, Audio } = PermissionUtil.Permissions;
const atOnce = { transitionSpec: { duration: 0 } };

/** The records of the store stay as they are: the way to a page writes into its parameters. */
export const navigate = (home: HomeTaps, routeName: string, params?: Params | null, trace?: ClickTrace) => {
  if (routeName === 'WebViewPage' && String(params?.['url']).includes('pagename=DiscernWineHome'))
    return toWineRecognition(home, trace);
  const { LoginState } = home.store.getState().accountIndexStore;
  const own = params && { ...params, ...(params['needLogin'] === true && { loginState: LoginState }) };
  NavigationUtil.customNavigateUtil(home.navigation, routeName, own, {
    location: trace?.location,
    traceRoute: `${pageCodeTag}${trace?.traceRoute ?? ''}`,
    remark: trace?.remark,
    pageCodeTag,
  });
};

/** These pages open whatever the answer: they cope with a missing permission themselves. */
const askForCamera = async () => {
  const isGranted = await PermissionUtil.checkPermission(Camera).catch(() => true);
  if (isGranted) return;
  leavingApp();
  await PermissionUtil.requestPermission(Camera).catch(console.error);
};

export const toWineRecognition = async (
  home: HomeTaps,
  trace: ClickTrace = { traceRoute: pageCodeTag, remark: '点击拍照查酒' },
) => {
  await askForCamera();
  navigate(home, 'DiscernWineHome', atOnce, trace);
};

export const toScanningPage = async (home: HomeTaps) => {
  await askForCamera();
  navigate(home, 'ScanningPage', atOnce, { remark: '点击扫描' });
};

export const openVoiceRecognizerModal = async (home: HomeTaps) => {
  const tell = (way: string) =>
    eventBus.emit(DeviceEvents.AppMessageClick, {
      remark: '点击语音识别',
      traceRoute: `${pageCodeTag}openVoiceRecognizer/${way}`,
    });
  try {
    if (await PermissionUtil.checkPermission(Audio)) tell('语音识别');
    else {
      leavingApp();
      if (await PermissionUtil.requestPermission(Audio)) tell('语音识别/requestPermissionSuccess');
      else {
        tell('没有开启麦克风/requestPermissionFail');
        return askForMicrophone();
      }
    }
    home.voiceRecognizerModal.current?.open();
  } catch {
    tell('没有开启麦克风/checkPermissionCatch');
    askForMicrophone();
  }
};

const askForMicrophone = () =>
  NoticeUtil.showDialog({
    title: '若需语音葡萄酒搜索\n请先前往设置-开启麦克风权限',
    confirmButtonText: '去开启',
    callbackConfirm: () => {
      if (osIsIos) linking.openURL('app-settings:').catch(console.error);
    },
  });

export const wxShareApp = ({ store }: HomeTaps) => {
  const { mainPageStore, accountIndexStore } = store.getState();
  const { shareTitle, shareDesc, sharePath, shareImageUrl } = mainPageStore;
  const aid = (accountIndexStore.LoginState && accountIndexStore.UserInfo?.AccountId) || 0;
  leavingApp();
  ShareUtil.shareByBoard(
    '0',
    '',
    shareTitle || '澄醴阁APP',
    shareDesc || '会员商城，精选全球名庄葡萄酒',
    sharePath || `${UrlUtil.getMmallBaseUrl()}/activity/downloadapp?aid=${aid}&from=app`,
    shareImageUrl || `${UrlUtil.getAppBaseUrl()}/Images/appIcon.png`,
    null,
    pageCodeTag,
  );
};

/** A link may belong to a page of the app; some links act by themselves, and then no page opens. */
export const openAdvertLink = async (home: HomeTaps, Url?: string) => {
  try {
    const target = await JumpInterceptor.doJumpInterceptor({ Url }, home.navigation, true);
    if (target?.pageName) navigate(home, target.pageName, target.pageParams as Params);
  } catch {
    navigate(home, 'WebViewPage', { url: Url, title: '', showNavBar: true });
  }
};

export const openLiveAdvert = async (home: HomeTaps, advert: LiveAdvertModel) => {
  const { JumpType: way, LinkUrl, AppId, UserName } = advert;
  if (way === JumpType.WeChatMini) {
    const isReady = await weChatReady(AppId || weChatAppId, {
      notRegistered: '调起微信失败,向微信注册App失败!',
      notInstalled: '请先安装微信APP',
    });
    if (!isReady) return;
    leavingApp();
    await weChat.launchMiniProgram({ userName: UserName || miniProgramId, path: LinkUrl, type: 0 });
  } else if (way === JumpType.Browser) {
    if (!LinkUrl) return;
    leavingApp();
    await linking.openURL(LinkUrl);
  } else await openAdvertLink(home, LinkUrl);
};
