/** A cookie for the retailer's web pages. */
export interface WebCookie {
  name: string;
  value: string;
  /** With a leading dot: seen by every sub-domain. */
  domain: string;
  origin: string;
  path: '/';
  /** iOS only. */
  version?: '1';
  /** A date-time text; '' ends the cookie with the session. */
  expiration: string;
}

/** The store that the app shares with its web pages. */
export interface Cookies {
  set(cookie: WebCookie): Promise<void>;
  /** Removes the cookie from every domain. Android's store can't: it rejects. */
  clearByName(name: string): Promise<void>;
}
