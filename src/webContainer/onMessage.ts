import { DeviceEvents } from '@/constants/events';
import { clipboard } from '@/platform/clipboard';
import { linking } from '@/platform/linking';
import { nativeModules } from '@/platform/nativeModules';
import { orientation } from '@/platform/orientation';
import { setCookie } from '@/utils/device/cookies';
import { leavingApp } from '@/utils/device/leavingApp';
import { ShareUtil } from '@/utils/device/ShareUtil';
import { eventBus } from '@/utils/eventBus';
import { mayCommandApp } from '@/utils/isRetailerPage';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { RNBridgeModuleUtil } from '@/utils/nativeModules/RNBridgeModuleUtil';
import type { WebViewContainer } from './WebViewContainer';
import { openWebViewPage, webPageParams } from './webUrlInterception';

// biome-ignore lint/suspicious/noExplicitAny: payloads are untyped, and each command reads its own fields.
type Payload = any;
type Commands = Record<string, (app: WebViewContainer, payload: Payload) => void>;

/** Ignored without a payload. */
const commandsWithPayload: Commands = {
  // Pages
  openPage: openWebViewPage,
  openAppPage: (app, { pageName, pageParams, isReplace }) =>
    pageName && app[isReplace ? 'replace' : 'open'](pageName, pageParams),
  openReplacePage: (app, payload) =>
    payload.url && app.replace('WebViewPage', webPageParams(payload, app.callbackOfNext)),
  openCashierPage(app, { url }) {
    app.props.cartProductSum_requestStart();
    app.refreshAccount();
    eventBus.emit(DeviceEvents.cartReload, {});
    if (url) app.replace('WebViewPage', { ...webPageParams({ url }, app.callbackOfNext), isCashier: true });
  },
  openHKShopPage: (app, { jumpPageName, jumpPageParams }) =>
    app.openHKShop({ jumpPageName, jumpPageParams }, !jumpPageParams?.isNewPage),
  openImageShowPage: (app, { images, imageIndex = 0 }) =>
    images && app.open('ImageShow', { images, imageIndex }),
  openVideoPage: (app, { url, videoTitle, slideValue, currentTime }) =>
    url &&
    app.open('VideoPage', {
      videoSrc: url,
      videoTitle,
      slideValue,
      currentTime,
      goBackFn: data => data && app.callback({ type: 'VideoPlayState', data }),
    }),
  openVideoDetailPage: (app, { url, videoSrc, videoTitle, videoCoverImageUrl }) =>
    url &&
    videoSrc &&
    app.open('VideoDetailPage', {
      item: { VideoSrc: videoSrc, VideoTitle: videoTitle, VideoCoverImageUrl: videoCoverImageUrl, url },
    }),
  openShortVideoDetailPage: (app, { videoId, pageIndex }) =>
    videoId &&
    typeof pageIndex === 'number' &&
    pageIndex > 0 &&
    app.open('ShortVideoDetailPage', { videoId, pageIndex, transitionSpec: { duration: 0 } }),
  openBrowser(_, { url }) {
    if (!url) return;
    leavingApp();
    linking.openURL(url).catch(console.warn);
  },

  // Account
  setPerRecommendIsEnable(app, payload) {
    const isEnable = String(payload.isEnable);
    setCookie(isEnable, 'perRecommendIsEnable');
    app.props.setPersonalRecommendIsEnable_requestStart({ isEnable });
  },
  setCookie: (_, { name, value = '', expiration = '' }) => name && setCookie(String(value), name, expiration),

  // Payments
  WXPay: leavingFor((app, payment) => app.payments.weChatPay(payment)),
  Alipay: leavingFor((app, payment) => app.payments.alipayDoPay(payment)),
  CupApp: leavingFor((app, payment) => app.payments.unionPay(payment)),
  openWXMinPage: leavingFor((app, program) => app.payments.openWXMinPage(program)),

  // Sharing
  openWxShareCustom: shareByBoard,
  openWxShareCustomWithMini: shareByBoard,
  openShareOnlyWxMini: leavingFor((app, { shareType, path, title, content, url, imgUrl, location }) =>
    ShareUtil.shareByWeiXinMin(
      shareType,
      path,
      title,
      content,
      url,
      imgUrl,
      shareCallback(app, 'openShareOnlyWxMini'),
      location,
    ),
  ),
  openShareOnlyWxWeb: leavingFor((app, { title, content, url, imgUrl, sharemedia, location }) =>
    ShareUtil.shareByWeb(
      title,
      content,
      url,
      imgUrl,
      sharemedia,
      shareCallback(app, 'openShareOnlyWxWeb'),
      location,
    ),
  ),
  openAuthAndShareboardImage: leavingFor((app, { imgUrl, location }) =>
    ShareUtil.authAndShareboardShareImage(imgUrl, shareCallback(app, 'openAuthAndShareboardImage'), location),
  ),

  // The phone
  requestPermission: leavingFor((_, { type }) => eventBus.emit(DeviceEvents.AgreePermissions, { type })),
  copyToClipboard: (_, { text }) =>
    text &&
    clipboard
      .write(text)
      .then(clipboard.read)
      .then(copy => copy === text && NoticeUtil.showToast({ text: '复制成功' }), console.warn),
  setCabinetAccessRecordDateTime: (_, { dateTimeStr }) =>
    eventBus.emit('setCabinetAccessRecordDateTimeEvent', { dateTime: dateTimeStr }),
  showCollectBtn: (app, { IsCollected }) =>
    app.navBar?.changeRightCollectBtnVisible(true, IsCollected === true),
};

