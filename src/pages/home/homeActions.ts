import { UrlUtil } from '@/config/UrlUtil';
import { openScanner, openVoiceSearch, openWineRecognition } from '@/navigation/gatedPages';
import type { ClickTrace } from '@/navigation/NavigationUtil';
import { openAdvertLink, openLiveAdvert } from '@/navigation/openAdvert';
import { pageNavigator } from '@/navigation/pageNavigator';
import type { RootNavigation, WebViewPageParams } from '@/navigation/rootParams';
import type { Target } from '@/navigation/types';
import { currentStore } from '@/store/currentStore';
import type { LiveAdvertModel } from '@/store/mainPage/records';
import { leavingApp } from '@/utils/device/leavingApp';
import { ShareUtil } from '@/utils/device/ShareUtil';

const pageCodeTag = 'AppHome/';

export type HomeActions = ReturnType<typeof homeActions>;

export const homeActions = (navigation: RootNavigation) => {
  const nav = pageNavigator(navigation, pageCodeTag);
  const toWineRecognition = (trace: ClickTrace = { traceRoute: pageCodeTag, remark: '点击拍照查酒' }) =>
    openWineRecognition(nav, trace);
  const open = (target: Target, trace?: ClickTrace) =>
    isCameraLink(target) ? toWineRecognition(trace) : nav.open(target, trace);
  return {
    open,
    toWineRecognition,
    toScanningPage: () => openScanner(nav, { remark: '点击扫描' }),
    voiceSearch: (openSheet: () => void) => openVoiceSearch(nav, openSheet),
    wxShareApp,
    openAdvertLink: (link?: string) => openAdvertLink({ open }, link),
    openLiveAdvert: (advert: LiveAdvertModel) => openLiveAdvert({ open }, advert),
  };
};

const isCameraLink = ({ routeName, params }: Target) =>
  routeName === 'WebViewPage' &&
  String((params as WebViewPageParams | undefined)?.url).includes('pagename=DiscernWineHome');

const wxShareApp = () => {
  const { mainPageStore, accountIndexStore } = currentStore().getState();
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
