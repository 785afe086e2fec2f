import { Linking } from 'react-native';
import type { LaunchOptions } from '../host/types';
import { isHostModule } from '../nativeModules';
import { notifications } from '../nativeModules/fallbacks/notifications';
import { osIsIos } from '../os';
import { type OnAppLink, shortcutLinks } from './types';

/** Other schemes are payment apps returning; their SDKs handle those. */
const isAppLink = (url?: string | null): url is string => !!url && /^(marvessan|https):/i.test(url);

/**
 * The library reads the shortcut that started the app once, when it loads. On iOS the system names it only after
 * the scripts have started.
 */
const quickActions = () => import('expo-quick-actions');

export const onAppLink: OnAppLink = listener => {
  const links = Linking.addEventListener('url', ({ url }) => {
    if (isAppLink(url)) listener({ uri: url, IsUniversalLink: /^https:/i.test(url) });
  });
  const shortcuts = quickActions().then(({ addListener }) =>
    addListener(({ id }) => {
      const shortcut = Object.entries(shortcutLinks).find(([name]) => id.endsWith(`.${name}`));
      if (shortcut) listener(shortcut[1]);
    }),
  );
  return {
    remove() {
      links.remove();
      void shortcuts.then(subscription => subscription.remove());
    },
  };
};

/** iOS. Expo's scene delegate passes on no push, but expo-notifications keeps the one that was tapped. */
const launchPush = async () => {
  // Only the partner's module brings pushes.
  if (!isHostModule('UmengPush')) return undefined;
  const { getLastNotificationResponse } = await notifications();
  const trigger = getLastNotificationResponse()?.notification.request.trigger;
  return trigger && 'payload' in trigger ? trigger.payload : undefined;
};

/** Adds the push, link or shortcut that started the app, where the host app hasn't passed it itself. */
export const withLaunchLink = async (options: LaunchOptions): Promise<LaunchOptions> => {
  const url = await Linking.getInitialURL().catch(() => null);
  const link = isAppLink(url) ? url : undefined;
  if (!osIsIos) return { ...options, uri: options.uri || link };
  return {
    ...options,
    UIApplicationLaunchOptionsRemoteNotificationKey:
      options.UIApplicationLaunchOptionsRemoteNotificationKey || (await launchPush().catch(() => undefined)),
    URLKey: options.URLKey || link,
    UIApplicationLaunchOptionsShortcutItemKey:
      options.UIApplicationLaunchOptionsShortcutItemKey || (await quickActions()).initial?.id,
  };
};
