import type { FlashListRef } from '@shopify/flash-list';
import { createRef } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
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
import { statusBar } from '@/platform/statusBar';
import { mainPageActions } from '@/store/mainPage/actions';
import type { LiveAdvertModel } from '@/store/mainPage/records';
import { memberShopIndexPageActions } from '@/store/memberShopIndexPage/actions';
import { MessageActions } from '@/store/message/actions';
import { unreadIn } from '@/store/message/unreadIn';
import type { AdvertImageAd } from '@/store/popup/records';
import { type EventName, eventBus } from '@/utils/eventBus';
import { RNBridgeModuleUtil } from '@/utils/nativeModules/RNBridgeModuleUtil';
import { FloatingAdvert, floatingAdvertOf } from './FloatingAdvert';
import type { FeedItem } from './feedItems';
import { emptyFeed, type FeedState, HomeFeed } from './HomeFeed';
import { HomeList } from './HomeList';
import type { HomeTaps } from './HomeTaps';
import { hasConsent, userNameOf } from './homeStores';
import { loadCabinets } from './loadCabinets';

export interface HomePageProps {
  /** Of the tab. */
  navigation: RootNavigation;
  taps: HomeTaps;
}

interface State {
  feed: FeedState;
  adFloatData?: Partial<AdvertImageAd>;
  liveAdFloatData?: LiveAdvertModel;
  isRefreshing: boolean;
}

/** From here on there is a way back to the top. */
const FAR = 451;
const SPINNING = 1200;
const BEFORE_LOADING = 200;

/**
 * The home page below its header: the entries and designed blocks, then the endless feed. It loads nothing
 * before the user has accepted the privacy terms.
 */
export class AppHome extends BasePage<HomePageProps, State> {
  override state: State = { feed: emptyFeed, isRefreshing: false };
  private readonly list = createRef<FlashListRef<FeedItem>>();
  private readonly feed = new HomeFeed(
    {
      askTopic: params => this.dispatch(memberShopIndexPageActions.topic_requestStart(params)),
      askArticles: params => this.dispatch(mainPageActions.requestStart_mrjd(params)),
    },
    feed => this.setState({ feed }),
  );

  private subscriptions: { remove(): void }[] = [];
  private loadTimer?: ReturnType<typeof setTimeout>;
  private refreshTimer?: ReturnType<typeof setTimeout>;

  private _appState: AppStateName = 'active';
  /** The app itself isn't what sends the user away. */
  private _checkHijackingState = true;
  private _isToastAppState = false;

  /** The buttons move only when the list passes `FAR`; scrolling costs nothing otherwise. */
  private readonly scrollViewOffsetY = new Animated.Value(0);
  private isFar = false;
  /** The list's own idea of it runs ahead while rows arrive. */
  private offset = 0;
  private readonly onceFar = (near: number, far: number) =>
    this.scrollViewOffsetY.interpolate({
      inputRange: [FAR - 1, FAR],
      outputRange: [near, far],
      extrapolate: 'clamp',
    });
  private readonly keFuBottom = this.onceFar(30, 85);
  private readonly adFloatBottom = this.onceFar(85, 140);
  private readonly backTopHeight = this.onceFar(0, 40);

  private dispatch = this.props.taps.store.dispatch;
  private stores = this.props.taps.store.getState;

  override doSomeThingBeforeDidMount() {
    const { navigation } = this.props;
    const listen = (event: EventName, listener: () => void) =>
      this.subscriptions.push(eventBus.on(event, listener));

    this.subscriptions.push({
      remove: navigation.addListener('focus', () => statusBar.setContent('light-content')),
    });
    // So that the first tap doesn't wait for it.
    import('./homeActions').catch(console.error);
    // The start in which the user first consents never watches the app's state; later ones do.
    if (hasConsent(this.stores())) {
      this.initData();
      this.subscriptions.push(appState.onChange(this._handleAppStateChange));
    }
    listen(DeviceEvents.AgreeLicense, this.initData);
    listen(DeviceEvents.loginStateChange, this.initData);
    listen(DeviceEvents.setAppIconBadgeNumber, this.refreshBadge);
    if (osIsIos) listen(DeviceEvents.IndexUpdateRender, this.layOutAgain);
    else listen(DeviceEvents.HijackingSafeWhite, () => (this._checkHijackingState = false));
  }

  override doSomeThingBeforeWillUnmount() {
    clearTimeout(this.loadTimer);
    clearTimeout(this.refreshTimer);
    for (const subscription of this.subscriptions) subscription.remove();
  }

  /** After a failure: what has come stays. When not even the feed's start came, the rest failed as well. */
  private reload = () =>
    this.state.feed.mrjdList[0]?.kind === 'topic' ? this.feed.loadMore() : this.initData();

