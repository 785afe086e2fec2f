export interface BundleUpdateDescription {
  /** True when there is a bundle to download. */
  update: boolean;
  /** JSON text: {showUpateAlert, forceUpdate, title, content, updateMessage}. */
  metaInfo?: string;
}

/** Over-the-air updates of the JavaScript bundle. */
export interface BundleUpdate {
  /** True for the whole first run of a bundle that was switched to. */
  isFirstRun: boolean;
  check(appKey: string): Promise<BundleUpdateDescription | undefined>;
  /**
   * The new bundle's hash. Rejects when the download fails, and also when the bundle isn't the announced
   * one: its digest and the maker's signature are checked before anything can switch to it.
   */
  download(description: BundleUpdateDescription): Promise<string | undefined>;
  /** Restarts the app into the new bundle. */
  switchNow(hash: string): void;
  switchLater(hash: string): void;
  /** Confirms the running bundle. The service rolls back one that is never confirmed. */
  markGood(): void;
}
