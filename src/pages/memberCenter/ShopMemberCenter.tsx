import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useStore } from 'react-redux';
import type { Store } from 'redux';
import { BasePage } from '@/components/screen/BasePage';
import { NavBar } from '@/components/screen/bars/NavBar';
import type { TabPageProps } from '@/components/screen/tabs/BottomTabs';
import { RefreshControl } from '@/components/ui/RefreshControl';
import { UrlUtil } from '@/config/UrlUtil';
import { DeviceEvents } from '@/constants/events';
import { JumpInterceptor } from '@/navigation/JumpInterceptor';
import { type CustomNavigate, NavigationUtil } from '@/navigation/NavigationUtil';
import type { RootNavigation, RootParams } from '@/navigation/rootParams';
import { statusBar } from '@/platform/statusBar';
import { accountIndexActions } from '@/store/accountIndex/actions';
import type { AdvertItem } from '@/store/appScreenAdvert/records';
import { categoryActions } from '@/store/category/actions';
import { CommonStyle } from '@/theme/CommonStyle';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { eventBus } from '@/utils/eventBus';
import { Hepler } from '@/utils/Hepler';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { AdviserCard } from './AdviserCard';
import { BottomAdverts } from './BottomAdverts';
import { GradeRightsCard } from './GradeRightsCard';
import { MemberHeader } from './MemberHeader';
import { OrderMenu, OtherMenus, PropertyMenu } from './MemberMenus';
import { type MemberStores, useAccount } from './memberStores';
import { OrdersOnTheirWay } from './OrdersOnTheirWay';
import { shouldAskForBirthday } from './shouldAskForBirthday';
import { TopButtons, topButtonsWidth } from './TopButtons';

const pageCodeTag = 'ShopMemberCenter/';

/** The member's own page: who they are to the shop, their orders and what belongs to them. */
export default function ShopMemberCenter(props: TabPageProps<RootParams>) {
  return <MemberCenter {...props} store={useStore<MemberStores>()} />;
}

interface Props extends TabPageProps<RootParams> {
  store: Store<MemberStores>;
}

class MemberCenter extends BasePage<Props, { isRefreshing: boolean }> {
  override state = { isRefreshing: false };
  private subscriptions: { remove(): void }[] = [];
  private dispatch = this.props.store.dispatch;
  private account = () => this.props.store.getState().accountIndexStore;
  /** Pages open above the tabs. */
  private navigation: RootNavigation = this.props.screenProps.navigation;

  override doSomeThingBeforeDidMount() {
    const { navigation } = this.props;
    this.subscriptions = [
      { remove: navigation.addListener('focus', () => statusBar.setContent('dark-content')) },
      eventBus.on(DeviceEvents.loginStateChange, this.initData),
    ];
    this.initData();
  }

  override doSomeThingBeforeWillUnmount() {
    for (const subscription of this.subscriptions) subscription.remove();
  }

  private initData = () => {
    eventBus.emit(DeviceEvents.ShowGuideModalByPageCode, { pageCode: 'App_MemberCenter', pageData: null });
    this.loadMenus();
    this.dispatch(accountIndexActions.accountIndex_getAccountDataNum_requestStart());
    this.loadRightsAndAdverts();
    this.isShowFillInBirthdayModal();
  };

  private loadMenus() {
    this.dispatch(categoryActions.getCategorysByType({ type: 1 }));
  }

  private loadRightsAndAdverts() {
    for (const requestType of ['gradeRights', 'btmAdvert'] as const)
      this.dispatch(accountIndexActions.getAccountIndexDataModel_requestStart({ requestType }));
  }

  private _onRefresh = () => {
    const stop = () => this.mounted && this.setState({ isRefreshing: false });
    this.setState({ isRefreshing: true });
    this.dispatch(
      accountIndexActions.accountIndex_getAccountDataNum_requestStart({
        callBackSuccessFn: () => {
          this.loadMenus();
          this.loadRightsAndAdverts();
          stop();
        },
        callBackFailFn: stop,
      }),
    );
  };

  private isShowFillInBirthdayModal() {
    const month = new Date().getMonth() + 1;
    const { UnBirthdayGuide } = this.account();
    if (!UnBirthdayGuide || !shouldAskForBirthday(this.account(), month)) return;
    setTimeout(() => {
      NoticeUtil.openCouponListModal(UnBirthdayGuide);
      this.dispatch(accountIndexActions.updateUnBirthdayGuide_LastMonth(month));
    }, 200);
  }

  /** The records of the store stay as they are: the way to a page writes into its parameters. */
  private navigate: CustomNavigate = (routeName, params, trace) => {
    const own = params && {
      ...params,
      ...(!!params['needLogin'] && { loginState: this.account().LoginState }),
    };
    NavigationUtil.customNavigateUtil(this.navigation, routeName, own, {
      ...trace,
      traceRoute: `${pageCodeTag}${trace?.traceRoute ?? ''}`,
      pageCodeTag,
    });
  };

  /** For taps, which it guards. */
  private customNavigate: CustomNavigate = (...target) =>
    Hepler.NoDoublePress.onPress(() => this.navigate(...target));

  /** The link may belong to a page of the app; otherwise it is a web page. */
  private _advertJump = (advert: AdvertItem) =>
    Hepler.NoDoublePress.onPress(() => {
      const { LinkURL, Title = '', PageParams } = advert;
      const target = { ...advert, PageParams: PageParams ?? undefined, Url: LinkURL };
      JumpInterceptor.doJumpInterceptor(target, this.navigation).catch(() => {
        if (ExtraUtil.isNullStr(LinkURL)) return;
        const url = ExtraUtil.isHttpStartUrl(LinkURL) ? LinkURL : `${UrlUtil.getAppBaseUrl()}${LinkURL}`;
        const trace = { traceRoute: 'advertJump/', remark: '点击个人中心轮播广告' };
        this.navigate('WebViewPage', { url, title: Title, showNavBar: true }, trace);
      });
    });

  override render() {
    const { customNavigate } = this;
    return (
      <View style={styles.page}>
        <NavBar
          title="会员中心"
          leftPress={() => this.props.navigation.goBack()}
          rightViewWidth={topButtonsWidth}
          customRightView={() => <TopButtons customNavigate={customNavigate} />}
        />
        <Scroller isRefreshing={this.state.isRefreshing} onRefresh={this._onRefresh}>
          <MemberHeader customNavigate={customNavigate} />
          <View style={styles.sheet}>
            <OrderMenu customNavigate={customNavigate} />
            <OrdersOnTheirWay navigation={this.navigation} />
            <PropertyMenu customNavigate={customNavigate} />
          </View>
          <GradeRightsCard customNavigate={customNavigate} />
          <BottomAdverts onPress={this._advertJump} />
          <AdviserCard customNavigate={customNavigate} />
          <OtherMenus customNavigate={customNavigate} />
        </Scroller>
      </View>
    );
  }
}

interface ScrollerProps {
  isRefreshing: boolean;
  onRefresh: () => void;
  children: ReactNode;
}

/** Guests have nothing to refresh. */
const Scroller = ({ isRefreshing, onRefresh, children }: ScrollerProps) => {
  const { LoginState } = useAccount();
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
      refreshControl={
        LoginState ? <RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} /> : undefined
      }
    >
      {children}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: CommonStyle.bggray },
  content: { paddingBottom: 20 },
  // Overlaps the header.
  sheet: {
    marginTop: -14,
    paddingTop: 4,
    borderTopLeftRadius: 14,
    borderTopRightRadius: 14,
    backgroundColor: CommonStyle.white,
  },
});
