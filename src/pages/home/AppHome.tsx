import type { FlashListRef } from '@shopify/flash-list';
import { createRef } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { VoiceRecognizerModal } from '@/components/media/voiceSearch/VoiceRecognizerModal';
import { BackTopFloatWindow } from '@/components/screen/BackTopFloatWindow';
import { BasePage } from '@/components/screen/BasePage';
import { KeFuFloatWindow } from '@/components/screen/KeFuFloatWindow';
import { DeviceEvents } from '@/constants/events';
import type { RootNavigation } from '@/navigation/rootParams';
import { appState } from '@/platform/appState';
import type { AppStateName } from '@/platform/appState/types';
import { nativeModules } from '@/platform/nativeModules';
import { osIsAndroid, osIsIos } from '@/platform/os';
import { reportError } from '@/platform/reportError';
import { currentStore } from '@/store/currentStore';
import { mainPageActions } from '@/store/mainPage/actions';
import type { LiveAdvertModel } from '@/store/mainPage/records';
import { memberShopIndexPageActions } from '@/store/memberShopIndexPage/actions';
import { MessageActions } from '@/store/message/actions';
import { unreadIn } from '@/store/message/unreadIn';
import type { AdvertImageAd } from '@/store/popup/records';
import { type RootState, selectHasConsent, selectUserName } from '@/store/selectors';
import { RNBridgeModuleUtil } from '@/utils/nativeModules/RNBridgeModuleUtil';
import { FloatingAdvert, floatingAdvertOf } from './FloatingAdvert';
import type { FeedItem } from './feedItems';
import { HomeList } from './HomeList';
import { homeFeed } from './homeFeed';
import type { HomeNavigator } from './homeNavigator';
import { loadCabinets } from './loadCabinets';

export interface HomePageProps {
  /** The tab's navigation. */
  navigation: RootNavigation;
  nav: HomeNavigator;
}

const mapState = (state: RootState) => ({
  hasConsent: selectHasConsent(state),
  userName: selectUserName(state),
});
const actions = {
  ...mainPageActions,
  topic_requestStart: memberShopIndexPageActions.topic_requestStart,
  firstScreen_requestStart: memberShopIndexPageActions.firstScreen_requestStart,
  GetListData_RequestStart: MessageActions.GetListData_RequestStart,
  loadCabinets,
};
type Props = HomePageProps & ReturnType<typeof mapState> & typeof actions;

interface State {
  adFloatData?: Partial<AdvertImageAd>;
  liveAdFloatData?: LiveAdvertModel;
  isRefreshing: boolean;
}

const BACK_TO_TOP_OFFSET = 451;
const REFRESH_INDICATOR_MS = 1200;
const LOAD_DELAY_MS = 200;

/** The home page below its header. It loads nothing before the user has accepted the privacy terms. */
class AppHome extends BasePage<Props, State> {
  override state: State = { isRefreshing: false };
  private readonly list = createRef<FlashListRef<FeedItem>>();
  private readonly feed = homeFeed({
    requestTopic: this.props.topic_requestStart,
    requestArticles: this.props.requestStart_mrjd,
  });
  private cancelLoad?: () => void;
  private cancelRefreshEnd?: () => void;

  private _appState: AppStateName = 'active';
  /** False while the app itself sends the user to another app. */
  private _checkHijackingState = true;
  private _isToastAppState = false;

  /** Set only when the list passes `BACK_TO_TOP_OFFSET`, so that scrolling animates nothing. */
  private readonly scrollViewOffsetY = new Animated.Value(0);
  private showsBackToTop = false;
  /** FlashList's own offset runs ahead while rows are added. */
  private offset = 0;
  private readonly byOffset = (above: number, below: number) =>
    this.scrollViewOffsetY.interpolate({
      inputRange: [BACK_TO_TOP_OFFSET - 1, BACK_TO_TOP_OFFSET],
      outputRange: [above, below],
      extrapolate: 'clamp',
    });
  private readonly keFuBottom = this.byOffset(30, 85);
  private readonly adFloatBottom = this.byOffset(85, 140);
  private readonly backTopHeight = this.byOffset(0, 40);

  override render() {
    const { nav } = this.props;
    const { adFloatData, liveAdFloatData, isRefreshing } = this.state;
    return (
      <>
        <View style={styles.page}>
          <HomeList
            ref={this.list}
            feed={this.feed}
            nav={nav}
            isRefreshing={isRefreshing}
            onRefresh={this._onRefresh}
            onRetry={this.retry}
            onScroll={this.onScroll}
          />
          <FloatingAdvert live={liveAdFloatData} advert={adFloatData} bottom={this.adFloatBottom} nav={nav} />
          <KeFuFloatWindow keFuFloatWindowBottom={this.keFuBottom} consultOnpress={this.consultCustomer} />
          <BackTopFloatWindow backTopFloatWindowHeight={this.backTopHeight} backTopOnPress={this.backTop} />
        </View>
        {/* Beside the list, so that it also covers the header. */}
        {osIsIos && (
          <VoiceRecognizerModal
            ref={nav.voiceRecognizerModal}
            productType={0}
            customNavigate={nav.navigate}
          />
        )}
      </>
    );
  }

