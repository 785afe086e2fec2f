import type { AppStateName } from '../appState/types';
import type { LaunchOptions } from '../host/types';
import type { NativeEvents } from '../nativeModules/types';
import type { SampleLabel } from './sampleLabels';

/** The simulated phone, as the panel and tests control it: `window.phone`. */
export interface Phone {
  /** Queues the answer to the app's next call of this ability. */
  answer(ability: Ability, value: unknown, delayMs?: number): void;
  /** Emits an event. */
  send<Event extends keyof PhoneEvents>(event: Event, payload?: PhoneEvents[Event]): void;
  /** Changes a setting. It lasts until the browser tab closes. */
  set<Name extends keyof PhoneSettings>(name: Name, value: PhoneSettings[Name]): void;
}

/** Calls that the user or a partner's app answers. */
export type Ability =
  | 'permission'
  | 'photoLibrary'
  | 'cabinetWifi'
  | 'weChatPay'
  | 'weChatMiniProgram'
  | 'alipay'
  | 'alipayGZUNPay'
  | 'unionPay'
  | 'unionPayGZUNPay'
  | 'share'
  | 'oneKeyLogin';

/** An answer that makes the call reject with `fails`. */
export interface Rejection {
  fails: unknown;
}

/** An answer that never comes. */
export const SILENCE = 'silence';

/** The events of the host's modules can also be sent as they are, by their own names. */
export interface PhoneEvents extends NativeEvents {
  push: PushMessage;
  link: string;
  shortcut: Shortcut;
  /** A code in front of the camera. */
  scan: { data: string; type: string };
  back: undefined;
  appState: AppStateName;
  /** The system has ended the process that renders the open web page. */
  webViewGone: undefined;
}

/** `title` and `text` are what the notification shows, everything else is the payload. */
export interface PushMessage {
  title?: string;
  text?: string;
  /** The user tapped the notification; otherwise it arrives while the app is in front. */
  opened?: boolean;
  page?: string;
  params?: Record<string, unknown> | string;
  uri?: string;
  showMessage?: boolean;
  [field: string]: unknown;
}

export type Shortcut = 'DiscernWine' | 'WineKnowledge' | 'MemberShop' | 'OverseaShop';

export type PermissionName = 'camera' | 'album' | 'audio' | 'location';

export interface PhoneSettings {
  /** For the next load only. */
  launch: LaunchOptions | undefined;
  versionName: string;
  versionCode: number;
  channel: string;
  network: boolean;
  /** 'ask': never requested yet. 'never': denied permanently. */
  permissions: Partial<Record<PermissionName, 'granted' | 'ask' | 'denied' | 'never'>>;
  /** What the photo camera sees: the computer's own camera, or a sample. With 'broken' every capture fails. */
  lens: 'camera' | 'broken' | SampleLabel;
  /** Android switches an adapter that is 'off' on when the app asks, but not one that 'staysOff'. */
  bluetooth: 'on' | 'off' | 'staysOff';
  /** How the cabinet without a screen behaves over Bluetooth. */
  cabinet: 'near' | 'several' | 'absent' | 'slow' | 'refuses' | 'noService' | 'drops' | 'lateReply';
  /** Empty when the phone is in no Wi-Fi network. */
  wifiName: string;
  notifications: boolean;
  pushToken: string;
  /** 'refused' is installed but declines the app's registration. */
  weChat: 'installed' | 'missing' | 'refused';
  /** Whether the host app has the carrier's login. */
  oneKeyLogin: boolean;
  /** What the update service offers. */
  bundleUpdate: OfferedBundle | undefined;
  /** The bundle was switched to and nobody has confirmed it yet. */
  freshBundle: boolean;
  /** The phrases that the microphone hears, or the code of an error. */
  speech: string[] | string;
  /** Every write to the storage fails, as on a full phone. */
  storageFails: boolean;
  /** In bytes. */
  httpCacheSize: number;
  imageCacheSize: number;
}

export interface OfferedBundle {
  /** The texts and flags that come with it. */
  metaInfo?: Record<string, unknown> | string;
  /** 'damaged' and 'forged' are downloaded, but aren't what the maker announced and signed. */
  download?: 'good' | 'damaged' | 'forged' | 'fails' | 'silence';
  delayMs?: number;
}

declare global {
  interface Window {
    phone: Phone;
  }
}
