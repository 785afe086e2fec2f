export type AndroidPermission =
  'CAMERA' | 'WRITE_EXTERNAL_STORAGE' | 'ACCESS_COARSE_LOCATION' | 'ACCESS_FINE_LOCATION';

/** Android's run-time permissions; iOS asks through `RNBridgeModule`. */
export interface AndroidPermissions {
  apiLevel: number;
  check(permission: AndroidPermission): Promise<boolean>;
  request(permission: AndroidPermission): Promise<'granted' | 'denied' | 'never_ask_again'>;
}
