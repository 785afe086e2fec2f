import { createRef } from 'react';
import { ActivityIndicator, Animated, StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { CustomStatusBar } from '@/components/screen/bars/CustomStatusBar';
import { NavBar } from '@/components/screen/bars/NavBar';
import { type Theme, themeSet } from '@/components/screen/bars/themeSet';
import { FailedState } from '@/components/screen/PageStates';
import { Screen } from '@/components/screen/Screen';
import { ActionSheet } from '@/components/ui/ActionSheet';
import type { ModalBoxHandle } from '@/components/ui/ModalBox';
import { AppConfig } from '@/config/AppConfig';
import { serviceHotline } from '@/config/settings';
import { UrlUtil } from '@/config/UrlUtil';
import { OrderListTypes } from '@/constants/enums';
import { type HKJumpData, nativeHKPushNavigate } from '@/navigation/nativeHKPushNavigate';
import { openInPlace } from '@/navigation/openInPlace';
import { outsideNavigation } from '@/navigation/outsideTarget';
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
import { cartActions } from '@/store/cart/actions';
import { mainPageActions } from '@/store/mainPage/actions';
import { type RootState, selectIsLoggedIn, selectLoginRoute } from '@/store/selectors';
import { accents } from '@/theme/accents';
import { CommonStyle } from '@/theme/CommonStyle';
import { leavingApp } from '@/utils/device/leavingApp';
import { eventBus } from '@/utils/eventBus';
import { isRetailerLink, isRetailerPage } from '@/utils/isRetailerPage';
import { shopHelper } from '@/utils/shopHelper';
import { LoadProgress } from './LoadProgress';
import type { ShownPage } from './loadDecision';
import { onMessage } from './onMessage';
import { PaymentLaunch } from './PaymentLaunch';
import { pageTitle } from './pageTitle';
import { confirmAbandoningPayment } from './payConfirmation';
import { isInterceptable, onShouldStartLoadWithRequest } from './webUrlInterception';

interface OwnProps {
  /** The initial URL. */
  customUrl?: string;
  /** Shown until the page reports its own title. */
  title?: string;
  showNavBar?: boolean;
  /** One of `themeSet`; web pages name others too. */
  statusBarTheme?: string;
  /** Without a top bar: leaves no space for the status bar either. */
  hideStatusBar?: boolean;
  showProgress?: boolean;
  /** An overlay that stays for the life of the container. */
  showLoading?: boolean;
  androidBackListenerEnable?: boolean;
  webViewScrollNotEnabled?: boolean;
  navigation: RootNavigation;
  /** The tab's navigation, when the container is inside a tab. */
  headerNavigation?: Pick<RootNavigation, 'goBack'>;
  /** The route's params. */
  params?: Pick<WebViewPageParams, 'isCashier' | 'callback' | 'recoveryParams'>;
  /** The key of the surrounding cart page. */
  pageKey?: string;
  inCartPage?: boolean;
  /** That cart was opened above the tabs. */
  isNewCartPage?: boolean;
  /** Opened from the tiles of the home page. */
  isFirstIndex?: boolean;
  /** Links to the Hong Kong web shop stay here. */
  webViewNotIntercept?: boolean;
}

const mapState = (state: RootState) => ({
  LoginState: selectIsLoggedIn(state),
  loginRoute: selectLoginRoute(state),
});
const actions = {
  accountIndex_getAccountDataNum_requestStart:
    accountIndexActions.accountIndex_getAccountDataNum_requestStart,
  setPersonalRecommendIsEnable_requestStart: accountIndexActions.setPersonalRecommendIsEnable_requestStart,
  cartProductSum_requestStart: cartActions.cartProductSum_requestStart,
  requestStart_StationSystemMessage: mainPageActions.requestStart_StationSystemMessage,
};
type Props = OwnProps & ReturnType<typeof mapState> & typeof actions;

interface State {
  /** The URL that was last passed to the web view. */
  url?: string;
  /** Increment to remount the web view. */
  webViewKey: number;
  title: string;
  error: boolean;
  showNavBar: boolean;
  /** The points mall renders its own bar. */
  isPointsMall: boolean;
  /** The page on screen isn't the retailer's. Unlike for `isForeign`, its http addresses count as its own. */
  isOtherSite: boolean;
}

const userAgentSuffix = `marvessanapp_VersionCode=${AppConfig.AppVersionCode}&marvessanapp_Version=${AppConfig.AppVersion}&marvessanapp_Platform=${AppConfig.AppPlatform}`;

const isPointsMallUrl = (url: string) => pathOnHost(url, 'pointsWeb') !== undefined;
/** The points mall has its own back button, unless its address says otherwise. */
const hasOwnBar = (url: string) => isPointsMallUrl(url) && !/hiddenBar/i.test(url);

/**
 * A web page of the retailer inside the app. Its links open native pages where they exist, and it can send
 * bridge commands and start payments.
 */
export class WebViewContainer extends Screen<Props, State> {
  readonly isJFShopPage = isPointsMallUrl(this.props.customUrl ?? '');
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
  /** Adverts and pushes may still say http. That counts against a page only once it loads. */
  private isForeign = !isRetailerLink(this.source);
  private hasBeenForeign = this.isForeign;
  private readonly theme = /\/product\/flagstore/i.test(this.source)
    ? themeSet.RED_THEME
    : this.props.statusBarTheme;
  private canBack = false;
  private rightEditTextEditing = false;
  private videoWillEnterFullScreenFlag = false;
  private isLeaving = false;
  private readonly keFuActionSheet = createRef<ModalBoxHandle>();

  override state: State = {
    webViewKey: 0,
    title: '',
    error: false,
    // What hides the bar on the points mall isn't meant for the sites that it links to.
    showNavBar: this.props.showNavBar !== false || hasOwnBar(this.source),
    isPointsMall: this.isJFShopPage,
    isOtherSite: this.isForeign,
  };

  override doSomeThingBeforeDidMount() {
    if (this.takesBackButton()) {
      this.listen('VideoWillEnterFullScreen', () => (this.videoWillEnterFullScreenFlag = true));
      this.listen('VideoNotFullScreenAnymore', () => (this.videoWillEnterFullScreenFlag = false));
    }
    this.keep(this.progress.stopTimers);
    this.keep(() => this.payments.end());
    this.openFirstPage();
  }

  override doSomeThingBeforeWillUnmount() {
    // An iPhone's back swipe closes the page without `webViewGoBack`.
    if (osIsIos && !this.isLeaving) this.props.params?.callback?.({ type: 'backRefresh' });
  }

  private openFirstPage = () => {
    const { source } = this;
    // iOS sends a load request for the first page too; Android doesn't.
    const skipsCheck = osIsIos || !this.isInterceptUrlFlag;
    if (source && (skipsCheck || onShouldStartLoadWithRequest(this, source))) this.setWebViewUrl(source);
  };

  // Called by the surrounding screen

  reload = () => this.webView?.reload();

  reloadCart = () => {
    if (shopHelper.isShopCart(this.currentUrl)) this.callback({ type: 'reloadCart' });
    else this.setWebViewUrl(`${UrlUtil.getAppBaseUrl()}/cart`);
  };

  setWebViewUrl = (url: string) => {
    if (!this.mounted) return;
    this.source = url;
    // A web view ignores the URL that it already has, so that case needs a remount.
    this.setState(state => ({ url, webViewKey: state.webViewKey + (url === state.url ? 1 : 0) }));
  };

  getCurrentUrl = () => this.currentUrl;

  /** Posts a message to the page. Screens that it opens get this as their `callback` param. */
  callback = (message: unknown) => this.webView?.postMessage(JSON.stringify(message));

  /** The `callback` for a web page that replaces this one: this page's opener still waits for the result. */
  get callbackOfNext() {
    return this.props.headerNavigation ? this.callback : this.props.params?.callback;
  }

  // Called by the bridge and the URL interception

  get shownPage(): ShownPage {
    const { loginRoute, inCartPage, isNewCartPage, isFirstIndex, webViewNotIntercept } = this.props;
    const { source, currentUrl } = this;
    const { isLoadingFinished } = this.progress;
    return {
      source,
      currentUrl,
      isForeign: this.isForeign,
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
   * Replaces this page. It pushes instead from a tab, which must stay, and after unmount, when a payment's
   * result arrives late.
   */
  replace = <Name extends RootRoute>(routeName: Name, params?: RootParams[Name] & CommonParams) => {
    const canReplace = this.mounted && !this.props.headerNavigation;
    this.isLeaving ||= canReplace;
    this.props.navigation.open({ routeName, params }, canReplace ? 'replace' : 'push');
  };

  openHKShop = (data: HKJumpData, replaces: boolean) => {
    const { headerNavigation, navigation } = this.props;
    const opener = this.shownPage.isForeign ? outsideNavigation(navigation) : navigation;
    return nativeHKPushNavigate(data, replaces && !headerNavigation, opener);
  };

  openLogin = (params?: LoginRouteParams) => this.open(this.props.loginRoute, params);

  refreshAccount = () => this.props.accountIndex_getAccountDataNum_requestStart();

  openKeFuActionSheet = () => this.keFuActionSheet.current?.open();

  hideNavBar = () => this.setState({ showNavBar: false });

  /** Resets the bar's buttons; the next page requests its own. */
  resetBarButtons = () => {
    this.navBar?.changeRightCollectBtnVisible(false, false);
    this.navBar?.changeRightShareBtnVisible(false);
    this.navBar?.changeRightEditTextVisible(false);
    this.navBar?.changeRightEditTextEditing(false);
    this.rightEditTextEditing = false;
  };

  // Back and close

  protected override handleBackButton() {
    if (!this.takesBackButton()) return false;
    if (this.videoWillEnterFullScreenFlag) {
      // Once: a page may only pretend.
      this.videoWillEnterFullScreenFlag = false;
      this.webView?.leaveFullScreen();
    } else this.onBack();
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
    if (this.state.isOtherSite || !this.currentUrl.includes('order/cashier'))
      return this.webViewGoBackChild(isClosing);
    confirmAbandoningPayment(() => {
      if (isCashier) this.replace('OrderListPage', { state: OrderListTypes.REQUIRE_PAYING });
      else this.webViewGoBackChild(false);
    });
  };

  private webViewGoBackChild(isClosing: boolean) {
    this.props.params?.callback?.({ type: 'backRefresh' });
    if (!this.canBack || isClosing) return this.recoveryPreOperation();
    this.progress.isLoadingFinished = false;
    // Android reports the previous page only after it may have followed a link.
    this.isForeign = this.hasBeenForeign;
    this.webView?.goBack();
  }

  leave = () => {
    this.isLeaving = true;
    const { headerNavigation, navigation } = this.props;
    if (headerNavigation) headerNavigation.goBack();
    else navigation.close();
  };

  /** Closes the page, and continues to the login's target when a login led here. */
  recoveryPreOperation = () => {
    const { pageName, params, paramCallBackSuccessFn } = this.props.params?.recoveryParams ?? {};
    if (pageName === 'WebViewPage' && shopHelper.isShopLoginAndReg(params?.['url'] as string)) {
      this.leave();
      return;
    }
    this.isLeaving = true;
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

  // Web view events

  /** While a page is loading, either page may be on screen and follow links, so one foreign page is enough. */
  updateIsForeign = (url: string, isLoading: boolean) => {
    this.isForeign = (isLoading && this.isForeign) || !isRetailerPage(url);
    this.hasBeenForeign ||= this.isForeign;
  };

  private onNavigationStateChange = ({ title, url, loading, canGoBack }: WebPageState) => {
    this.canBack = canGoBack;
    this.currentUrl = url;
    this.updateIsForeign(url, loading);
    this.navBar?.changeLeftCloseVisible(canGoBack);
    const { isForeign } = this;
    this.setState(state => {
      // iOS reports a load before its page replaces the previous one.
      const isOtherSite = (osIsIos && loading && state.isOtherSite) || !isRetailerLink(url);
      return {
        title: pageTitle(isForeign ? '' : title, url, this.props.title),
        isPointsMall: !isOtherSite && isRetailerPage(url) && isPointsMallUrl(url),
        isOtherSite,
      };
    });
  };

  private onLoadStart = () => {
    this.progress.start();
    this.setState({ error: false });
  };

  onLoadError = () => {
    this.progress.finish();
    this.setState({ error: true });
  };

  override render() {
    const { title, params, hideStatusBar, showLoading, showProgress, webViewScrollNotEnabled } = this.props;
    const { url, error, isPointsMall } = this.state;
    // The title and the hidden bar of a page of the retailer aren't meant for the sites that it links to.
    const hasLeft = this.state.isOtherSite && isRetailerLink(this.source);
    // Without params, `hideStatusBar` means that the surrounding screen has a bar.
    const needsNavBar = this.state.showNavBar || (hasLeft && (!hideStatusBar || !!params));
    const showNavBar = isPointsMall && hasOwnBar(this.currentUrl) ? error : needsNavBar;
    // An unknown theme renders like the default.
    const theme = (isPointsMall ? themeSet.BLUE_THEME : this.theme) as Theme | undefined;
    return (
      <View style={styles.page}>
        {showNavBar && (
          <NavBar
            ref={navBar => void (this.navBar = navBar)}
            title={hasLeft ? '' : this.state.title || title}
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
          {!!url && (
            <WebView
              onFullScreenChange={on =>
                eventBus.emit(on ? 'VideoWillEnterFullScreen' : 'VideoNotFullScreenAnymore')
              }
              key={this.state.webViewKey}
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
              onProcessGone={this.reload}
            />
          )}
          {error && (
            <View style={styles.failed}>
              <FailedState
                text={'非常抱歉! 加载失败.\n请检查下手机网络状况后再次打开.'}
                detail={url ?? this.source}
                retryText="重试"
                onRetry={this.reload}
              />
            </View>
          )}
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

export default connect(mapState, actions, null, { forwardRef: true })(WebViewContainer);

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
  failed: { ...StyleSheet.absoluteFill, backgroundColor: CommonStyle.white },
  loading: { alignItems: 'center', justifyContent: 'center', backgroundColor: accents.faintMask },
  progress: { position: 'absolute', top: 0, left: 0, height: 2, backgroundColor: accents.progressGreen },
});
