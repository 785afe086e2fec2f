export interface Location {
  /** iOS's prompt, which it shows once. Android asks through `PermissionUtil`, so there this does nothing. */
  requestOnIos(): Promise<void>;
}
