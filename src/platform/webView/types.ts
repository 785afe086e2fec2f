import type { StyleProp, ViewStyle } from 'react-native';
import { isRefusedUrl } from '../linking/types';

export interface WebPageState {
  /** Of the page on screen, or of the one that may replace it while `loading`. */
  url: string;
  title: string;
  loading: boolean;
  canGoBack: boolean;
  canGoForward: boolean;
}

/** Shows the page at `url`, or else the page whose markup is `html`. Another value loads another page. */
export interface WebViewProps {
  url?: string;
  html?: string;
  userAgentSuffix?: string;
  scrollEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** What the page posts with `ReactNativeWebView.postMessage(text)`; `url` is the posting page's. */
  onMessage?(message: { text: string; url: string }): void;
  /**
   * Called before a page loads; false cancels the load. Android calls it only when the page itself
   * navigates, iOS also for loads that the app starts.
   */
  onLoadRequest?(request: WebPageState): boolean;
  onLoadStart?(): void;
  /** A load ends with this or with `onLoadError`. */
  onLoadEnd?(): void;
  onLoadError?(): void;
  onNavigationStateChange?(state: WebPageState): void;
  /** The system has ended the page's process. The view stays blank until the page is loaded again. */
  onProcessGone?(): void;
  /** Android: a video of the page entered or left full screen. */
  onFullScreenChange?(isFullScreen: boolean): void;
}

export interface WebViewHandle {
  /** The page receives it as a `message` event: of its document on Android, of its window on iOS. */
  postMessage(text: string): void;
  goBack(): void;
  reload(): void;
  leaveFullScreen(): void;
}

/** The shop is down, and its server's software answers in its place. */
export const isGatewayError = (status: number): boolean => status === 502 || status === 504;

export const isWebAddress = (url: string): boolean => /^https?:\/\//i.test(url);

/** The callback gets links of any scheme, so that it can open other apps; only web pages ever load. */
export const mayLoad = (request: WebPageState, onLoadRequest: WebViewProps['onLoadRequest']): boolean =>
  !isRefusedUrl(request.url) && (onLoadRequest?.(request) ?? true) && isWebAddress(request.url);
