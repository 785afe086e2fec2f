import { Component, createRef } from 'react';
import { View } from 'react-native';
import { reach, realAddress } from '../backend';
import { osIsAndroid, osIsIos } from '../os';
import { onPhone } from '../phone/phone';
import { isWebAddress, mayLoad, type WebPageState, type WebViewHandle, type WebViewProps } from './types';

/** What the script in the shop's pages tells. Title and address are read from the frame itself. */
type Report =
  | { kind: 'message'; text: string }
  | { kind: 'leave'; url: string; replaces: boolean }
  | { kind: 'page'; isNewEntry: boolean };

interface Load {
  id: number;
  url: string;
}

const inlinePage = 'about:srcdoc';
/** Such a page may have added a fragment to its address. */
const isInline = (url: string) => url.startsWith(inlinePage);

const patienceMs = 6000;
/** Foreign pages may do what a page needs, but not replace the app. */
const foreignRights =
  'allow-scripts allow-same-origin allow-forms allow-modals allow-downloads allow-popups allow-popups-to-escape-sandbox';

/**
 * Each load gets a frame of its own. One lasting frame would add its pages to the history of the whole
 * window, and the browser's back button would undo those before it reached the app.
 */
export class WebView extends Component<WebViewProps, { load?: Load }> implements WebViewHandle {
  override state: { load?: Load } = {};
  private readonly frame = createRef<HTMLIFrameElement>();
  private readonly listening = new AbortController();
  private visited: string[] = [];
  private at = -1;
  private title = '';
  private loads = 0;
  private isLoading = false;
  private isFullScreen = false;
  private timer?: ReturnType<typeof setTimeout>;

  override componentDidMount() {
    const { signal } = this.listening;
    window.addEventListener('message', this.hearPage, { signal });
    document.addEventListener('fullscreenchange', this.watchFullScreen, { signal });
    const crash = onPhone('webViewGone', this.loseProcess);
    signal.addEventListener('abort', crash.remove);
    // Events before the screen around the view stands would be lost.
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
    if (this.at > 0) this.loadEntry(this.at - 1);
  }

  reload() {
    if (this.at >= 0) this.loadEntry(this.at);
  }

  leaveFullScreen() {
    if (this.isFullScreen) document.exitFullscreen();
  }

  private openSource = () => {
    const { url, html } = this.props;
    if (html !== undefined) this.visit(inlinePage);
    else if (url && !isWebAddress(url)) this.fail();
    else if (url && this.mayStart(url)) this.visit(url);
  };

  private loadEntry(at: number) {
    if (!this.mayStart(this.visited[at]!)) return;
    this.at = at;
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
    if (isNewEntry) this.visited.splice(++this.at, Number.POSITIVE_INFINITY, url);
    else this.visited[this.at] = url;
  }

  private load() {
    clearTimeout(this.timer);
    this.timer = setTimeout(this.fail, patienceMs);
    this.title = '';
    this.isLoading = true;
    this.setState({ load: { id: ++this.loads, url: this.visited[this.at]! } });
    this.props.onLoadStart?.();
    this.tellState();
  }

  private finishLoad = async () => {
    const { load } = this.state;
    const isThere = await this.isPageThere();
    if (load !== this.state.load || !this.isLoading) return;
    if (!isThere) return this.fail();
    this.endLoad();
    this.readPage();
    this.props.onLoadEnd?.();
    this.tellState();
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
  private async isPageThere() {
    const page = this.frame.current?.contentWindow;
    if (this.frame.current?.contentDocument) return isAnswer(page!);
    const url = this.visited[this.at]!;
    if (reach(url) !== url) return false;
    return fetch(url, { mode: 'no-cors' }).then(
      () => true,
      () => false,
    );
  }

  /** Only pages of our own server can be looked into. */
  private readPage(isNewEntry = false) {
    const page = this.frame.current?.contentDocument;
    if (!page) return;
    this.enter(realAddress(page.location.href), isNewEntry);
    this.title = page.title;
  }

  private pageState(): WebPageState {
    return {
      url: this.visited[this.at] ?? '',
      title: this.title,
      loading: this.isLoading,
      canGoBack: this.at > 0,
      canGoForward: this.at < this.visited.length - 1,
    };
  }

  private tellState() {
    this.props.onNavigationStateChange?.(this.pageState());
  }

  private hearPage = ({ source, origin, data }: MessageEvent<Report | undefined>) => {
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
      this.tellState();
    }
  };

  private watchFullScreen = () => {
    const isFullScreen = !!this.frame.current && document.fullscreenElement === this.frame.current;
    if (isFullScreen === this.isFullScreen) return;
    this.isFullScreen = isFullScreen;
    if (osIsAndroid) this.props.onFullScreenChange?.(isFullScreen);
  };

  private loseProcess = (event: { crashed: boolean }) => {
    this.setState({ load: undefined });
    if (osIsIos) this.props.onContentProcessEnded?.();
    else this.props.onRenderProcessGone?.(event);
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
              : { src: reach(load.url), sandbox: isForeign ? foreignRights : undefined })}
            onLoad={this.finishLoad}
            scrolling={scrollEnabled ? undefined : 'no'}
            allow={
              isForeign ? 'autoplay; fullscreen' : 'autoplay; fullscreen; clipboard-read; clipboard-write'
            }
            style={{ flex: 1, border: 0 }}
          />
        )}
      </View>
    );
  }
}

/** The server's pages may tell of an error in words of their own; anything else with an error status is none. */
const isAnswer = ({ document, performance }: Window) => {
  const [timing] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  return document.contentType === 'text/html' || (timing?.responseStatus ?? 200) < 400;
};

/** A page's scripts name paths of their own host; the browser takes them for paths of this server. */
const realTarget = (target: string, pageUrl: string) => {
  const real = realAddress(target);
  return real.startsWith(`${location.origin}/`)
    ? new URL(real.slice(location.origin.length), pageUrl).href
    : real;
};
