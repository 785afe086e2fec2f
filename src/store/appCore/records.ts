/**
 * Ties a device's push token to an account, with `md5Code` and `timestamp` alongside.
 */
export interface PushDevice {
  accountId: number;
  deviceToken: string;
  md5Code: string;
  timestamp: number;
}
