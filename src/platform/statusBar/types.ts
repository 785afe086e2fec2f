export interface StatusBar {
  /** The colour of its texts. */
  setContent(style: 'light-content' | 'dark-content', animated?: boolean): void;
  setHidden(hidden: boolean): void;
}
