import type { Ability, Facts, Phone, PhoneEvents, Refusal } from './phone.types';
import { SILENCE } from './phone.types';

const defaults: Facts = {
  launch: undefined,
  versionName: '8.1.4',
  versionCode: 203,
  channel: 'official',
  network: true,
  permissions: {},
  lens: 'camera',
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

/** Reading the name alone fails where the user lets pages store nothing; Node may have none. */
export const browserStorage = (name: 'localStorage' | 'sessionStorage'): Storage | undefined => {
  try {
    return globalThis[name];
  } catch {
    return undefined;
  }
};

// Facts outlast a reload, so that a start can be tried under them.
const lasting = browserStorage('sessionStorage');
const facts: Facts = { ...defaults, ...JSON.parse(lasting?.getItem('phone') ?? '{}') };

export const fact = <Name extends keyof Facts>(name: Name): Facts[Name] => facts[name];

type Listener = (payload: never) => void;
const listeners = new Map<string, Set<Listener>>();

interface Heard extends PhoneEvents {
  /** One of the facts has changed. */
  fact: undefined;
}

export const onPhone = <Event extends keyof Heard>(
  event: Event,
  listener: (payload: Heard[Event]) => void,
): { remove(): void } => {
  const own = listeners.get(event) ?? new Set();
  listeners.set(event, own.add(listener));
  return { remove: () => void own.delete(listener) };
};

const tell = (event: string, payload?: unknown) => {
  for (const listener of [...(listeners.get(event) ?? [])]) listener(payload as never);
};

const prepared = new Map<Ability, { value: unknown; delayMs: number }[]>();

/**
 * What the app gets for `ability`: the answer prepared for it, else the one that the user picks in a sheet
 * on the phone's screen, where `detail` says what it is about.
 */
export const ask = async <Value>(ability: Ability, detail = ''): Promise<Value> => {
  const ready = prepared.get(ability)?.shift();
  const { value, delayMs } = ready ?? (await (await import('./sheet')).askUser(ability, detail));
  if (delayMs > 0) await new Promise(resolve => setTimeout(resolve, delayMs));
  if (value === SILENCE) return new Promise(() => {});
  if (isRefusal(value)) throw value.fails;
  if (detail.includes('HKPAY')) await (await import('./paymentPartner')).notifyShop(detail, value);
  return value as Value;
};

const isRefusal = (value: unknown): value is Refusal =>
  typeof value === 'object' && value !== null && 'fails' in value;

export const phone: Phone = {
  answer(ability, value, delayMs = 0) {
    prepared.set(ability, [...(prepared.get(ability) ?? []), { value, delayMs }]);
  },
  send: tell,
  set(name, value) {
    facts[name] = value;
    lasting?.setItem('phone', JSON.stringify(facts));
    tell('fact');
  },
};

if (typeof window !== 'undefined') {
  window.phone = phone;
  // Without a network the app's requests fail, while the page itself can still load its scripts.
  const { open } = XMLHttpRequest.prototype;
  XMLHttpRequest.prototype.open = function (method: string, url: string | URL) {
    open.call(this, method, facts.network ? String(url) : 'http://127.0.0.1:1/', true);
  };
}
