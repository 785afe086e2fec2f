/** The safe-area insets of the window that the app started in. */
export interface Screen {
  /** 0 in a browser, which keeps its bars outside the page. */
  statusBarHeight: number;
  /** An iPhone of the X family: rounded screen, notch, home indicator. */
  isNotchedIphone: boolean;
  /** The part at the bottom that the home indicator covers. */
  bottomInset: number;
  /** In landscape, what the notch or Android's navigation bar may cover on either side. */
  landscapeInset: number;
}
