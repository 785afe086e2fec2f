/** What the main app tells itself over the event bus; each value equals its name. */
export const DeviceEvents = {
  /** The operations of `NoticeUtil`. */
  NOTICE_OPERATIONS: 'NOTICE_OPERATIONS',
  /** Asks for the popup of a page: { pageCode, pageData, time }. */
  ShowGuideModalByPageCode: 'ShowGuideModalByPageCode',
  /** The analytics record of a tap: { traceRoute, remark, location }. */
  AppMessageClick: 'AppMessageClick',
  /** The privacy terms were accepted. */
  AgreeLicense: 'AgreeLicense',
  /** A page of the web container asks for a permission: { type: 'CAMERA' | 'Album' }. */
  AgreePermissions: 'AgreePermissions',
  /** After every login { type: 'Signin', selfFlag: true } and logout { type: 'Logout' }. */
  loginStateChange: 'loginStateChange',
  /** A login page has logged in: { accountId, userName, accessToken, Aun, callbackFn }. */
  umengPushDeviceTokenSetAlias: 'umengPushDeviceTokenSetAlias',
  /** Asks for a logout. */
  LogoutListener: 'LogoutListener',
  /** Asks for the login to the Hong Kong shop with the main account. */
  WINE_EVENTS_HK_LOGIN: 'WINE_EVENTS_HK_LOGIN',
  ShanYanSdkInit: 'ShanYanSdkInit',
  /** Android, just before the app itself sends the user to another app or a system screen. */
  HijackingSafeWhite: 'HijackingSafeWhite',
  /** iOS: the home tab shows again. */
  IndexUpdateRender: 'IndexUpdateRender',
  SplashPageClose: 'SplashPageClose',
  /** The icon's badge is out of date. */
  setAppIconBadgeNumber: 'setAppIconBadgeNumber',
  cartReload: 'cartReload',
  webViewGetCartNum: 'webViewGetCartNum',
  shopPaySuccess: 'shopPaySuccess',
  /** The outcome of an Alipay payment: { type: 'GZUNPay_Alipay.Resp', errCode, errStr }. */
  GZUNPay_Alipay: 'GZUNPay_Alipay',
} as const;
