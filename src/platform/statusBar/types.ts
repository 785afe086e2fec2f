export interface StatusBar {
  /** The colour of its texts. */
  setContent(style: 'light-content' | 'dark-content', animated?: boolean): void;
  /** Android only. */
  setBackground(color: string, animated?: boolean): void;
  /** Android only: the app draws below the bar. */
  setTranslucent(translucent: boolean): void;
  setHidden(hidden: boolean): void;
}
