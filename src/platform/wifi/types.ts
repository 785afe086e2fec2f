export interface Wifi {
  /** The name of the network that the phone is in; rejects without one or without the permission. */
  currentSsid(): Promise<string>;
}
