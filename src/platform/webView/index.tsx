import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { WebView as SystemWebView } from 'react-native-webview';
import type { ShouldStartLoadRequest, WebViewNativeEvent } from 'react-native-webview/lib/WebViewTypes';
import { reach, realAddress } from '../backend';
import { osIsAndroid, osIsIos } from '../os';
import {
  isGatewayError,
  isWebAddress,
  mayLoad,
  type WebPageState,
  type WebViewHandle,
  type WebViewProps,
} from './types';

const fullScreenNotices = ['VideoWillEnterFullScreen', 'VideoNotFullScreenAnymore'] as const;

/** The native view has no event for full-screen videos, so the page reports them. */
const watchFullScreen = `document.onfullscreenchange = () => ReactNativeWebView.postMessage(
  document.fullscreenElement ? '${fullScreenNotices[0]}' : '${fullScreenNotices[1]}');`;

export const WebView = ({
  ref,
  url,
  html,
  userAgentSuffix,
  scrollEnabled = true,
  style,
  onMessage,
  onFullScreenChange,
  onLoadRequest,
  onLoadStart,
  onLoadEnd,
  onLoadError,
  onNavigationStateChange,
  onProcessGone,
}: WebViewProps & { ref?: Ref<WebViewHandle> }) => {
  const view = useRef<SystemWebView>(null);
  /** Android only. */
  const shownUrl = useRef(url ? reach(url) : '');
  const failedUrl = useRef<string>(undefined);
  /** iOS only: where a gateway has answered in the shop's place. */
  const unansweredUrl = useRef<string>(undefined);
  // Android's view is unusable once its process is gone, so the next load gets a new one.
  const isDead = useRef(false);
  const [revival, setRevival] = useState<{ key: number; for?: string; uri?: string }>({ key: 0 });
  const revive = (page?: { for?: string; uri: string }) => {
    isDead.current = false;
    setRevival(({ key }) => ({ key: key + 1, ...page }));
  };

  const fail = (url: string) => {
    failedUrl.current = url;
    onLoadError?.();
  };

  // Android reports only the sender's origin, and the stand-in serves all hosts from one origin.
  const senderUrl = (reported: string) =>
    realAddress(osIsAndroid && shownUrl.current.startsWith(`${reported}/`) ? shownUrl.current : reported);

  useImperativeHandle(ref, () => ({
    postMessage: text => view.current?.postMessage(text),
    goBack: () => view.current?.goBack(),
    reload() {
      failedUrl.current = undefined;
      // An iPhone's `reload` would send a form again, such as an order.
      if (unansweredUrl.current) revive({ for: url, uri: unansweredUrl.current });
      else if (isDead.current) revive({ for: url, uri: shownUrl.current });
      else view.current?.reload();
    },
    leaveFullScreen: () => view.current?.injectJavaScript('document.exitFullscreen(); true;'),
  }));

  const isShowable = html !== undefined || !url || isWebAddress(url);
  // biome-ignore lint/correctness/useExhaustiveDependencies: report once for each URL.
  useEffect(() => {
    if (!isShowable) onLoadError?.();
    if (isDead.current) revive();
  }, [isShowable, url]);

  const decide = (request: ShouldStartLoadRequest) => {
    if (request.url.startsWith('about:')) return true;
    // Frames within the page load by themselves, unless they want to open another app.
    if (request.isTopFrame === false && isWebAddress(request.url)) return true;
    return mayLoad(pageState(request), onLoadRequest);
  };

  if (!isShowable || (html === undefined && !url)) return <View style={[{ flex: 1 }, style]} />;
  return (
    <SystemWebView<object>
      key={revival.key}
      ref={view}
      source={html === undefined ? { uri: (revival.for === url && revival.uri) || reach(url!) } : { html }}
      style={[{ flex: 1 }, style]}
      applicationNameForUserAgent={userAgentSuffix}
      scrollEnabled={scrollEnabled}
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      mediaPlaybackRequiresUserAction={false}
      // iOS; for Android see scripts/configPlugins/withoutWebCapture.js.
      mediaCapturePermissionGrantType="deny"
      // Android's default would give every page the location that the app may use.
      geolocationEnabled={false}
      sharedCookiesEnabled
      thirdPartyCookiesEnabled
      domStorageEnabled
      mixedContentMode="always"
      setSupportMultipleWindows={false}
      automaticallyAdjustContentInsets={false}
      // Every address comes to `decide`; the library would hand unknown ones to the system by itself.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={decide}
      injectedJavaScript={osIsAndroid ? watchFullScreen : undefined}
      onMessage={({ nativeEvent }) => {
        const notice = fullScreenNotices.find(name => name === nativeEvent.data);
        if (osIsAndroid && notice) onFullScreenChange?.(notice === 'VideoWillEnterFullScreen');
        else onMessage?.({ text: nativeEvent.data, url: senderUrl(nativeEvent.url) });
      }}
      onLoadStart={({ nativeEvent }) => {
        // Android reports an error page as a new load of the address that has just failed.
        const isErrorPage = osIsAndroid && nativeEvent.url === failedUrl.current;
        failedUrl.current = undefined;
        unansweredUrl.current = undefined;
        if (!isErrorPage) onLoadStart?.();
        // Android reports a load when its page replaces the previous one, iOS before the load begins.
        if (osIsAndroid) shownUrl.current = nativeEvent.url;
        onNavigationStateChange?.(pageState({ ...nativeEvent, loading: osIsIos || nativeEvent.loading }));
        // Android reports a page's `history.pushState` as a load, too, and never its end.
        if (osIsAndroid && !nativeEvent.loading) onLoadEnd?.();
      }}
      onLoad={({ nativeEvent }) => {
        onLoadEnd?.();
        // Android also ends a load that was cancelled. The previous page stays then.
        const pageUrl = osIsAndroid ? shownUrl.current : nativeEvent.url;
        onNavigationStateChange?.(pageState({ ...nativeEvent, url: pageUrl }));
      }}
      onError={({ nativeEvent }) => fail(nativeEvent.url)}
      onHttpError={({ nativeEvent }) => {
        if (!isGatewayError(nativeEvent.statusCode)) return;
        if (osIsIos) unansweredUrl.current = nativeEvent.url;
        fail(nativeEvent.url);
      }}
      renderLoading={nothing}
      renderError={nothing}
      onContentProcessDidTerminate={onProcessGone}
      onRenderProcessGone={() => {
        isDead.current = true;
        onProcessGone?.();
      }}
    />
  );
};

const nothing = () => <View />;

const pageState = ({ url, title, loading, canGoBack, canGoForward }: WebViewNativeEvent): WebPageState => ({
  url: realAddress(url),
  title,
  loading,
  canGoBack,
  canGoForward,
});
