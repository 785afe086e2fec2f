import { appVersion } from '@/config/settings';
import type { Ability, Phone, PhoneEvents, PhoneSettings, Rejection } from './phone.types';
import { SILENCE } from './phone.types';

const defaults: PhoneSettings = {
  launch: undefined,
  versionName: appVersion.name,
  versionCode: appVersion.code,
  channel: 'official',
  network: true,
  permissions: {},
  lens: 'camera',
  bluetooth: 'on',
  cabinet: 'near',
  wifiName: '酒窖',
  notifications: true,
  pushToken: 'browser-phone',
  weChat: 'installed',
  oneKeyLogin: false,
  bundleUpdate: undefined,
  freshBundle: false,
  speech: ['拉菲古堡'],
  storageFails: false,
  httpCacheSize: 1_200_000,
  imageCacheSize: 3_800_000,
};

/** Even reading the property throws where the user blocks storage; Node may have none. */
export const browserStorage = (name: 'localStorage' | 'sessionStorage'): Storage | undefined => {
  try {
    return globalThis[name];
  } catch {
    return undefined;
  }
};

// Settings survive a reload, so that a launch can be tested with them.
const session = browserStorage('sessionStorage');
const settings: PhoneSettings = { ...defaults, ...JSON.parse(session?.getItem('phone') ?? '{}') };

export const phoneSetting = <Name extends keyof PhoneSettings>(name: Name): PhoneSettings[Name] =>
  settings[name];

type Listener = (payload: never) => void;
const listeners = new Map<string, Set<Listener>>();

interface AllEvents extends PhoneEvents {
  /** A setting has changed. */
  settingChange: undefined;
}

export const onPhone = <Event extends keyof AllEvents>(
  event: Event,
  listener: (payload: AllEvents[Event]) => void,
): { remove(): void } => {
  const own = listeners.get(event) ?? new Set();
  listeners.set(event, own.add(listener));
  return { remove: () => void own.delete(listener) };
};

const emit = (event: string, payload?: unknown) => {
  for (const listener of [...(listeners.get(event) ?? [])]) listener(payload as never);
};

const queuedAnswers = new Map<Ability, { value: unknown; delayMs: number }[]>();

/**
 * The next queued answer for `ability`. Without one the user picks it in a sheet, which also shows `detail`.
 */
export const awaitAnswer = async <Value>(ability: Ability, detail = ''): Promise<Value> => {
  const ready = queuedAnswers.get(ability)?.shift();
  const { value, delayMs } = ready ?? (await (await import('./sheet')).promptUser(ability, detail));
  if (delayMs > 0) await new Promise(resolve => setTimeout(resolve, delayMs));
  if (value === SILENCE) return new Promise(() => {});
  if (isRejection(value)) throw value.fails;
  if (detail.includes('HKPAY')) await (await import('../backend/notifyShop')).notifyShop(detail, value);
  return value as Value;
};

const isRejection = (value: unknown): value is Rejection =>
  typeof value === 'object' && value !== null && 'fails' in value;

export const phone: Phone = {
  answer(ability, value, delayMs = 0) {
    queuedAnswers.set(ability, [...(queuedAnswers.get(ability) ?? []), { value, delayMs }]);
  },
  send: emit,
  set(name, value) {
    settings[name] = value;
    session?.setItem('phone', JSON.stringify(settings));
    emit('settingChange');
  },
};

if (typeof window !== 'undefined') {
  window.phone = phone;
  // Without a network the app's requests fail, while the page itself can still load its scripts.
  const { open } = XMLHttpRequest.prototype;
  XMLHttpRequest.prototype.open = function (method: string, url: string | URL) {
    open.call(this, method, settings.network ? String(url) : 'http://127.0.0.1:1/', true);
  };
}
