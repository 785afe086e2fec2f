import type { AppStateName } from '../appState/types';
import type { LaunchOptions } from '../host/types';
import type { NativeEvents } from '../nativeModules/types';
import type { SampleLabel } from './sampleLabels';

/** The phone that the browser plays, as people and tests hold it: `window.phone`. */
export interface Phone {
  /** Prepares the next answer to what the app will ask; several wait in line. */
  answer(ability: Ability, value: unknown, delayMs?: number): void;
  /** Makes something happen. */
  send<Event extends keyof PhoneEvents>(event: Event, payload?: PhoneEvents[Event]): void;
  /** Changes a fact about the phone. It holds until the browser tab closes. */
  set<Name extends keyof Facts>(name: Name, value: Facts[Name]): void;
}

/** What a person, a partner or a service answers. */
export type Ability =
  | 'permission'
  | 'photoLibrary'
  | 'weChatPay'
  | 'weChatMiniProgram'
  | 'alipay'
  | 'alipayGZUNPay'
  | 'unionPay'
  | 'unionPayGZUNPay'
  | 'share'
  | 'oneKeyLogin';

/** An answer that makes the asked operation reject with `fails`. */
export interface Refusal {
  fails: unknown;
}

/** An answer that never comes. */
export const SILENCE = 'silence';

/** The events of the host's modules can also be sent as they are, by their own names. */
export interface PhoneEvents extends NativeEvents {
  push: PushMessage;
  link: string;
  shortcut: Shortcut;
  /** A code before the camera. */
  scan: { data: string; type: string };
  back: undefined;
  appState: AppStateName;
  /** The system has ended the process that draws the open web page. */
  webViewGone: { crashed: boolean };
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

export interface Facts {
  /** For the next load alone. */
  launch: LaunchOptions | undefined;
  versionName: string;
  versionCode: number;
  channel: string;
  network: boolean;
  /** 'ask' is a permission that the user was never asked for, 'never' one refused for good. */
  permissions: Partial<Record<PermissionName, 'granted' | 'ask' | 'denied' | 'never'>>;
  /** What the photo camera sees: the computer's own camera, or a sample. With 'broken' every capture fails. */
  lens: 'camera' | 'broken' | SampleLabel;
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
