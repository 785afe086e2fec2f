import { standInOrigin } from '../../backend/standInOrigin';
import { showAlert } from '../../systemAlert';
import type { NativeModules, RNBridgeModule } from '../types';
import { httpCache } from './httpCache';
import { areNotificationsEnabled, setBadge } from './notifications';
import { speechRecognizer } from './speechRecognizer';
import { standInUnionPay } from './standInPayments';
import { openShareSheet, type SharedContent } from './systemShare';

const camera = async () => (await import('expo-camera')).Camera;
const imagePicker = () => import('expo-image-picker');
const speech = async () => (await import('expo-speech-recognition')).ExpoSpeechRecognitionModule;

const permission =
  (query: () => Promise<{ granted: boolean }>): RNBridgeModule['checkVideoAuthAction'] =>
  callback =>
    void query().then(
      ({ granted }) => callback(granted ? '1' : '0'),
      () => callback('0'),
    );

const share = (content: SharedContent, callback: (answer?: { message: string }) => void) =>
  void openShareSheet(content).then(
    isShared => callback(isShared ? { message: 'success' } : undefined),
    () => callback(),
  );

const shareCard: RNBridgeModule['UMShareInfo'] = ({ title, content, targetUrl }, callback) =>
  share({ title, content, url: targetUrl }, callback);

const bridgeModule: RNBridgeModule = {
  setAppIconBadgeNumber: setBadge,
  initUMengSDK() {},
  // iOS has no public call with which an app ends itself.
  exitApp: () => showAlert('温馨提示', '请返回主屏幕以退出澄醴阁。', [{ text: '确定' }]),
  RNInvokeOCGetAppInfoCallBack: (_, callback) =>
    void import('expo-application').then(
      ({ nativeApplicationVersion: nowVersion }) => callback(null, nowVersion ? { nowVersion } : undefined),
      callback,
    ),
  checkVideoAuthAction: permission(async () => (await camera()).getCameraPermissionsAsync()),
  requestVideoAuthAction: permission(async () => (await camera()).requestCameraPermissionsAsync()),
  // The system asks about speech recognition, too. Who refused that must also be shown the way to the settings.
  checkAudioAuthAction: permission(async () => (await speech()).getPermissionsAsync()),
  requestAudioAuthAction: permission(async () => (await speech()).requestPermissionsAsync()),
  checkPhotoAuthAction: permission(async () => (await imagePicker()).getMediaLibraryPermissionsAsync()),
  requestPhotoAuthAction: permission(async () => (await imagePicker()).requestMediaLibraryPermissionsAsync()),
  checkIsOpenNotification: permission(async () => ({ granted: await areNotificationsEnabled() })),
  UMShareInfo: shareCard,
  UMMiniShareInfo: shareCard,
  authAndShareboardShareImage: ({ imageUrl }, callback) => share({ url: imageUrl }, callback),
};

export const iosFallbacks: NativeModules = {
  RNBridgeModule: bridgeModule,
  BDSpeechRecognizerModule: speechRecognizer,
  HttpCache: httpCache,
  Unionpay: standInOrigin ? standInUnionPay.ios : undefined,
};