/** The payload is optional for these. */
const commands: Commands = {
  // Pages
  closePage(app, payload) {
    if (payload) app.props.params?.callback?.(payload);
    app.webViewGoBack(true);
  },
  webViewGoBack: app => app.webViewGoBack(false),
  recoveryPreOperation: app => app.recoveryPreOperation(),
  openCartPage: app => app.open('Cart', { isNewPage: true }),
  openExpectShopPage: (app, { sc, cty, bncode, title } = {}) =>
    app.open('ExpectShopInex', { sc, cty, bncode, title }),
  openMemberShopPage: app => app.open('MemberShopTabContainer', { initialRouteName: 'MemberShopIndex' }),
  openOverseaShopPage: app => app.open('MemberShopTabContainer', { initialRouteName: 'OverseaShopInex' }),
  shoppingCenter: (app, { productType = 0, newRetrievalInitStateParams = null } = {}) =>
    app.open('Search', {
      productType,
      contentShowViewType: 'searchResultView',
      newRetrievalInitStateParams,
    }),
  openWineCabinetContain: app => app.open('WineCabinetContain', { needLogin: true }),
  gotoPermissionSetting: app => app.open('PermissionSetting'),
  openShortVideoListPage: app => app.open('ShortVideoListPage'),
  openSignaturePadPage: app =>
    app.open('SignaturePadPage', {
      callBackFn: (value, isPortrait) => app.callback({ type: 'SignaturePadCallBack', value, isPortrait }),
    }),
  openChat(app, payload) {
    if (payload) app.keFuActionSheetMessagePayload = payload;
    app.openKeFuActionSheet();
  },

  // Account
  openLoginPage: app => app.openLogin(),
  openLoginPageWithParams(app, { pageName, pageParams, isReplace } = {}) {
    const params = pageName && { pageName, params: pageParams };
    if (params && isReplace) app.replace(app.props.loginRoute, params);
    else app.openLogin(params || undefined);
  },
  exitAccount: () => eventBus.emit(DeviceEvents.LogoutListener, {}),
  appApiRequestAgain: () => eventBus.emit(DeviceEvents.loginStateChange, {}),
  updateMemberCenterPage: app => app.refreshAccount(),

  // Cart and messages
  updateCartPage(app) {
    app.props.cartProductSum_requestStart();
    eventBus.emit(DeviceEvents.cartReload, { pageKey: app.props.pageKey });
  },
  getCartProductSumAgain: app => app.props.cartProductSum_requestStart(),
  getStationSystemMessageAgain: app =>
    app.props.requestStart_StationSystemMessage({ pageIndex: 1, pageSize: 5 }),

  // The top bar
  showWxShareBtn: app => app.navBar?.changeRightShareBtnVisible(true),
  showRightEditText: app => app.navBar?.changeRightEditTextVisible(true),
  showBindCabinetBtn: app => app.navBar?.changeRightBindCabinetBtnVisible(true),
  hideNavBar: app => app.hideNavBar(),

  // The phone
  checkNotificationIsOpen(app) {
    const post = (value: boolean) => app.callback({ type: 'checkNotificationIsOpen', value });
    const { VersionModule, RNBridgeModule } = nativeModules;
    VersionModule?.isNotificationEnabled(post);
    RNBridgeModule?.checkIsOpenNotification(result => post(Number(result) === 1));
  },
  // Misspelt, but the pages send these two names. Don't correct them.
  gotoSttingOpenNotification() {
    leavingApp();
    if (nativeModules.VersionModule) nativeModules.VersionModule.gotoSetting();
    else RNBridgeModuleUtil.gotoAppSetting();
  },
  gotoDefaultStting() {
    leavingApp();
    RNBridgeModuleUtil.gotoAppSetting();
  },
  getTextFromClipboard: app =>
    clipboard.read().then(value => app.callback({ type: 'getTextFromClipboard', value }), console.warn),
  lockToPortrait: () => orientation.lockToPortrait(),
  lockToLandscapeLeft: () => orientation.lockToLandscapeLeft(),
};

/** For commands that open another app or a system screen. */
function leavingFor(command: Commands[string]): Commands[string] {
  return (app, payload) => {
    leavingApp();
    command(app, payload);
  };
}

function shareByBoard(app: WebViewContainer, payload: Payload) {
  const { shareType = '0', path = '', title, content, url, imgUrl, location } = payload;
  const onResult = shareCallback(app, 'openWxShareCustom');
  ShareUtil.shareByBoard(shareType, path, title, content, url, imgUrl, onResult, location);
}

function shareCallback(app: WebViewContainer, subType: string) {
  return (value: string) => app.callback({ type: 'WeiXinShareCallBackFn', subType, value });
}

/** Runs the bridge command that a page of the retailer has posted. */
export const onMessage = (app: WebViewContainer, { text, url }: { text: string; url: string }) => {
  const message = mayCommandApp(url) && parsed(text);
  if (!message) return;
  const { command, payload } = message;
  if (payload?.memberCenterReload === true) app.refreshAccount();
  if (Object.hasOwn(commands, command)) commands[command]!(app, payload ?? undefined);
  else if (payload && Object.hasOwn(commandsWithPayload, command))
    commandsWithPayload[command]!(app, payload);
  app.progress.clear();
};

const parsed = (text: string): { command: string; payload?: Payload } | undefined => {
  try {
    const message = JSON.parse(text);
    return message && typeof message === 'object' ? message : undefined;
  } catch {
    return undefined;
  }
};
