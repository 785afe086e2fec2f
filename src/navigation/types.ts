/** Params that every page accepts besides its own. */
export interface CommonParams {
  /** Analytics tags of the pages that led here. */
  parentPageCodeTag?: string;
  /** The duration of the transition; 0 shows the page at once. */
  transitionSpec?: { duration: number };
  transition?: 'forHorizontal';
  needLogin?: boolean;
  loginState?: boolean;
  noDirectEnter?: boolean;
  /** Opened from outside its sub-app: going back leaves the whole sub-app. */
  isHomeNavigation?: boolean;
}

export type Params = Record<string, unknown>;
export interface Target {
  routeName: string;
  params?: object;
}

// A route whose parameters are all optional may be opened without any.
type Args<P> = object extends P ? [params?: P & CommonParams] : [params: P & CommonParams];

/** The navigation of one page, within its own stack. */
export interface PageNavigation<Routes> {
  readonly routeName: string;
  /** Opens a page on top, also one of the same route. */
  navigate<Name extends keyof Routes>(name: Name, ...args: Args<Routes[Name]>): void;
  replace<Name extends keyof Routes>(name: Name, ...args: Args<Routes[Name]>): void;
  /** For destinations that a server, a link or another page names; an unknown name opens nothing. */
  open(target: Target, how?: 'push' | 'replace' | 'replaceAtOnce'): void;
  /** Closes this page and what lies above it; false when there is nothing below or the page is gone. */
  goBack(): boolean;
  /** Closes this page alone, for use after a wait: a link or a push may have opened another above it. */
  close(): boolean;
  /** True as soon as the page is off the stack, while it is still sliding out. */
  isClosed?(): boolean;
  /** Closes the given number of pages from the top of the stack. */
  pop(count?: number): void;
  popToTop(): void;
  reset(targets: Target[]): void;
  setParams(params: object): void;
  isFocused(): boolean;
  /** Returns the unsubscribe function. */
  addListener(event: 'focus' | 'blur', listener: () => void): () => void;
}

export interface PageProps<Routes, Name extends keyof Routes, ScreenProps = unknown> {
  navigation: PageNavigation<Routes>;
  params: Routes[Name] & CommonParams;
  screenProps: ScreenProps;
}
