import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { WebView as SystemWebView } from 'react-native-webview';
import type { ShouldStartLoadRequest, WebViewNativeEvent } from 'react-native-webview/lib/WebViewTypes';
import { reach, realAddress } from '../backend';
import { osIsAndroid, osIsIos } from '../os';
import { isWebAddress, mayLoad, type WebPageState, type WebViewHandle, type WebViewProps } from './types';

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
  onContentProcessEnded,
  onRenderProcessGone,
}: WebViewProps & { ref?: Ref<WebViewHandle> }) => {
  const view = useRef<SystemWebView>(null);
  /** Android only. */
  const shownUrl = useRef(url ? reach(url) : '');
  const failedUrl = useRef<string>(undefined);
  // Android's view is unusable once its process is gone, so the next load gets a new one.
  const isDead = useRef(false);
  const [revival, setRevival] = useState<{ key: number; for?: string; uri?: string }>({ key: 0 });
  const revive = (page?: { for?: string; uri: string }) => {
    isDead.current = false;
    setRevival(({ key }) => ({ key: key + 1, ...page }));
  };

  // Android reports only the sender's origin, and the stand-in serves all hosts from one origin.
  const senderUrl = (reported: string) =>
    realAddress(osIsAndroid && shownUrl.current.startsWith(`${reported}/`) ? shownUrl.current : reported);

  useImperativeHandle(ref, () => ({
    postMessage: text => view.current?.postMessage(text),
    goBack: () => view.current?.goBack(),
    reload() {
      failedUrl.current = undefined;
      if (isDead.current) revive({ for: url, uri: shownUrl.current });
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
        // Android reports its own error page as a new load of the address that has just failed.
        const isErrorPage = osIsAndroid && !nativeEvent.loading && nativeEvent.url === failedUrl.current;
        failedUrl.current = undefined;
        if (!isErrorPage) onLoadStart?.();
        // Android reports a load when its page replaces the previous one, iOS before the load begins.
        if (osIsAndroid) shownUrl.current = nativeEvent.url;
        onNavigationStateChange?.(pageState({ ...nativeEvent, loading: osIsIos || nativeEvent.loading }));
      }}
      onLoad={({ nativeEvent }) => {
        onLoadEnd?.();
        // Android also ends a load that was cancelled. The previous page stays then.
        const pageUrl = osIsAndroid ? shownUrl.current : nativeEvent.url;
        onNavigationStateChange?.(pageState({ ...nativeEvent, url: pageUrl }));
      }}
      onError={({ nativeEvent }) => {
        failedUrl.current = nativeEvent.url;
        onLoadError?.();
      }}
      renderLoading={nothing}
      renderError={nothing}
      onContentProcessDidTerminate={onContentProcessEnded}
      onRenderProcessGone={({ nativeEvent }) => {
        isDead.current = true;
        onRenderProcessGone?.({ crashed: nativeEvent.didCrash });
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
