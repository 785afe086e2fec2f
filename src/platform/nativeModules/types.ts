/**
 * The native modules of the host app. Each exists on the systems that its comment names. Where the host lacks
 * one, a library implements the same interface; only a partner's SDK is ever missing (see README.md).
 */
export interface NativeModules {
  RNBridgeModule?: RNBridgeModule;
  VersionModule?: VersionModule;
  UpdateApp?: UpdateApp;
  UmengPush?: UmengPush;
  UMAnalyticsModule?: UMAnalyticsModule;
  UMShareModule?: UMShareModule;
  UnionPayModule?: UnionPayModule;
  Unionpay?: Unionpay;
  ShanYanModule?: ShanYanModule;
  BDSpeechRecognizerModule?: BDSpeechRecognizerModule;
  CompressImageModule?: CompressImageModule;
  HttpCache?: HttpCache;
}

/** False when the module, or the method, is missing or a fallback is used. */
export type IsHostModule = <Name extends keyof NativeModules>(
  name: Name,
  method?: keyof NonNullable<NativeModules[Name]>,
) => boolean;

/** Event name → payload. */
export interface NativeEvents {
  DidOpenMessage: unknown;
  DidReceiveMessage: unknown;
  UnionPay_Resp: { code: string };
  shanyan_native_events: OneKeyLoginEvent;
  onRecognizerWorkStatusChanged: { WorkStatus: string };
  onRecognizerFlushData: { results_recognition?: string[] };
  onRecognizerResult: { results_recognition?: string[] };
  onRecognizerError: string;
  onRecognizerMeterLevel: number;
}

/** Subscribes to an event of a module. A missing module emits nothing. */
export type OnNativeEvent = <Event extends keyof NativeEvents>(
  module: keyof NativeModules,
  event: Event,
  listener: (payload: NativeEvents[Event]) => void,
) => { remove(): void };

/** Granted: 1 or "1" from a check, only the string "1" from a request. */
type PermissionCallback = (answer: number | string) => void;

/** iOS. */
export interface RNBridgeModule {
  setAppIconBadgeNumber(count: number): void;
  initUMengSDK(): void;
  exitApp(): void;
  RNInvokeOCGetAppInfoCallBack(
    options: object,
    callback: (error: unknown, info?: { nowVersion: string }) => void,
  ): void;
  checkVideoAuthAction(callback: PermissionCallback): void;
  checkPhotoAuthAction(callback: PermissionCallback): void;
  checkAudioAuthAction(callback: PermissionCallback): void;
  checkIsOpenNotification(callback: PermissionCallback): void;
  requestVideoAuthAction(callback: PermissionCallback): void;
  requestPhotoAuthAction(callback: PermissionCallback): void;
  requestAudioAuthAction(callback: PermissionCallback): void;
  UMShareInfo(info: ShareInfo, callback: ShareCallback): void;
  UMMiniShareInfo(info: ShareInfo, callback: ShareCallback): void;
  authAndShareboardShareImage(info: { imageUrl: string }, callback: ShareCallback): void;
  /** Without `uri` the picture could not be made smaller. */
  RNInvokeOCScaleImageCallBack?(picture: {
    originalUri: string;
    imageSize: number;
  }): Promise<{ uri?: string }>;
}

export interface ShareInfo {
  /** "0" a web link, "1" a mini-program page, "4" a video. */
  shareType: string;
  path: string;
  title: string;
  content: string;
  targetUrl: string;
  imageUrl: string;
}

/** Called without arguments when nothing was shared. */
type ShareCallback = (answer?: { message: string }) => void;

/** Android. */
export interface VersionModule {
  setAppIconBadgeNumber(count: number): void;
  initUMengSDK(): void;
  isNetworkConnected(): Promise<boolean>;
  isNotificationEnabled(callback: (enabled: boolean) => void): void;
  showToast(text: string): void;
  /** The app's notification settings. */
  gotoSetting(): void;
  /** The app's page in the system settings. */
  gotoDefaultSetting(): void;
  /** A page of the system settings, such as "android.settings.BLUETOOTH_SETTINGS". */
  gotoSettingByName(name: string): void;
  /** The app's page in the phone's app market. */
  launchAppDetail(callback: (result: unknown) => void): void;
}

