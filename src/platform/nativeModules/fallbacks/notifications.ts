import { osIsIos } from '../../os';

const notifications = () => import('expo-notifications');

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
