import { Image, StyleSheet, View } from 'react-native';
import { type ConnectedProps, connect } from 'react-redux';
import { LoadingButton } from '@/components/ui/LoadingButton';
import { TabPage, TabView } from '@/components/ui/TabView';
import { Text } from '@/components/ui/Text';
import { listener_EventEmitter as events } from '@/constants/hkEvents';
import type { RootState } from '@/store/selectors';
import { ColorInfo } from '@/theme/hkColors';
import { TabIndexType } from '../../constants/TabIndexType';
import {
  AndroidBackComponent,
  getHKImgsFile,
  HKPage,
  imgsName,
  SaleProductType,
  ScrollableTabBar,
} from '../../hkKitBarrel';
import type { HKNavigation } from '../../hkParams';
import { shoppingCartActions } from '../../store/cart/actions';
import { isHKLoggedIn, selectIsHKLoggedIn } from '../../utils/hkLogin';
import { CartList, type CartType } from './CartList';

const tabs = [
  { type: SaleProductType.SPOT, label: '现货酒款' },
  { type: SaleProductType.FCL, label: '波尔多直购' },
  { type: SaleProductType.FUTURE, label: '波尔多期酒' },
] as const;

const connector = connect(
  (state: RootState) => ({
    isLoggedIn: selectIsHKLoggedIn(state),
    InitialPage: state.hkRootStore.cartTapNumStore.InitialPage,
    initialPageRequests: state.hkRootStore.cartTapNumStore.initialPageRequests,
    hasFuturesTab: state.mainPageStore.showHKShopQiJiuTab,
  }),
  { getCartDataStart: shoppingCartActions.getCartDataStart },
);

interface Props extends ConnectedProps<typeof connector> {
  navigation: HKNavigation;
  /** As a tab it gets the navigation of the page around the tabs. */
  screenProps: { homeNavigation: unknown; navigation?: HKNavigation };
}

interface State {
  currentTabIndex: TabIndexType;
  /** Increment to remount the tab view on `currentTabIndex`. */
  tabViewKey: number;
  isEditing: Partial<Record<CartType, boolean>>;
  isAgreed: Partial<Record<string, boolean>>;
}

class HKCartIndex extends AndroidBackComponent<Props, State> {
  override state: State = {
    currentTabIndex: this.props.InitialPage || TabIndexType.SPOT,
    tabViewKey: 0,
    isEditing: {},
    isAgreed: {},
  };
  private readonly isTabPage = !!this.props.screenProps.navigation;
  private readonly stack = this.props.screenProps.navigation ?? this.props.navigation;
  /** The carts loaded since the page last gained focus. */
  private readonly loaded = new Set<CartType>();
  private wasCovered = false;

  override render() {
    const { isLoggedIn } = this.props;
    const { type } = tabs[this.tabIndex()];
    const isEdit = !!this.state.isEditing[type];
    return (
      <HKPage
        title="香港购物车"
        bottomInset={!this.isTabPage}
        headerRight={
          isLoggedIn
            ? {
                type: 'RightText',
                text: isEdit ? '完成' : '编辑',
                onPress: () => this.onEditChange(type, !isEdit),
              }
            : undefined
        }
      >
        {isLoggedIn ? this.renderCarts() : this.renderLogin()}
      </HKPage>
    );
  }

  private renderCarts() {
    const { hasFuturesTab } = this.props;
    const { tabViewKey, isEditing, isAgreed } = this.state;
    return (
      <TabView
        key={`${tabViewKey} ${hasFuturesTab}`}
        initialPage={this.tabIndex()}
        renderTabBar={bar => <ScrollableTabBar {...bar} />}
        onChangeTab={this.onTabChange}
      >
        {tabs.slice(0, hasFuturesTab ? 3 : 2).map(({ type, label }) => (
          <TabPage key={type} tabLabel={label} testID={`cart:${type}`}>
            <CartList
              type={type}
              isEdit={!!isEditing[type]}
              isNoticeAgreed={isAgreed[type] ?? true}
              navigation={this.stack}
              onRefresh={this.getCartData}
              onEditChange={this.onEditChange}
            />
          </TabPage>
        ))}
      </TabView>
    );
  }

  private renderLogin() {
    return (
      <View style={styles.login}>
        <Image source={getHKImgsFile(imgsName.shoppingCart)} resizeMode="contain" style={styles.picture} />
        <Text style={styles.text}>登录后即可查看购物车</Text>
        <LoadingButton text="登录" guard="hk" onPress={() => this.stack.navigate('Login')} />
      </View>
    );
  }

  override doSomeThingBeforeDidMount() {
    this.onBlur(() => {
      this.wasCovered = true;
    });
    this.onFocus(() => this.wasCovered && this.onCartFocused());
    this.listen(events.loginStateChanged, this.onCartFocused);
    this.listen(events.agreedStateChanged, (type, agreed) =>
      this.setState(({ isAgreed }) => ({ isAgreed: { ...isAgreed, [type]: agreed } })),
    );
    this.onCartFocused();
  }

  override componentDidUpdate(before: Props) {
    const { initialPageRequests, InitialPage, isLoggedIn, hasFuturesTab } = this.props;
    if (initialPageRequests > before.initialPageRequests && InitialPage !== this.state.currentTabIndex) {
      this.setState(({ tabViewKey }) => ({ tabViewKey: tabViewKey + 1 }));
      this.onTabChange({ i: InitialPage });
    } else if (isLoggedIn !== before.isLoggedIn || hasFuturesTab !== before.hasFuturesTab)
      this.onCartFocused();
  }

  // The tab container handles the back button of its tabs.
  protected override handleBackButton() {
    return !this.isTabPage && super.handleBackButton();
  }

  private tabIndex() {
    const { currentTabIndex } = this.state;
    return currentTabIndex === TabIndexType.FUTURE && !this.props.hasFuturesTab
      ? TabIndexType.SPOT
      : currentTabIndex;
  }

  private onCartFocused = () => {
    this.loaded.clear();
    this.loadCurrentTab();
  };

  private onTabChange = ({ i }: { i: number }) =>
    this.setState({ currentTabIndex: i as TabIndexType }, this.loadCurrentTab);

  private loadCurrentTab = () => {
    const { type } = tabs[this.tabIndex()];
    if (isHKLoggedIn() && !this.loaded.has(type)) this.getCartData(type);
  };

  /** `onEnd` gets the message of a failure. */
  private getCartData = (type: CartType, onEnd?: (failure?: string) => void) =>
    void this.props.getCartDataStart({
      type,
      isPage: false,
      callbackSuccess: () => {
        this.loaded.add(type);
        onEnd?.();
      },
      callbackError: onEnd,
    });

  private onEditChange = (type: CartType, isEdit: boolean) =>
    this.setState(({ isEditing }) => ({ isEditing: { ...isEditing, [type]: isEdit } }));
}

export default connector(HKCartIndex);

const styles = StyleSheet.create({
  login: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    backgroundColor: ColorInfo.white,
  },
  picture: { width: 150, height: 150 },
  text: { fontSize: 16, color: ColorInfo.gray6 },
});
