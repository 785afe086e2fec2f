/** How the host app started the scripts. Which fields there are depends on the system. */
export interface LaunchOptions {
  UIApplicationLaunchOptionsRemoteNotificationKey?: {
    page?: string;
    params?: Record<string, unknown> | string;
  };
  UIApplicationLaunchOptionsShortcutItemKey?: string;
  URLKey?: string;
  page?: string;
  params?: Record<string, unknown> | string;
  uri?: string;
}
