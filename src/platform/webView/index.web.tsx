import { Component, createRef } from 'react';
import { View } from 'react-native';
import { reach, realAddress } from '../backend';
import { osIsAndroid, osIsIos } from '../os';
import { onPhone } from '../phone/phone';
import {
  isGatewayError,
  isWebAddress,
  mayLoad,
  type WebPageState,
  type WebViewHandle,
  type WebViewProps,
} from './types';

/** A message from the script in the shop's pages. Title and address are read from the frame itself. */
type Report =
  | { kind: 'message'; text: string }
  | { kind: 'leave'; url: string; replaces: boolean }
  | { kind: 'page'; isNewEntry: boolean };

interface Load {
  id: number;
  url: string;
}

const INLINE_PAGE = 'about:srcdoc';
/** Such a page may have added a fragment to its address. */
const isInline = (url: string) => url.startsWith(INLINE_PAGE);

const LOAD_TIMEOUT_MS = 6000;
const PERMISSIONS = "autoplay; fullscreen; camera 'none'; microphone 'none'";
/** Foreign pages may do what a page needs, but not replace the app. */
const FOREIGN_SANDBOX =
  'allow-scripts allow-same-origin allow-forms allow-modals allow-downloads allow-popups allow-popups-to-escape-sandbox';

/**
 * Each load gets a frame of its own. One long-lived frame would add its pages to the history of the whole
 * window, and the browser's back button would undo those before it reached the app.
 */
export class WebView extends Component<WebViewProps, { load?: Load }> implements WebViewHandle {
  override state: { load?: Load } = {};
  private readonly frame = createRef<HTMLIFrameElement>();
  private readonly listening = new AbortController();
  private visited: string[] = [];
  private index = -1;
  private title = '';
  private loads = 0;
  private isLoading = false;
  private isFullScreen = false;
  private timer?: ReturnType<typeof setTimeout>;

  override componentDidMount() {
    const { signal } = this.listening;
    window.addEventListener('message', this.onPageMessage, { signal });
    document.addEventListener('fullscreenchange', this.watchFullScreen, { signal });
    const crash = onPhone('webViewGone', this.onProcessGone);
    signal.addEventListener('abort', crash.remove);
    // Wait until the parent screen has mounted, or it would miss the first events.
    this.timer = setTimeout(this.openSource);
  }

  override componentDidUpdate({ url, html }: WebViewProps) {
    if (url !== this.props.url || html !== this.props.html) this.openSource();
  }

  override componentWillUnmount() {
    this.listening.abort();
    clearTimeout(this.timer);
  }

  postMessage(text: string) {
    this.frame.current?.contentWindow?.postMessage(text, location.origin);
  }

  goBack() {
    if (this.index > 0) this.loadEntry(this.index - 1);
  }

  reload() {
    if (this.index >= 0) this.loadEntry(this.index);
  }

  leaveFullScreen() {
    if (this.isFullScreen) document.exitFullscreen();
  }

  private openSource = () => {
    const { url, html } = this.props;
    if (html !== undefined) this.visit(INLINE_PAGE);
    else if (url && !isWebAddress(url)) this.fail();
    else if (url && this.mayStart(url)) this.visit(url);
  };

  private loadEntry(index: number) {
    if (!this.mayStart(this.visited[index]!)) return;
    this.index = index;
    this.load();
  }

  private mayStart(url: string) {
    return !osIsIos || isInline(url) || this.mayLoad(url);
  }

  private mayLoad(url: string) {
    return mayLoad({ ...this.pageState(), url }, this.props.onLoadRequest);
  }

  private visit(url: string, replaces = false) {
    this.enter(url, !replaces);
    this.load();
  }

  private enter(url: string, isNewEntry: boolean) {
    if (isNewEntry) this.visited.splice(++this.index, Number.POSITIVE_INFINITY, url);
    else this.visited[this.index] = url;
  }

  private load() {
    clearTimeout(this.timer);
    this.timer = setTimeout(this.fail, LOAD_TIMEOUT_MS);
    this.title = '';
    this.isLoading = true;
    this.setState({ load: { id: ++this.loads, url: this.visited[this.index]! } });
    this.props.onLoadStart?.();
    this.emitState();
  }

