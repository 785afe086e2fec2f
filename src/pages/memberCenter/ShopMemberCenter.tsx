/*
 * Shows the member's tab and requests the data behind it. On mount, and again whenever the login
 * state changes, `initData` requests the menus, the account numbers, the grade rights and the
 * bottom adverts, and may ask for the birthday. Pulling down loads in another order: the account
 * numbers first, and the rest only once they have arrived. The results are not kept here, since
 * the component's own state holds just the refresh spinner.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { AdviserCard } from '@/components/member/AdviserCard';
import { BottomAdverts } from '@/components/member/BottomAdverts';
import { GradeRightsCard } from '@/components/member/GradeRightsCard';
import { BasePage } from '@/components/screen/BasePage';
import { NavBar } from '@/components/screen/bars/NavBar';
import { Page } from '@/components/screen/Page';
import type { TabPageProps } from '@/components/screen/tabs/BottomTabs';
import { RefreshControl } from '@/components/ui/RefreshControl';
import { DeviceEvents } from '@/constants/events';
import { pageNavigator } from '@/navigation/pageNavigator';
import type { RootParams } from '@/navigation/rootParams';
import { accountIndexActions } from '@/store/accountIndex/actions';
import type { AdvertItem } from '@/store/appScreenAdvert/records';
import { categoryActions } from '@/store/category/actions';
import { currentStore } from '@/store/currentStore';
import { type RootState, selectAccount, selectIsLoggedIn } from '@/store/selectors';
import { CommonStyle } from '@/theme/CommonStyle';
import { eventBus } from '@/utils/eventBus';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { MemberHeader } from './MemberHeader';
import { OrderMenu, OtherMenus, PropertyMenu } from './MemberMenus';
import { OrdersOnTheirWay } from './OrdersOnTheirWay';
import { shouldAskForBirthday } from './shouldAskForBirthday';
import { TopButtons, topButtonsWidth } from './TopButtons';

const mapState = (state: RootState) => ({ isLoggedIn: selectIsLoggedIn(state) });
/**
 * `connect` binds these to dispatch, so the methods must call them through `this.props`; calling
 * the imported creators directly would dispatch nothing.
 */
const actions = { ...accountIndexActions, getCategorysByType: categoryActions.getCategorysByType };
type Props = TabPageProps<RootParams> & ReturnType<typeof mapState> & typeof actions;

/** The member's tab: grade, orders, coupons and the server's menus. */
class ShopMemberCenter extends BasePage<Props, { isRefreshing: boolean }> {
  override state = { isRefreshing: false };
  /**
   * Built on the root navigation from `screenProps`. The tab's own `navigation` is used just for
   * going back.
   */
  private readonly nav = pageNavigator(this.props.screenProps.navigation, 'ShopMemberCenter/');

  /**
   * Guests get no refresh control at all, so `_onRefresh` can be started by pulling only while
   * `isLoggedIn` is true.
   */
  override render() {
    const { nav } = this;
    const { navigation, screenProps, isLoggedIn } = this.props;
    return (
      <Page
        backgroundColor={CommonStyle.bggray}
        bottomInset={false}
        bar={
          <NavBar
            title="会员中心"
            leftPress={() => navigation.goBack()}
            rightViewWidth={topButtonsWidth}
            customRightView={() => <TopButtons nav={nav} />}
          />
        }
      >
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
          refreshControl={
            isLoggedIn ? (
              <RefreshControl refreshing={this.state.isRefreshing} onRefresh={this._onRefresh} />
            ) : undefined
          }
        >
          <MemberHeader nav={nav} />
          <View style={styles.sheet}>
            <OrderMenu nav={nav} />
            <OrdersOnTheirWay navigation={screenProps.navigation} />
            <PropertyMenu nav={nav} />
          </View>
          <GradeRightsCard nav={nav} />
          <BottomAdverts onPress={this._advertJump} />
          <AdviserCard nav={nav} />
          <OtherMenus nav={nav} />
        </ScrollView>
      </Page>
    );
  }

  /**
   * The listener is in place before the first load. `initData` is an arrow property, so it keeps
   * its `this` when handed over as a bare function.
   */
  override doSomeThingBeforeDidMount() {
    this.listen(DeviceEvents.loginStateChange, this.initData);
    this.initData();
  }

  /**
   * Runs for guests too: the requests are sent whatever the login state, and only the birthday
   * question checks it. Nothing here waits for an answer.
   */
  private initData = () => {
    eventBus.emit(DeviceEvents.ShowGuideModalByPageCode, { pageCode: 'App_MemberCenter', pageData: null });
    this.loadMenus();
    this.props.accountIndex_getAccountDataNum_requestStart();
    this.loadRightsAndAdverts();
    this.isShowFillInBirthdayModal();
  };

  private loadMenus() {
    this.props.getCategorysByType({ type: 1 });
  }

  /**
   * One action serves both blocks, and `requestType` tells the two requests apart.
   */
  private loadRightsAndAdverts() {
    for (const requestType of ['gradeRights', 'btmAdvert'] as const)
      this.props.getAccountIndexDataModel_requestStart({ requestType });
  }

  /**
   * The spinner follows the account numbers alone. On success the menus, rights and adverts are
   * requested and the spinner stops without waiting for them; on failure it stops and they are not
   * requested again.
   */
  private _onRefresh = () => {
    const stop = () => this.setState({ isRefreshing: false });
    this.setState({ isRefreshing: true });
    this.props.accountIndex_getAccountDataNum_requestStart({
      callBackSuccessFn: () => {
        this.loadMenus();
        this.loadRightsAndAdverts();
        stop();
      },
      callBackFailFn: stop,
    });
  };

  private isShowFillInBirthdayModal() {
    // `getMonth` counts from 0, so May gives 4 and becomes 5 here. The same number is compared
    // with the last month asked and stored as the new one.
    const month = new Date().getMonth() + 1;
    // `loginStateChange` fires before the props are updated.
    const account = selectAccount(currentStore().getState());
    const { UnBirthdayGuide } = account;
    // The guide is also what the modal shows, so without it there is nothing to open, even for a
    // member who is due to be asked.
    if (!UnBirthdayGuide || !shouldAskForBirthday(account, month)) return;
    // The month is recorded together with the opening of the modal, not when the check passes. If
    // the callback never ran, the question would still be due.
    this.after(200, () => {
      NoticeUtil.openCouponListModal(UnBirthdayGuide);
      this.props.updateUnBirthdayGuide_LastMonth(month);
    });
  }

  /**
   * Adapts the advert to what `openLink` takes: `LinkURL` is handed over as `Url`, and null page
   * params become undefined.
   */
  private _advertJump = (advert: AdvertItem) =>
    this.nav.openLink(
      { ...advert, PageParams: advert.PageParams ?? undefined, Url: advert.LinkURL },
      { title: advert.Title, trace: { traceRoute: 'advertJump/', remark: '点击个人中心轮播广告' } },
    );
}

export default connect(mapState, actions)(ShopMemberCenter);

const styles = StyleSheet.create({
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
