import { onAppLink } from '@/platform/appLinks';
import type { AppLink } from '@/platform/appLinks/types';
import { appState } from '@/platform/appState';
import { nativeModules, onNativeEvent } from '@/platform/nativeModules';
import { osIsIos } from '@/platform/os';
import { recordOf } from '../recordOf';

/** The alias type under which the push service knows a member. */
export const AliasType = { Marvessan: 'RN.WINESHOP' } as const;

type Handler = (message: unknown) => void;
type Event = 'DidOpenMessage' | 'DidReceiveMessage';

let subscriptions: Partial<Record<Event | 'appLinks', { remove(): void }>> = {};

/** The first handler stays until all are cleared. */
const subscribe = (event: Event, handler: Handler) => {
  const push = nativeModules.UmengPush;
  if (push) subscriptions[event] ??= onNativeEvent('UmengPush', push[event], handler);
};

const DUPLICATE_WINDOW = 2000;

/** The link or page that an opened message leads to. */
const destinationOf = (message: unknown) => {
  try {
    const payload = recordOf<AppLink>(osIsIos ? message : Object(message).extra);
    return payload?.uri ?? payload?.page;
  } catch {
    return undefined;
  }
};

/** A host's push module reports links and shortcuts as well as the system does. The later report is dropped. */
const subscribeToOpened = (handler: Handler) => {
  let last: { source: string; destination?: string; time: number } | undefined;
  const from = (source: 'host' | 'system') => (message: unknown) => {
    const destination = destinationOf(message);
    const isDuplicate =
      !!destination &&
      last?.destination === destination &&
      last.source !== source &&
      Date.now() - last.time < DUPLICATE_WINDOW;
    last = isDuplicate ? undefined : { source, destination, time: Date.now() };
    if (!isDuplicate) handler(message);
  };
  subscribe('DidOpenMessage', from('host'));
  subscriptions.appLinks ??= onAppLink(link => from('system')(osIsIos ? link : { extra: link }));
};

export const UmengPush = {
  getDeviceToken: (callback: (token: string) => void) => nativeModules.UmengPush?.getDeviceToken(callback),

  setAlias(alias: string, type: string, callback: (result: unknown) => void = () => {}) {
    if (alias && type) nativeModules.UmengPush?.setAlias(alias, type, callback);
  },

  /** The user tapped a message, a link to the app or a home-screen shortcut. */
  didOpenMessage: subscribeToOpened,

  /** A message arrived while the app is in front. */
  didReceiveMessage: (handler: Handler) =>
    subscribe('DidReceiveMessage', message => {
      if (appState.current() !== 'background') handler(message);
    }),

  clearOpenMessageSubscription() {
    for (const subscription of Object.values(subscriptions)) subscription.remove();
    subscriptions = {};
  },
};