  /** Everything on the page, anew. */
  private initData = () => {
    clearTimeout(this.loadTimer);
    this.loadTimer = setTimeout(() => {
      const userName = userNameOf(this.stores());
      this.getMenuConfigData(userName);
      this.dispatch(mainPageActions.GetAPPHomeDesign_requestStart());
      this.dispatch(mainPageActions.requestStart_recommend({ code: 'BZTH_D', pageSize: 6 }));
      this.refreshBadge();
      this.dispatch(mainPageActions.requestStart_StationSystemMessage({ pageIndex: 1, pageSize: 5 }));
      this.dispatch(memberShopIndexPageActions.firstScreen_requestStart());
      this.feed.refresh();
      // A member's cabinets decide where their entry of the menu leads.
      if (userName) this.dispatch(loadCabinets(userName));
      this.requestShowAdFloat(userName);
      this.requestShowLiveAdFloat();
    }, BEFORE_LOADING);
  };

  /** The pictures of the tiles follow the configuration, whatever came of it. */
  private getMenuConfigData(userName: string | null) {
    const loadTiles = () => {
      const { learnWineAdverts_requestStart } = mainPageActions;
      this.dispatch(learnWineAdverts_requestStart({ directionType: 'left', requestType: 'none', userName }));
      this.dispatch(
        learnWineAdverts_requestStart({ directionType: 'right', requestType: 'learnWine', userName }),
      );
    };
    this.dispatch(mainPageActions.requestStart({ callBackSuccessFn: loadTiles, callBackFailFn: loadTiles }));
  }

  /** Whatever came of the question, the app's icon counts what the store holds: after a logout, nothing. */
  private refreshBadge = () => {
    const show = () => {
      const { ListData } = this.stores().MessageStore;
      RNBridgeModuleUtil.setAppIconBadgeNumber(unreadIn(ListData));
    };
    this.dispatch(MessageActions.GetListData_RequestStart({ callBackSuccessFn: show, callBackFailFn: show }));
  };

  private requestShowAdFloat(userName: string | null) {
    this.dispatch(
      mainPageActions.requestStart_GetAppPopupAd({
        userName,
        pageCode: 'AppHome_AdFloat',
        callBackSuccessFn: reply => this.setState({ adFloatData: floatingAdvertOf(reply) }),
        callBackFailFn: () => this.setState({ adFloatData: undefined }),
      }),
    );
  }

  private requestShowLiveAdFloat() {
    this.dispatch(
      mainPageActions.requestStart_GetLiveAdver({
        callBackSuccessFn: live => live.PicUrl && this.setState({ liveAdFloatData: live }),
        callBackFailFn: () => this.setState({ liveAdFloatData: undefined }),
      }),
    );
  }

  private _handleAppStateChange = (next: AppStateName) => {
    const last = this._appState;
    this._appState = next;
    if (last === 'background' && next === 'active') {
      this.dispatch(mainPageActions.requestStart());
      this.dispatch(mainPageActions.GetAPPHomeDesign_requestStart());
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
    clearTimeout(this.refreshTimer);
    this.refreshTimer = setTimeout(() => this.setState({ isRefreshing: false }), SPINNING);
  };

  private onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    this.offset = nativeEvent.contentOffset.y;
    const isFar = this.offset >= FAR;
    if (isFar === this.isFar) return;
    this.isFar = isFar;
    this.scrollViewOffsetY.setValue(isFar ? FAR : 0);
  };

  private consultCustomer = () => this.props.taps.customNavigate('ChatCustomer');

  private backTop = () => this.list.current?.scrollToOffset({ offset: 0, animated: true });

  /** An iPhone may have dropped what a hidden list had drawn. A list that moves draws anew; it ends where it was. */
  private layOutAgain = () => {
    const { offset } = this;
    this.list.current?.scrollToOffset({ offset: offset + 0.5, animated: false });
    requestAnimationFrame(() => this.list.current?.scrollToOffset({ offset, animated: false }));
  };

  override render() {
    const { taps } = this.props;
    const { feed, adFloatData, liveAdFloatData, isRefreshing } = this.state;
    return (
      <>
        <View style={styles.page}>
          <HomeList
            ref={this.list}
            feed={feed}
            taps={taps}
            loadMore={this.feed.loadMore}
            reload={this.reload}
            isRefreshing={isRefreshing}
            onRefresh={this._onRefresh}
            onScroll={this.onScroll}
          />
          <FloatingAdvert
            live={liveAdFloatData}
            advert={adFloatData}
            bottom={this.adFloatBottom}
            taps={taps}
          />
          <KeFuFloatWindow keFuFloatWindowBottom={this.keFuBottom} consultOnpress={this.consultCustomer} />
          <BackTopFloatWindow backTopFloatWindowHeight={this.backTopHeight} backTopOnPress={this.backTop} />
        </View>
        {/* Beside the list, so that it also covers the header. */}
        {osIsIos && (
          <VoiceRecognizerModal
            ref={taps.voiceRecognizerModal}
            productType={0}
            customNavigate={taps.customNavigateNoDoublePress}
          />
        )}
      </>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1 } });
