/** The launch options from the host app. The fields depend on the OS. */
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
