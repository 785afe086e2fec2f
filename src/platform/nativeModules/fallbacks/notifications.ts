import { osIsIos } from '../../os';

/** Without its handler the library shows no push that arrives while the app is open: the app does that itself. */
export const notifications = async () => {
  const library = await import('expo-notifications');
  library.setNotificationHandler(null);
  return library;
};

export const areNotificationsEnabled = (): Promise<boolean> =>
  notifications()
    .then(({ getPermissionsAsync }) => getPermissionsAsync())
    .then(
      ({ granted }) => granted,
      () => false,
    );

export const setBadge = (count: number) =>
  void notifications()
    .then(async ({ requestPermissionsAsync, setBadgeCountAsync }) => {
      // iOS shows no badge without the permission, and prompts only the first time.
      if (osIsIos && count > 0) await requestPermissionsAsync();
      await setBadgeCountAsync(count);
    })
    .catch(console.warn);
