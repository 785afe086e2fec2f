import { shortcutLinks } from '../appLinks/types';
import { osIsIos } from '../os';
import { isGranted, requestPermission } from '../phone/permissions';
import { awaitAnswer, onPhone, phone, phoneSetting } from '../phone/phone';
import type { PermissionName } from '../phone/phone.types';
import { recognizer } from '../phone/recognizer';
import { showAlert } from '../systemAlert';
import type {
  IsHostModule,
  NativeModules,
  OneKeyLoginEvent,
  OnNativeEvent,
  RNBridgeModule,
  ShareInfo,
} from './types';

export const onNativeEvent: OnNativeEvent = (_module, event, listener) => onPhone(event, listener);

// The host reports an opened link or shortcut like an opened push.
const open = (payload: object) => phone.send('DidOpenMessage', osIsIos ? payload : { extra: payload });
onPhone('link', uri => open({ uri }));
onPhone('shortcut', shortcut => open(shortcutLinks[shortcut]));
onPhone('push', ({ title, text, opened, ...payload }) => {
  const extra = Object.keys(payload).length > 0 ? payload : undefined;
  // The user can only tap a message that shows a text.
  const hasText = title || opened;
  const message = osIsIos
    ? { ...(hasText && { aps: { alert: { title, body: text } } }), ...payload }
    : { ...(hasText && { body: { title, text } }), ...(extra && { extra }) };
  phone.send(opened ? 'DidOpenMessage' : 'DidReceiveMessage', message);
});

const setAppIconBadgeNumber = (count: number) => {
  document.title = count > 0 ? `(${count}) 澄醴阁` : '澄醴阁';
};

const openSettings = async () => (await import('../phone/settings')).openSettings();

const check =
  (name: PermissionName): RNBridgeModule['checkVideoAuthAction'] =>
  callback =>
    callback(isGranted(name) ? 1 : 0);

const request =
  (name: PermissionName): RNBridgeModule['requestVideoAuthAction'] =>
  async callback =>
    callback((await requestPermission(name)) === 'granted' ? '1' : '0');

const shareOnIos = async (
  { title, imageUrl }: Partial<ShareInfo>,
  callback: (answer?: { message: string }) => void,
) => {
  const message = await awaitAnswer<string>('share', title ?? imageUrl);
  callback(message === 'success' ? { message } : undefined);
};

const shareOnAndroid = async (title: string, callback: (code: number, result: string) => void) =>
  callback(200, await awaitAnswer('share', title));

const ios: NativeModules = {
  RNBridgeModule: {
    setAppIconBadgeNumber,
    initUMengSDK() {},
    exitApp: async () => (await import('../phone/box')).showClosedApp(),
    RNInvokeOCGetAppInfoCallBack: (_, callback) =>
      callback(null, { nowVersion: phoneSetting('versionName') }),
    checkVideoAuthAction: check('camera'),
    checkPhotoAuthAction: check('album'),
    checkAudioAuthAction: check('audio'),
    checkIsOpenNotification: callback => callback(phoneSetting('notifications') ? 1 : 0),
    requestVideoAuthAction: request('camera'),
    requestPhotoAuthAction: request('album'),
    requestAudioAuthAction: request('audio'),
    UMShareInfo: shareOnIos,
    UMMiniShareInfo: shareOnIos,
    authAndShareboardShareImage: shareOnIos,
  },
  Unionpay: {
    startPay: (tn, _environment, callback) =>
      awaitAnswer<string>('unionPay', tn).then(code => phone.send('UnionPay_Resp', { code }), callback),
    startPay_GZUNPay: data => awaitAnswer('unionPayGZUNPay', data),
    isPaymentAppInstalled: callback => callback(true),
  },
  BDSpeechRecognizerModule: recognizer,
};

const android: NativeModules = {
  VersionModule: {
    setAppIconBadgeNumber,
    initUMengSDK() {},
    isNetworkConnected: async () => phoneSetting('network') && globalThis.navigator?.onLine !== false,
    isNotificationEnabled: callback => callback(phoneSetting('notifications')),
    showToast: async text => (await import('../phone/box')).showNotice(text),
    gotoSetting: openSettings,
    gotoDefaultSetting: openSettings,
    gotoSettingByName: openSettings,
    launchAppDetail: async callback => {
      (await import('../phone/box')).showNotice('应用市场：澄醴阁');
      callback(null);
    },
  },
  UpdateApp: {
    getVersionInfo: async () => ({
      versionName: phoneSetting('versionName'),
      versionCode: phoneSetting('versionCode'),
      umeng_channel_value: phoneSetting('channel'),
    }),
    downloadApkDialog: address => showAlert('正在下载安装包', address),
  },
  UMShareModule: {
    shareboard: (_type, _path, _content, _image, _target, title, callback) => shareOnAndroid(title, callback),
    shareMin: (_type, _path, _content, _image, _target, title, callback) => shareOnAndroid(title, callback),
    share: (_content, _image, _target, title, _media, callback) => shareOnAndroid(title, callback),
    authAndShareboardShareImage: shareOnAndroid,
  },
  UnionPayModule: {
    startPay: tn => awaitAnswer('unionPay', tn),
    startPay_GZUNPay: data => awaitAnswer('unionPayGZUNPay', data),
    isPaymentAppInstalled: async () => {},
  },
};

const oneKeyLogin: NativeModules['ShanYanModule'] = {
  init: async () => {},
  async openLoginPage() {
    const events = await awaitAnswer<OneKeyLoginEvent | OneKeyLoginEvent[]>('oneKeyLogin');
    for (const event of [events].flat()) phone.send('shanyan_native_events', event);
  },
  closeLoginPage() {},
  setLoadingVisibility() {},
};

export const nativeModules: NativeModules = {
  ...(osIsIos ? ios : android),
  UmengPush: {
    DidOpenMessage: 'DidOpenMessage',
    DidReceiveMessage: 'DidReceiveMessage',
    getDeviceToken: callback => callback(phoneSetting('pushToken')),
    setAlias: (_alias, _type, callback) => callback(true),
  },
  UMAnalyticsModule: {
    onPageBegin() {},
    onPageStart() {},
    onPageEnd() {},
    onEvent() {},
    onEventWithMap() {},
    profileSignInWithPUID() {},
    profileSignOff() {},
  },
  HttpCache: {
    getHttpCacheSize: async () => phoneSetting('httpCacheSize'),
    getImageCacheSize: async () => phoneSetting('imageCacheSize'),
    clearCache: async () => phone.set('httpCacheSize', 0),
    clearImageCache: async () => phone.set('imageCacheSize', 0),
  },
  get ShanYanModule() {
    return phoneSetting('oneKeyLogin') ? oneKeyLogin : undefined;
  },
};

export const isHostModule: IsHostModule = name => !!nativeModules[name];
