import { ScrollView, StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { AdviserCard } from '@/components/member/AdviserCard';
import { BottomAdverts } from '@/components/member/BottomAdverts';
import { GradeRightsCard } from '@/components/member/GradeRightsCard';
import { BasePage } from '@/components/screen/BasePage';
import { RefreshControl } from '@/components/ui/RefreshControl';
import { baseUrls } from '@/config/settings';
import { UrlUtil } from '@/config/UrlUtil';
import { JumpInterceptor } from '@/navigation/JumpInterceptor';
import type { PageOpener } from '@/navigation/pageNavigator';
import { accountIndexActions } from '@/store/accountIndex/actions';
import type { AdvertItem } from '@/store/appScreenAdvert/records';
import type { RootState } from '@/store/selectors';
import { HKPage, LoadDataStateCode } from '../../hkKitBarrel';
import type { HKTabPageProps } from '../../hkParams';
import type { PropertyMenuCell } from '../../store/config/types';
import { getUserOrderNumGroupActionStartCreate } from '../../store/orderNumGroup/actions';
import { requireHKLogin, selectIsHKLoggedIn } from '../../utils/hkLogin';
import { EntryRow } from './EntryRow';
import { OrderShortcuts, PropertyMenu } from './menus';
import { UserArea } from './UserArea';

const mapState = (state: RootState) => ({
  isLoggedIn: selectIsHKLoggedIn(state),
  isCounting: state.hkRootStore.userOrderNumGroupStore.loadDataStateCode === LoadDataStateCode.LoadingData,
});
const actions = {
  getAccountIndexDataModel_requestStart: accountIndexActions.getAccountIndexDataModel_requestStart,
  getUserOrderNumGroupActionStart: getUserOrderNumGroupActionStartCreate,
};
type Props = HKTabPageProps & ReturnType<typeof mapState> & typeof actions;

/** The shop's member tab. */
class HKUserIndex extends BasePage<Props, { refreshing: boolean }> {
  override state = { refreshing: false };
  private readonly stack = this.props.screenProps.navigation;
  /** Opens root routes without the main shop's click reports. */
  private readonly home: PageOpener = {
    open: target => this.props.screenProps.homeNavigation.open(target),
    navigate: (routeName, ...[params]) => this.home.open({ routeName, params }),
  };

  override render() {
    const { home, stack } = this;
    return (
      <HKPage
        title="香港会员中心"
        onBack={() => this.props.navigation.goBack()}
        headerRight={
          this.props.isLoggedIn
            ? { type: 'RightIconfontButton', name: 'icon-setting', onPress: this.openSettings }
            : null
        }
        bottomInset={false}
      >
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
          refreshControl={
            <RefreshControl refreshing={this.state.refreshing} onRefresh={this.refreshUserShoppingAccounts} />
          }
        >
          <UserArea navigation={stack} home={home} />
          <OrderShortcuts
            onPress={params => requireHKLogin(stack, () => stack.navigate('OrderListPage', params))}
          />
          <PropertyMenu onPress={this.jumpToScreenPropsPage} />
          <GradeRightsCard nav={home} />
          <BottomAdverts onPress={this._advertJump} />
          <AdviserCard nav={home} />
          <View style={styles.entries}>
            <EntryRow glyph="icon-tel-full" title="联系我们" onPress={this.openContact} />
            <EntryRow
              glyph="icon-setting"
              title="设置"
              intro="个人资料、密码修改..."
              onPress={this.openSettings}
            />
          </View>
        </ScrollView>
      </HKPage>
    );
  }

  /** The tab container leaves the shop; going back from here would only show the first tab. */
  override onAndroidBack() {
    return false;
  }

  override doSomeThingBeforeDidMount() {
    for (const requestType of ['gradeRights', 'btmAdvert'] as const)
      this.props.getAccountIndexDataModel_requestStart({ requestType });
  }

  private refreshUserShoppingAccounts = () => {
    if (this.props.isCounting) return;
    this.setState({ refreshing: true });
    this.props.getUserOrderNumGroupActionStart({ callBack: () => this.setState({ refreshing: false }) });
  };

  private jumpToScreenPropsPage = ({ PageName, PageParams }: PropertyMenuCell) => {
    const open = () => this.stack.open({ routeName: PageName ?? '', params: PageParams ?? undefined });
    if (PageParams && !PageParams.needLogin) open();
    else requireHKLogin(this.stack, open);
  };

  private openSettings = () => this.jumpToScreenPropsPage({ PageName: 'SetPage' });

  private openContact = () =>
    this.openWebPage(`${baseUrls.hkSite}/account/u-contact.html?v=${Date.now()}`, '联系我们');

  private _advertJump = (advert: AdvertItem) => {
    const { LinkURL, Title, PageParams } = advert;
    const target = { ...advert, PageParams: PageParams ?? undefined, Url: LinkURL };
    JumpInterceptor.doJumpInterceptor(target, this.props.screenProps.homeNavigation).catch(() => {
      if (LinkURL)
        this.openWebPage(LinkURL.includes('http') ? LinkURL : UrlUtil.getAppBaseUrl() + LinkURL, Title);
    });
  };

  private openWebPage(url: string, title?: string) {
    this.home.navigate('WebViewPage', { url, title, showNavBar: true });
  }
}

export default connect(mapState, actions)(HKUserIndex);

const styles = StyleSheet.create({ content: { paddingBottom: 30 }, entries: { marginTop: 10 } });