  override doSomeThingBeforeDidMount() {
    // Preloaded, so that the first tap doesn't wait for it.
    import('./homeActions').catch(reportError);
    // The app state is watched only from the launch after the consent.
    if (this.props.hasConsent) {
      this.initData();
      this.keep(appState.onChange(this._handleAppStateChange));
    }
    this.listen(DeviceEvents.AgreeLicense, this.initData);
    this.listen(DeviceEvents.loginStateChange, this.initData);
    this.listen(DeviceEvents.setAppIconBadgeNumber, this.refreshBadge);
    if (osIsIos) this.listen(DeviceEvents.IndexUpdateRender, this.layOutAgain);
    else this.listen(DeviceEvents.HijackingSafeWhite, () => (this._checkHijackingState = false));
  }

  private initData = () => {
    this.cancelLoad?.();
    this.cancelLoad = this.after(LOAD_DELAY_MS, () => {
      const { props } = this;
      const { userName } = props;
      this.getMenuConfigData(userName);
      props.GetAPPHomeDesign_requestStart();
      props.requestStart_recommend({ code: 'BZTH_D', pageSize: 6 });
      this.refreshBadge();
      props.requestStart_StationSystemMessage({ pageIndex: 1, pageSize: 5 });
      props.firstScreen_requestStart();
      this.feed.reload();
      // The menu's cabinet entry leads elsewhere for a member who owns one.
      if (userName) props.loadCabinets(userName);
      this.requestShowAdFloat(userName);
      this.requestShowLiveAdFloat();
    });
  };

  /** The tiles load after the configuration, also when that fails. */
  private getMenuConfigData(userName: string | null) {
    const { requestStart, learnWineAdverts_requestStart } = this.props;
    const loadTiles = () => {
      learnWineAdverts_requestStart({ directionType: 'left', requestType: 'none', userName });
      learnWineAdverts_requestStart({ directionType: 'right', requestType: 'learnWine', userName });
    };
    requestStart({ callBackSuccessFn: loadTiles, callBackFailFn: loadTiles });
  }

  /** Counts from the store, also after a failure: a logout must clear the icon's badge. */
  private refreshBadge = () => {
    // The callback runs before the props are updated.
    const show = () =>
      RNBridgeModuleUtil.setAppIconBadgeNumber(unreadIn(currentStore().getState().MessageStore.ListData));
    this.props.GetListData_RequestStart({ callBackSuccessFn: show, callBackFailFn: show });
  };

  private requestShowAdFloat(userName: string | null) {
    this.props.requestStart_GetAppPopupAd({
      userName,
      pageCode: 'AppHome_AdFloat',
      callBackSuccessFn: response => this.setState({ adFloatData: floatingAdvertOf(response) }),
      callBackFailFn: () => this.setState({ adFloatData: undefined }),
    });
  }

  private requestShowLiveAdFloat() {
    this.props.requestStart_GetLiveAdver({
      callBackSuccessFn: live => live.PicUrl && this.setState({ liveAdFloatData: live }),
      callBackFailFn: () => this.setState({ liveAdFloatData: undefined }),
    });
  }

  private _handleAppStateChange = (next: AppStateName) => {
    const last = this._appState;
    this._appState = next;
    if (last === 'background' && next === 'active') {
      this.props.requestStart();
      this.props.GetAPPHomeDesign_requestStart();
      this._checkHijackingState = true;
    } else if (last !== 'background' && next === 'background' && osIsAndroid) {
      if (this._isToastAppState || !this._checkHijackingState) return;
      this._isToastAppState = true;
      nativeModules.VersionModule?.showToast('澄醴阁已切换至后台运行');
    }
  };

  private _onRefresh = () => {
    this.setState({ isRefreshing: true });
    this.initData();
    this.cancelRefreshEnd?.();
    this.cancelRefreshEnd = this.after(REFRESH_INDICATOR_MS, () => this.setState({ isRefreshing: false }));
  };

  /** Requests the failed page. When no request got through, the menus and blocks are missing as well. */
  private retry = () => (this.feed.hasLoadedNothing() ? this.initData() : this.feed.loadMore());

  private onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    this.offset = nativeEvent.contentOffset.y;
    const showsBackToTop = this.offset >= BACK_TO_TOP_OFFSET;
    if (showsBackToTop === this.showsBackToTop) return;
    this.showsBackToTop = showsBackToTop;
    this.scrollViewOffsetY.setValue(showsBackToTop ? BACK_TO_TOP_OFFSET : 0);
  };

  private consultCustomer = () => this.props.nav.navigate('ChatCustomer');

  private backTop = () => this.list.current?.scrollToOffset({ offset: 0, animated: true });

  /** iOS may have dropped the rows of a hidden list. A scroll there and back renders them again. */
  private layOutAgain = () => {
    const { offset } = this;
    this.list.current?.scrollToOffset({ offset: offset + 0.5, animated: false });
    requestAnimationFrame(() => this.list.current?.scrollToOffset({ offset, animated: false }));
  };
}

export default connect(mapState, actions)(AppHome);

const styles = StyleSheet.create({ page: { flex: 1 } });
