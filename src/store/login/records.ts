/** A login's result. It may name a web page to open next. */
export interface LoginSecrets {
  /** The access token. */
  Secret: string;
  Aun: string;
  redirectUrl?: string;
  title?: string;
  showNavBar?: boolean;
  noRedirect?: boolean;
}

export interface OneKeyLogin {
  /** The carrier's. */
  token: string;
  md5Code: string;
  timestamp: number;
  platform: 'ios' | 'android';
  deviceUniqueId: string;
}

export interface ScanningLogin {
  /** From the scanned code. */
  token: string;
  /** One of `ScanningLoginStates`. */
  state: number;
  userName?: string;
}
