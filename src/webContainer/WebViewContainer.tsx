import { createRef } from 'react';
import { ActivityIndicator, Animated, StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { CustomStatusBar } from '@/components/screen/bars/CustomStatusBar';
import { NavBar } from '@/components/screen/bars/NavBar';
import { type Theme, themeSet } from '@/components/screen/bars/themeSet';
import { Screen } from '@/components/screen/Screen';
import { ActionSheet } from '@/components/ui/ActionSheet';
import type { ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { AppConfig } from '@/config/AppConfig';
import { serviceHotline } from '@/config/settings';
import { UrlUtil } from '@/config/UrlUtil';
import { OrderListTypes } from '@/constants/enums';
import { DefaultDesStr } from '@/constants/hkOrders';
import { type HKJumpData, nativeHKPushNavigate } from '@/navigation/nativeHKPushNavigate';
import { openInPlace } from '@/navigation/openInPlace';
import { pathOnHost } from '@/navigation/pathOnHost';
import type {
  ChatCustomerParams,
  CommonParams,
  LoginRouteParams,
  RootNavigation,
  RootParams,
  RootRoute,
  WebViewPageParams,
} from '@/navigation/rootParams';
import { linking } from '@/platform/linking';
import { osIsAndroid, osIsIos } from '@/platform/os';
import { WebView } from '@/platform/webView';
import type { WebPageState, WebViewHandle } from '@/platform/webView/types';
import { accountIndexActions } from '@/store/accountIndex/actions';
import type { AccountIndexStore } from '@/store/accountIndex/reducer';
import type { AppCoreStore } from '@/store/appCore/reducer';
import { cartActions } from '@/store/cart/actions';
import { mainPageActions } from '@/store/mainPage/actions';
import { CommonStyle } from '@/theme/CommonStyle';
import { leavingApp } from '@/utils/device/leavingApp';
import { eventBus } from '@/utils/eventBus';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { shopHelper } from '@/utils/shopHelper';
import { LoadProgress } from './LoadProgress';
import type { ShownPage } from './loadDecision';
import { onMessage } from './onMessage';
import { PaymentLaunch } from './PaymentLaunch';
import { pageTitle } from './pageTitle';
import { isInterceptable, onShouldStartLoadWithRequest } from './webUrlInterception';

interface OwnProps {
  /** The first page. */
  customUrl?: string;
  /** Shown while the page gives none. */
  title?: string;
  showNavBar?: boolean;
  /** One of `themeSet`; web pages name others too. */
  statusBarTheme?: string;
  /** Without a top bar: leaves no space for the status bar either. */
  hideStatusBar?: boolean;
  showProgress?: boolean;
  /** Covers the page for as long as the container is there. */
  showLoading?: boolean;
  androidBackListenerEnable?: boolean;
  webViewScrollNotEnabled?: boolean;
  navigation: RootNavigation;
  /** Of the tab, when the container is a tab's page. */
  headerNavigation?: Pick<RootNavigation, 'goBack'>;
  /** Those of the route. */
  params?: Pick<WebViewPageParams, 'isCashier' | 'callback' | 'recoveryParams'>;
  /** Names the cart page around it. */
  pageKey?: string;
  inCartPage?: boolean;
  /** That cart was opened above the tabs. */
  isNewCartPage?: boolean;
  /** Opened from the tiles of the home page. */
  isFirstIndex?: boolean;
  /** Links to the Hong Kong web shop stay here. */
  webViewNotIntercept?: boolean;
}

const facts = (store: { accountIndexStore: AccountIndexStore; appCoreStore: AppCoreStore }) => ({
  LoginState: store.accountIndexStore.LoginState,
  loginRoute: store.appCoreStore.isEnableShanYanSdk ? ('OneKeyLogin' as const) : ('SmsLogin' as const),
});
const actions = {
  accountIndex_getAccountDataNum_requestStart:
    accountIndexActions.accountIndex_getAccountDataNum_requestStart,
  setPersonalRecommendIsEnable_requestStart: accountIndexActions.setPersonalRecommendIsEnable_requestStart,
  cartProductSum_requestStart: cartActions.cartProductSum_requestStart,
  requestStart_StationSystemMessage: mainPageActions.requestStart_StationSystemMessage,
};
type Props = OwnProps & ReturnType<typeof facts> & typeof actions;

interface State {
  /** What the web view was last given to load. */
  url?: string;
  /** Another number makes another web view. */
  view: number;
  title: string;
  error: boolean;
  showNavBar: boolean;
  /** It draws a bar of its own. */
  isPointsMall: boolean;
}

const userAgentSuffix = `marvessanapp_VersionCode=${AppConfig.AppVersionCode}&marvessanapp_Version=${AppConfig.AppVersion}&marvessanapp_Platform=${AppConfig.AppPlatform}`;

const isOfPointsMall = (url: string) => pathOnHost(url, 'pointsWeb') !== undefined;

/**
 * A web page of the retailer inside the app. Its links open the app's own pages where there are some, it may
 * command the app by messages, and it starts payments.
 */
export class WebViewContainer extends Screen<Props, State> {
  readonly isJFShopPage = isOfPointsMall(this.props.customUrl ?? '');
  readonly payments = new PaymentLaunch(this);
  readonly progress = new LoadProgress(() => {
    this.isInterceptUrlFlag = false;
  });
  /** The first page is still loading and may turn out to be one of the app's. */
  isInterceptUrlFlag = isInterceptable(this.props.customUrl ?? '');
  webView: WebViewHandle | null = null;
  navBar: NavBar | null = null;
  keFuActionSheetMessagePayload?: ChatCustomerParams['payload'];
  private source = this.props.customUrl ?? '';
  private currentUrl = this.source;
  private readonly theme = /\/product\/flagstore/i.test(this.source)
    ? themeSet.RED_THEME
    : this.props.statusBarTheme;
  private canBack = false;
  private rightEditTextEditing = false;
  private videoWillEnterFullScreenFlag = false;
  private videoEvents: { remove(): void }[] = [];
  private readonly keFuActionSheet = createRef<ModalBoxHandle>();

  override state: State = {
    view: 0,
    title: '',
    error: false,
    showNavBar: this.props.showNavBar !== false,
    isPointsMall: this.isJFShopPage,
  };

  override componentDidMount() {
    super.componentDidMount();
    if (this.takesBackButton())
      this.videoEvents = [
        eventBus.on('VideoWillEnterFullScreen', () => (this.videoWillEnterFullScreenFlag = true)),
        eventBus.on('VideoNotFullScreenAnymore', () => (this.videoWillEnterFullScreenFlag = false)),
      ];
    this.openFirstPage();
  }

  override componentWillUnmount() {
    super.componentWillUnmount();
    for (const event of this.videoEvents) event.remove();
    this.progress.stopTimers();
    this.payments.end();
  }

  private openFirstPage() {
    const { source } = this;
    // iOS asks about this load by itself.
    const isAsked = osIsIos || !this.isInterceptUrlFlag;
    if (source && (isAsked || onShouldStartLoadWithRequest(this, source))) this.setWebViewUrl(source);
  }

  // What pages around the container do with it.

  reload = () => this.webView?.reload();

  reloadCart = () => {
    if (shopHelper.isShopCart(this.currentUrl)) this.callback({ type: 'reloadCart' });
    else this.setWebViewUrl(`${UrlUtil.getAppBaseUrl()}/cart`);
  };

  setWebViewUrl = (url: string) => {
    if (!this.mounted) return;
    this.source = url;
    // The web view doesn't load an address again that it was given last; a new one does.
    this.setState(state => ({ url, view: url === state.url ? state.view + 1 : state.view }));
  };

  getCurrentUrl = () => this.currentUrl;

  /** Tells the page something. Pages that it opens are given this, and what they hand back comes here. */
  callback = (message: unknown) => this.webView?.postMessage(JSON.stringify(message));

  /** For a web page that takes this one's place: whoever opened this one waits for its news. */
  get callbackOfNext() {
    return this.props.headerNavigation ? this.callback : this.props.params?.callback;
  }

  // What the page may do.

  get shownPage(): ShownPage {
    const { loginRoute, inCartPage, isNewCartPage, isFirstIndex, webViewNotIntercept } = this.props;
    const { source, currentUrl } = this;
    const { isLoadingFinished } = this.progress;
    return {
      source,
      currentUrl,
      isLoadingFinished,
      loginRoute,
      inCartPage,
      isNewCartPage,
      isFirstIndex,
      webViewNotIntercept,
    };
  }

  /** Opens a page above this one. A second tap on a link comes from a page that is covered already. */
  open = <Name extends RootRoute>(routeName: Name, params?: RootParams[Name] & CommonParams) => {
    if (this.props.navigation.isFocused()) this.props.navigation.open({ routeName, params });
  };

  /**
   * Puts a page in the place of this one. The page of a tab stays, or its tabs would go with it; for one that
   * was left before its payment came through, the result opens on top.
   */
  replace = <Name extends RootRoute>(routeName: Name, params?: RootParams[Name] & CommonParams) => {
    const hasPlace = this.mounted && !this.props.headerNavigation;
    this.props.navigation.open({ routeName, params }, hasPlace ? 'replace' : 'push');
  };

  openHKShop = (data: HKJumpData, replaces: boolean) =>
    nativeHKPushNavigate(data, replaces && !this.props.headerNavigation, this.props.navigation);

  openLogin = (params?: LoginRouteParams) => this.open(this.props.loginRoute, params);

  refreshAccount = () => this.props.accountIndex_getAccountDataNum_requestStart();

  openKeFuActionSheet = () => this.keFuActionSheet.current?.open();

  hideNavBar = () => this.setState({ showNavBar: false });

  /** The next page asks for its own buttons. */
  expectPage = () => {
    this.navBar?.changeRightCollectBtnVisible(false, false);
    this.navBar?.changeRightShareBtnVisible(false);
    this.navBar?.changeRightEditTextVisible(false);
    this.navBar?.changeRightEditTextEditing(false);
    this.rightEditTextEditing = false;
  };

  // Back and close

  protected override handleBackButton() {
    if (!this.takesBackButton()) return false;
    if (this.payments.askAgain()) return true;
    if (this.videoWillEnterFullScreenFlag) this.webView?.leaveFullScreen();
    else this.onBack();
    return true;
  }

  private takesBackButton() {
    const { androidBackListenerEnable, headerNavigation } = this.props;
    return osIsAndroid && androidBackListenerEnable !== false && !headerNavigation;
  }

  private onBack = () => this.webViewGoBack(false);
  private onClose = () => this.webViewGoBack(true);

  webViewGoBack = (isClosing: boolean) => {
    const isCashier = this.props.params?.isCashier;
    if (isCashier) this.refreshAccount();
    if (!this.currentUrl.includes('order/cashier')) return this.webViewGoBackChild(isClosing);
    NoticeUtil.showDialog({
      tipTitle: DefaultDesStr.canclePayNoticeTipTitle,
      title: DefaultDesStr.canclePayNoticeTitle,
      titleCenter: true,
      confirmButtonText: '继续支付',
      cancelButtonText: '放弃',
      callbackCancel: () => {
        if (isCashier) this.replace('OrderListPage', { state: OrderListTypes.REQUIRE_PAYING });
        else this.webViewGoBackChild(false);
      },
    });
  };

  private webViewGoBackChild(isClosing: boolean) {
    this.props.params?.callback?.({ type: 'backRefresh' });
    if (!this.canBack || isClosing) return this.recoveryPreOperation();
    this.progress.isLoadingFinished = false;
    this.webView?.goBack();
  }

  leave = () => (this.props.headerNavigation ?? this.props.navigation).goBack();

  /** Leaves, and goes on to what a login was for when the login led here. */
  recoveryPreOperation = () => {
    const { pageName, params, paramCallBackSuccessFn } = this.props.params?.recoveryParams ?? {};
    if (pageName === 'WebViewPage' && shopHelper.isShopLoginAndReg(params?.['url'] as string)) {
      this.leave();
      return;
    }
    if (pageName) openInPlace(this.props.navigation, pageName, params).catch(this.leave);
    else this.leave();
    paramCallBackSuccessFn?.();
  };

  // The buttons on the right

  private editText = () => {
    this.rightEditTextEditing = !this.rightEditTextEditing;
    this.navBar?.changeRightEditTextEditing(this.rightEditTextEditing);
    this.callback({ type: this.rightEditTextEditing ? 'rightStartEditText' : 'rightEndEditText' });
  };

  private collect = (isCollectedFlag: boolean) => {
    this.navBar?.changeRightCollectBtnIsCollected(isCollectedFlag);
    this.callback({ type: 'rightCollectBtnClick', isCollectedFlag });
  };

  private bindCabinet = () => {
    if (this.props.LoginState) this.open('WineCabinetContain');
    else this.openLogin({ pageName: 'WineCabinetContain' });
  };

  private chooseKeFu = (index: number) => {
    const payload = this.keFuActionSheetMessagePayload;
    if (index === 0) this.open('ChatCustomer', payload && { payload });
    if (index !== 1) return;
    leavingApp();
    linking.openURL(`tel:${serviceHotline}`).catch(console.warn);
  };

  // What the web view tells

  private onNavigationStateChange = ({ title, url, canGoBack }: WebPageState) => {
    this.canBack = canGoBack;
    this.currentUrl = url;
    this.navBar?.changeLeftCloseVisible(canGoBack);
    this.setState({
      title: pageTitle(title, url, this.props.title),
      isPointsMall: this.isJFShopPage || isOfPointsMall(url),
    });
  };

  private onLoadStart = () => {
    this.progress.start();
    this.setState({ error: false });
  };

  private onLoadError = () => {
    this.progress.finish();
    this.setState({ error: true });
  };

  override render() {
    const { title, hideStatusBar, showLoading, showProgress, webViewScrollNotEnabled } = this.props;
    const { url, error, isPointsMall } = this.state;
    // The points mall draws a way back itself, but only once it is there.
    const showNavBar = isPointsMall ? error : this.state.showNavBar;
    // An unknown one looks like none.
    const theme = (isPointsMall ? themeSet.BLUE_THEME : this.theme) as Theme | undefined;
    return (
      <View style={styles.page}>
        {showNavBar && (
          <NavBar
            ref={navBar => void (this.navBar = navBar)}
            title={this.state.title || title}
            barStyle="dark-content"
            theme={theme}
            leftPress={this.onBack}
            leftCloseVisible={this.canBack}
            leftClosePress={this.onClose}
            rightPress={() => this.callback({ type: 'wxshare' })}
            rightEditPress={this.editText}
            rightCollectBtnPress={this.collect}
            rightBindCabinetBtnPress={this.bindCabinet}
          />
        )}
        {!showNavBar && !hideStatusBar && <CustomStatusBar theme={theme} />}
        <View style={styles.web}>
          {url && (
            <WebView
              onFullScreenChange={on =>
                eventBus.emit(on ? 'VideoWillEnterFullScreen' : 'VideoNotFullScreenAnymore')
              }
              key={this.state.view}
              ref={webView => void (this.webView = webView)}
              url={url}
              userAgentSuffix={userAgentSuffix}
              scrollEnabled={!webViewScrollNotEnabled}
              onMessage={message => onMessage(this, message)}
              onLoadRequest={request => onShouldStartLoadWithRequest(this, request.url)}
              onLoadStart={this.onLoadStart}
              onLoadEnd={this.progress.end}
              onLoadError={this.onLoadError}
              onNavigationStateChange={this.onNavigationStateChange}
              onContentProcessEnded={this.reload}
              onRenderProcessGone={({ crashed }) => crashed && this.reload()}
            />
          )}
          {error && <LoadFailed url={url} onRetry={this.reload} />}
          {showLoading && !error && <Loading />}
          {showProgress !== false && !isPointsMall && <ProgressBar value={this.progress.value} />}
        </View>
        <ActionSheet
          ref={this.keFuActionSheet}
          title="请选择与澄醴阁品酒师的交谈方式"
          options={['在线咨询', '拨打电话', '取消']}
          cancelButtonIndex={2}
          destructiveButtonIndex={2}
          onPress={this.chooseKeFu}
        />
      </View>
    );
  }
}

export default connect(facts, actions, null, { forwardRef: true })(WebViewContainer);

const LoadFailed = ({ url, onRetry }: { url?: string; onRetry: () => void }) => (
  <View style={[StyleSheet.absoluteFill, styles.failed]}>
    <Text style={styles.failedText}>非常抱歉! 加载失败.</Text>
    <Text style={styles.failedText}>请检查下手机网络状况后再次打开.</Text>
    <Text style={styles.failedUrl}>{url}</Text>
    <TextButton text="重试" style={styles.retryText} containerStyle={styles.retry} onPress={onRetry} />
  </View>
);

const Loading = () => (
  <View style={[StyleSheet.absoluteFill, styles.loading]}>
    <ActivityIndicator size="small" color={CommonStyle.bgred} />
  </View>
);

const ProgressBar = ({ value }: { value: Animated.Value }) => {
  const width = value.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
  return <Animated.View style={[styles.progress, { width }]} />;
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: CommonStyle.white },
  web: { flex: 1 },
  failed: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: 30,
    backgroundColor: CommonStyle.white,
  },
  failedText: { fontSize: 15, lineHeight: 24, color: CommonStyle.gray888 },
  failedUrl: { marginTop: 10, fontSize: 12, lineHeight: 18, color: CommonStyle.graybbb, textAlign: 'center' },
  retry: {
    marginTop: 24,
    paddingVertical: 10,
    paddingHorizontal: 44,
    borderRadius: 5,
    backgroundColor: CommonStyle.bgred,
  },
  retryText: { fontSize: 15, color: CommonStyle.white },
  loading: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  progress: { position: 'absolute', top: 0, left: 0, height: 2, backgroundColor: '#25c538' },
});
