import { createRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { connect } from 'react-redux';
import { CountBadge } from '@/components/member/CountBadge';
import { BasePage } from '@/components/screen/BasePage';
import { CustomStatusBar } from '@/components/screen/bars/CustomStatusBar';
import { Page } from '@/components/screen/Page';
import { Button } from '@/components/ui/Button';
import { Pager } from '@/components/ui/Pager';
import type { PagerHandle, PagerProps } from '@/components/ui/Pager.types';
import { Text } from '@/components/ui/Text';
import { UrlUtil } from '@/config/UrlUtil';
import { OrderState } from '@/constants/hkOrders';
import { nativeHKPushNavigate } from '@/navigation/nativeHKPushNavigate';
import type { RootPageProps } from '@/navigation/rootParams';
import { BackButton, SearchButton } from '@/pages/memberShop/NavigationBar';
import { osIsAndroid } from '@/platform/os';
import type { RootState } from '@/store/selectors';
import { CommonStyle } from '@/theme/CommonStyle';
import { NoticeUtil } from '@/utils/NoticeUtil';
import WebViewContainer from '@/webContainer/WebViewContainer';
import { orderLists } from './orderLists';

const MALL = 0;
const POINTS = 1;

const mapState = ({ hkRootStore }: RootState) => ({
  isLoggedInToHK: hkRootStore.UserLoginBaseInfoStore.loginState,
  hkCounters: hkRootStore.userOrderNumGroupStore.ResultData,
});
type Props = RootPageProps<'OrderListPage'> & ReturnType<typeof mapState>;

/** The orders of the mall and of the points mall. The Hong Kong tab opens that shop's own list. */
class OrderListPage extends BasePage<Props> {
  override state = { page: MALL };
  private readonly lists = orderLists(this.props.params);
  private readonly pager = createRef<PagerHandle>();

  override render() {
    return (
      <Page bar={this.renderBar()} avoidKeyboard={osIsAndroid}>
        <FullWidthPager ref={this.pager}>
          {[this.lists.mallUrl, this.lists.pointsUrl].map((url, page) => (
            <WebViewContainer
              key={page}
              navigation={this.props.navigation}
              customUrl={url}
              showNavBar={false}
              hideStatusBar
              androidBackListenerEnable={page === this.state.page}
            />
          ))}
        </FullWidthPager>
      </Page>
    );
  }

  private renderBar = () => (
    <View>
      <CustomStatusBar />
      <View style={styles.bar}>
        <BackButton onPress={this.props.navigation.goBack} />
        <Tab text="会员商城" isCurrent={this.state.page === MALL} onPress={() => this.show(MALL)} />
        <Tab text="香港商城" count={this.countHKOrders()} onPress={this.openHKOrders} />
        <Tab text="会员福利" isCurrent={this.state.page === POINTS} onPress={() => this.show(POINTS)} />
        <SearchButton onPress={this.openSearch} />
      </View>
    </View>
  );

  /** Only orders to pay or to send count here. */
  private countHKOrders() {
    const { hkState } = this.lists;
    return hkState === OrderState.NotPay || hkState === OrderState.Paid ? this.props.hkCounters[hkState] : 0;
  }

  private show(page: number) {
    this.pager.current?.goToPage(page);
    this.setState({ page });
  }

  private openHKOrders = () => {
    const { isLoggedInToHK, navigation } = this.props;
    const list = { jumpPageName: 'OrderListPage', jumpPageParams: { orderState: this.lists.hkState } };
    if (isLoggedInToHK) return void nativeHKPushNavigate(list, false, navigation);
    NoticeUtil.showDialog({
      tipTitle: '香港商城帐号未登陆',
      title: '请您先去香港商城登陆账号',
      titleCenter: true,
      confirmButtonText: '前去香港商城',
      callbackConfirm: () => nativeHKPushNavigate(null, false, navigation),
    });
  };

  private openSearch = () => {
    const url =
      this.state.page === MALL
        ? `${UrlUtil.getAppBaseUrl()}/account/myorder?s=1`
        : `${UrlUtil.getJFShopAppBaseUrl()}/Order/OrderSearch`;
    this.props.navigation.navigate('WebViewPage', { url, title: '', showNavBar: false });
  };
}

export default connect(mapState)(OrderListPage);

const FullWidthPager = (props: Pick<PagerProps, 'ref' | 'children'>) => (
  <Pager {...props} width={useWindowDimensions().width} locked ahead={1} style={styles.pager} />
);

const Tab = ({
  text,
  isCurrent = false,
  count,
  onPress,
}: {
  text: string;
  isCurrent?: boolean;
  count?: number;
  onPress: () => void;
}) => (
  <Button role="tab" aria-selected={isCurrent} style={styles.tab} onPress={onPress}>
    <View>
      <Text style={[styles.label, isCurrent && styles.current]}>{text}</Text>
      <CountBadge count={count} style={styles.count} />
    </View>
  </Button>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  tab: { flex: 1, height: 45, alignItems: 'center', justifyContent: 'center' },
  label: { fontSize: 15 },
  current: { fontWeight: 'bold', color: CommonStyle.bgred },
  // Behind four characters. Phones take 100 % for the whole tab.
  count: { left: 60 },
  pager: { flex: 1 },
});