  private finishLoad = async () => {
    const { load } = this.state;
    const hasLoaded = await this.hasPageLoaded();
    if (load !== this.state.load || !this.isLoading) return;
    if (!hasLoaded) return this.fail();
    this.endLoad();
    this.readPage();
    this.props.onLoadEnd?.();
    this.emitState();
  };

  private fail = () => {
    this.endLoad();
    this.setState({ load: undefined });
    this.props.onLoadError?.();
  };

  private endLoad() {
    clearTimeout(this.timer);
    this.isLoading = false;
  }

  /** A frame reports the browser's own error page as loaded, too, and hides it like a foreign page. */
  private async hasPageLoaded() {
    const page = this.frame.current?.contentWindow;
    if (this.frame.current?.contentDocument) return isPage(page!);
    const url = this.visited[this.index]!;
    if (reach(url) !== url) return false;
    return fetch(url, { mode: 'no-cors' }).then(
      () => true,
      () => false,
    );
  }

  /** Only same-origin pages can be read. */
  private readPage(isNewEntry = false) {
    const page = this.frame.current?.contentDocument;
    if (!page) return;
    this.enter(realAddress(page.location.href), isNewEntry);
    this.title = page.title;
  }

  private pageState(): WebPageState {
    return {
      url: this.visited[this.index] ?? '',
      title: this.title,
      loading: this.isLoading,
      canGoBack: this.index > 0,
      canGoForward: this.index < this.visited.length - 1,
    };
  }

  private emitState() {
    this.props.onNavigationStateChange?.(this.pageState());
  }

  private onPageMessage = ({ source, origin, data }: MessageEvent<Report | undefined>) => {
    const page = this.frame.current?.contentWindow;
    if (!page || source !== page || origin !== location.origin) return;
    const url = realAddress(page.location.href);
    if (data?.kind === 'message') {
      this.props.onMessage?.({ text: data.text, url });
    } else if (data?.kind === 'leave') {
      const target = realTarget(data.url, url);
      if (this.mayLoad(target)) this.visit(target, data.replaces);
    } else if (data?.kind === 'page') {
      clearTimeout(this.timer);
      this.readPage(data.isNewEntry);
      this.emitState();
    }
  };

  private watchFullScreen = () => {
    const isFullScreen = !!this.frame.current && document.fullscreenElement === this.frame.current;
    if (isFullScreen === this.isFullScreen) return;
    this.isFullScreen = isFullScreen;
    if (osIsAndroid) this.props.onFullScreenChange?.(isFullScreen);
  };

  private onProcessGone = () => {
    this.setState({ load: undefined });
    this.props.onProcessGone?.();
  };

  override render() {
    const { html, userAgentSuffix = '', scrollEnabled = true, style } = this.props;
    const { load } = this.state;
    const isForeign = !!load && !isInline(load.url) && reach(load.url) === load.url;
    return (
      <View style={[{ flex: 1 }, style]}>
        {load && (
          <iframe
            key={load.id}
            ref={this.frame}
            name={JSON.stringify({ webView: { userAgentSuffix, isIos: osIsIos } })}
            {...(isInline(load.url)
              ? { srcDoc: `<script src="/_page/pageScript.js"></script>${html}` }
              : { src: reach(load.url), sandbox: isForeign ? FOREIGN_SANDBOX : undefined })}
            onLoad={this.finishLoad}
            scrolling={scrollEnabled ? undefined : 'no'}
            allow={isForeign ? PERMISSIONS : `${PERMISSIONS}; clipboard-read; clipboard-write`}
            style={{ flex: 1, border: 0 }}
          />
        )}
      </View>
    );
  }
}

/** An HTML error page of the shop counts as a page; any other response with an error status doesn't. */
const isPage = ({ document, performance }: Window) => {
  const [timing] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  const status = timing?.responseStatus ?? 200;
  return document.contentType === 'text/html' ? !isGatewayError(status) : status < 400;
};

/** A page's scripts name paths of their own host; the browser takes them for paths of this server. */
const realTarget = (target: string, pageUrl: string) => {
  const real = realAddress(target);
  return real.startsWith(`${location.origin}/`)
    ? new URL(real.slice(location.origin.length), pageUrl).href
    : real;
};
