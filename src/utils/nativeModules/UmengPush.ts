import { appState } from '@/platform/appState';
import { nativeModules, onNativeEvent } from '@/platform/nativeModules';

/** The alias type under which the push service knows a member. */
export const AliasType = { Marvessan: 'RN.WINESHOP' } as const;

type Handler = (message: unknown) => void;
type Event = 'DidOpenMessage' | 'DidReceiveMessage';

let subscriptions: Partial<Record<Event, { remove(): void }>> = {};

/** The first handler stays until all are cleared. */
const subscribe = (event: Event, handler: Handler) => {
  const push = nativeModules.UmengPush;
  if (push) subscriptions[event] ??= onNativeEvent('UmengPush', push[event], handler);
};

export const UmengPush = {
  getDeviceToken: (callback: (token: string) => void) => nativeModules.UmengPush?.getDeviceToken(callback),

  setAlias(alias: string, type: string, callback: (result: unknown) => void = () => {}) {
    if (alias && type) nativeModules.UmengPush?.setAlias(alias, type, callback);
  },

  /** The user tapped a message. */
  didOpenMessage: (handler: Handler) => subscribe('DidOpenMessage', handler),

  /** A message arrived while the app is in front. */
  didReceiveMessage: (handler: Handler) =>
    subscribe('DidReceiveMessage', message => {
      if (appState.current() !== 'background') handler(message);
    }),

  /** Ends both subscriptions. */
  clearOpenMessageSubscription() {
    for (const subscription of Object.values(subscriptions)) subscription.remove();
    subscriptions = {};
  },
};