export interface AndroidVersionInfo {
  versionName: string;
  versionCode: number;
  /** The distribution channel that the package was built for. */
  umeng_channel_value: string;
}

/** Android. */
export interface UpdateApp {
  getVersionInfo(): Promise<AndroidVersionInfo>;
  /** Downloads a package and offers to install it, in a dialog of its own. */
  downloadApkDialog(address: string): void;
}

export interface UmengPush {
  /** The names of the module's two events. Their values are the host's; the types only tell them apart. */
  DidOpenMessage: 'DidOpenMessage';
  DidReceiveMessage: 'DidReceiveMessage';
  getDeviceToken(callback: (token: string) => void): void;
  setAlias(alias: string, type: string, callback: (answer: unknown) => void): void;
}

export interface UMAnalyticsModule {
  /** iOS. */
  onPageBegin?(page: string): void;
  /** Android. */
  onPageStart?(page: string): void;
  onPageEnd(page: string): void;
  onEvent(id: string): void;
  onEventWithMap(id: string, values: object): void;
  profileSignInWithPUID(id: string): void;
  profileSignOff(): void;
}

/** `result` is "success", "cancel" or the text of a failure. */
type ShareResult = (code: number, result: string) => void;

/** Android. */
export interface UMShareModule {
  shareboard: ShareCard;
  shareMin: ShareCard;
  share(
    content: string,
    imageUrl: string,
    targetUrl: string,
    title: string,
    shareMedia: number,
    callback: ShareResult,
  ): void;
  authAndShareboardShareImage(imageUrl: string, callback: ShareResult): void;
}

type ShareCard = (
  shareType: string,
  path: string,
  content: string,
  imageUrl: string,
  targetUrl: string,
  title: string,
  callback: ShareResult,
) => void;

/** Android. Payments resolve to "success" or "0000", "cancel" or "1000", "fail", or another text. */
export interface UnionPayModule {
  startPay(tn: string, environment: string): Promise<string>;
  startPay_GZUNPay(data: string, type: string): Promise<string>;
  /** Rejects when the payment app isn't installed. */
  isPaymentAppInstalled(): Promise<void>;
}

/** iOS. The outcome of `startPay` comes as the event "UnionPay_Resp"; its callback reports a failed start. */
export interface Unionpay {
  startPay(tn: string, environment: string, callback: (error?: unknown) => void): void;
  startPay_GZUNPay(data: string, type: string): Promise<string>;
  isPaymentAppInstalled(callback: (installed: boolean) => void): void;
}

export interface OneKeyLoginEvent {
  type: 'one_key_login' | 'itemClick';
  result?: boolean;
  /** The login token: a record on iOS, the text itself on Android. */
  data?: { token: string } | string;
  code?: string;
}

export interface ShanYanModule {
  init(key: string): Promise<unknown>;
  /** Only iOS takes a configuration. */
  openLoginPage(config?: object): Promise<unknown>;
  closeLoginPage(): void;
  setLoadingVisibility(visible: boolean): void;
}

/** iOS. */
export interface BDSpeechRecognizerModule {
  init(appId: string, apiKey: string, secretKey: string): void;
  voiceRecogButtonPress(): void;
  /** Listens until `finishButtonPressed`. */
  voiceRecogButtonPressLongSpeech(): void;
  finishButtonPressed(): void;
  cancelButtonPressed(): void;
}

/** Android. */
export interface CompressImageModule {
  /** `path` without "file://", the size in KB; '' when it failed. */
  compressImageToSizeReturnUrl(path: string, size: number): Promise<string>;
}

/** Sizes in bytes. */
export interface HttpCache {
  getHttpCacheSize(): Promise<number>;
  getImageCacheSize(): Promise<number>;
  clearCache(): Promise<void>;
  clearImageCache(): Promise<void>;
}
