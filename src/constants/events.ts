import type { NoticeOperation } from '@/utils/NoticeUtil';

/** The main app's events on the event bus; each value equals its name. */
export const DeviceEvents = {
  NOTICE_OPERATIONS: 'NOTICE_OPERATIONS',
  ShowGuideModalByPageCode: 'ShowGuideModalByPageCode',
  AppMessageClick: 'AppMessageClick',
  AgreeLicense: 'AgreeLicense',
  AgreePermissions: 'AgreePermissions',
  loginStateChange: 'loginStateChange',
  serverDataDiscarded: 'serverDataDiscarded',
  umengPushDeviceTokenSetAlias: 'umengPushDeviceTokenSetAlias',
  LogoutListener: 'LogoutListener',
  WINE_EVENTS_HK_LOGIN: 'WINE_EVENTS_HK_LOGIN',
  ShanYanSdkInit: 'ShanYanSdkInit',
  HijackingSafeWhite: 'HijackingSafeWhite',
  IndexUpdateRender: 'IndexUpdateRender',
  memberShopIndexUpdateRender: 'memberShopIndexUpdateRender',
  overseaShopIndexUpdateRender: 'overseaShopIndexUpdateRender',
  SplashPageClose: 'SplashPageClose',
  setAppIconBadgeNumber: 'setAppIconBadgeNumber',
  cartReload: 'cartReload',
  webViewGetCartNum: 'webViewGetCartNum',
  shopPaySuccess: 'shopPaySuccess',
  GZUNPay_Alipay: 'GZUNPay_Alipay',
} as const;

export interface AppMessageClick {
  /** The tags of the page and the control; without them the tap isn't reported. */
  traceRoute?: string;
  remark?: string;
  location?: string | number;
  type?: string | number;
  clientSessionId?: string;
}

interface GuideModalRequest {
  pageCode: string;
  pageData?: unknown;
  /** When the user gave their consent, if that was in this run. */
  time?: number;
}

interface LoginEvent {
  accountId?: string | number;
  userName: string;
  accessToken: string;
  Aun: string;
  callbackFn?: () => void;
}

type NoPayload = [payload?: Record<string, never>];

declare module '@/utils/eventBus' {
  interface EventPayloads {
    NOTICE_OPERATIONS: [operation: NoticeOperation];
    /** Requests a page's popup advert. */
    ShowGuideModalByPageCode: [request: GuideModalRequest];
    /** Reports a tap to analytics. */
    AppMessageClick: [click: AppMessageClick];
    /** The privacy terms were accepted. */
    AgreeLicense: NoPayload;
    /** A web page requests a permission: 'CAMERA' or 'Album'. */
    AgreePermissions: [request: { type?: string }];
    /** After every login and logout. A web page's reload request has no `type`. */
    loginStateChange: [change: { type?: 'Signin' | 'Logout'; selfFlag?: boolean }];
    /** The stored server data was reset after a crash; whoever shows some requests it again. */
    serverDataDiscarded: [];
    /** A login page has logged in. */
    umengPushDeviceTokenSetAlias: [login: LoginEvent];
    /** Requests a logout. */
    LogoutListener: NoPayload;
    /** Requests the login to the Hong Kong shop with the main account. */
    WINE_EVENTS_HK_LOGIN: NoPayload;
    ShanYanSdkInit: NoPayload;
    /** Android: the app is about to send the user to another app or a system screen. */
    HijackingSafeWhite: NoPayload;
    /** iOS: the home tab is visible again. */
    IndexUpdateRender: NoPayload;
    memberShopIndexUpdateRender: NoPayload;
    overseaShopIndexUpdateRender: NoPayload;
    SplashPageClose: NoPayload;
    /** The icon's badge is out of date. */
    setAppIconBadgeNumber: NoPayload;
    /** `pageKey` is the cart page that made the change and needs no reload. */
    cartReload: [source?: { pageKey?: string }];
    webViewGetCartNum: NoPayload;
    shopPaySuccess: [payment: { type?: string }];
    GZUNPay_Alipay: [result: { type: 'GZUNPay_Alipay.Resp'; errCode?: unknown; errStr?: unknown }];
    /** Android: a video in a web page enters or leaves full screen. */
    VideoWillEnterFullScreen: [];
    VideoNotFullScreenAnymore: [];
    /** The cabinet's calendar web page has picked a day. */
    setCabinetAccessRecordDateTimeEvent: [day: { dateTime?: string }];
  }
}
