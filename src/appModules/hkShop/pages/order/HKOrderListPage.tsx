import type { FlashListRef } from '@shopify/flash-list';
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ConnectedProps, connect } from 'react-redux';
import { PagedList } from '@/components/screen/PagedList';
import { SliceLoader } from '@/components/screen/SliceLoader';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { listener_EventEmitter as events } from '@/constants/hkEvents';
import type { RootState } from '@/store/selectors';
import { ColorInfo } from '@/theme/hkColors';
import { eventBus } from '@/utils/eventBus';
import {
  getFlowItemData,
  HKPage,
  HkAndroidBackComponent,
  LoadingView,
  OrderItem,
  OrderState,
  renderListState,
} from '../../hkKitBarrel';
import type { HKPageProps } from '../../hkParams';
import { listOf } from '../../store/kit/listOf';
import { orderListDataActionResetCreate, orderListDataActionStartCreate } from '../../store/order/actions';
import type { HKDeliveryCoupon, HKOrder } from '../../store/order/types';
import { onHKCustomerChange } from '../../utils/hkLogin';
import { CommonCouponModal } from './CommonCouponModal';
import { orderActionService } from './orderActionService';

const PAGE_SIZE = 10;

const selectOrders = (state: RootState) => listOf(state.hkRootStore.orderListDataStore, 0);

const connector = connect(
  (state: RootState) => ({ counters: state.hkRootStore.userOrderNumGroupStore.ResultData }),
  {
    orderListDataActionStart: orderListDataActionStartCreate,
    orderListDataActionReset: orderListDataActionResetCreate,
  },
);

type Props = HKPageProps<'OrderListPage'> & ConnectedProps<typeof connector>;

type OrderType = 'Future' | 'Oversea';

const ofType = (type: OrderType) => (orders: readonly HKOrder[]) =>
  orders.filter(order => order.orderType === type);
const ordersByType = { Future: ofType('Future'), Oversea: ofType('Oversea') };

interface State {
  /** The tab of the to-confirm list; unset until the counters have arrived. */
  showOrderType?: OrderType;
  /** In the order in which they were ticked. */
  checkedOrder: HKOrder[];
  coupon?: HKDeliveryCoupon | null;
}

class HKOrderListPage extends HkAndroidBackComponent<Props, State> {
  override state: State = { checkedOrder: [] };
  readonly loadingView = createRef<LoadingView>();
  private readonly list = createRef<FlashListRef<HKOrder>>();
  private readonly orderService = new orderActionService(this);
  private readonly orderState = String(this.props.params.orderState || OrderState.ALL);
  private readonly isToConfirm = this.orderState === OrderState.ToConfirm;
  private keepRows = false;
  private readonly orders: SliceLoader<HKOrder> = new SliceLoader({
    select: selectOrders,
    reset: () => this.props.orderListDataActionReset({ keepRows: this.keepRows }),
    request: pageNo => this.loadPage(pageNo - 1),
  });
  private readonly loader = { ...this.orders, refresh: () => this.reload() };

  override render() {
    const { params, navigation } = this.props;
    const { showOrderType = 'Future', checkedOrder, coupon } = this.state;
    return (
      <HKPage
        title={
          params.isSpellSaleOrder ? '香港待拼购订单' : `香港${getFlowItemData(this.orderState).title}订单`
        }
        loginNavigation={navigation}
        onBack={() => this.onBack()}
        headerRight={this.mergeButton()}
        overlay={
          <>
            <LoadingView ref={this.loadingView} />
            <CommonCouponModal
              coupon={coupon}
              onClose={() => this.setState({ coupon: null })}
              onUse={() => navigation.replace('CouponPage')}
            />
          </>
        }
      >
        {this.isToConfirm && (
          <View style={styles.tabs}>
            {this.renderTab('Future', '期酒订单', this.props.counters.ToConfirmFutureNum)}
            {this.renderTab('Oversea', '海外直购订单', this.props.counters.ToConfirmOverseaNum)}
          </View>
        )}
        <PagedList
          ref={this.list}
          loader={this.loader}
          toRows={this.isToConfirm ? ordersByType[showOrderType] : undefined}
          extraData={checkedOrder}
          onEndReachedThreshold={2}
          renderItem={this.renderOrder}
          renderFooter={renderListState}
        />
      </HKPage>
    );
  }

  private mergeButton() {
    const button = (text: string, onPress: () => void) =>
      ({ type: 'RightText', text, style: styles.red, onPress }) as const;
    if (this.isToConfirm)
      return button('合并确认', () => this.orderService.toConfrimOrderList(this.state.checkedOrder));
    if (this.orderState === OrderState.NotPay || this.orderState === OrderState.ALL)
      return button('合并付款', () => this.orderService.payOrderList(this.state.checkedOrder));
  }

  private renderTab(type: OrderType, title: string, count = 0) {
    const isCurrent = type === (this.state.showOrderType ?? 'Future');
    return (
      <Button
        role="tab"
        aria-selected={isCurrent}
        guard="hk"
        style={styles.tab}
        onPress={() => this.setState({ showOrderType: type })}
      >
        <Text style={[styles.tabText, isCurrent && styles.red]}>
          {count > 0 ? `${title}(${count})` : title}
        </Text>
        {isCurrent && <View style={styles.underline} />}
      </Button>
    );
  }

  private renderOrder = ({ item }: { item: HKOrder }) => (
    <OrderItem
      data={item}
      isChecked={this.state.checkedOrder.some(order => order.orderId === item.orderId)}
      doActionByType={this.orderService.doActionByType}
      navigation={this.props.navigation}
    />
  );

  override doSomeThingBeforeDidMount() {
    this.listen(events.ReloadOrderListAndInfo, change => {
      if (change?.oldPageGoBack) return this.onBack();
      this.reload();
      if (change?.coupon) this.setState({ coupon: change.coupon });
    });
    this.keep(onHKCustomerChange(() => this.orders.ownsSlice() && this.reload()));
    // All order lists share one slice.
    this.onFocus(() => (this.orders.ownsSlice() ? this.setState({ checkedOrder: [] }) : this.reload()));
    this.reload();
    this.chooseFirstTab();
  }

  override componentDidUpdate() {
    this.chooseFirstTab();
  }

  private chooseFirstTab() {
    const { ToConfirmFutureNum: futures, ToConfirmOverseaNum: oversea } = this.props.counters;
    if (this.isToConfirm && !this.state.showOrderType && futures !== undefined)
      this.setState({ showOrderType: !futures && oversea ? 'Oversea' : 'Future' });
  }

  checkOrderItem(order: HKOrder) {
    this.setState(({ checkedOrder }) => {
      const others = checkedOrder.filter(({ orderId }) => orderId !== order.orderId);
      return { checkedOrder: others.length < checkedOrder.length ? others : [...others, order] };
    });
  }

  private reload() {
    const hasRows = this.orders.getState().items.length > 0;
    this.keepRows = hasRows && this.orders.ownsSlice();
    this.setState({ checkedOrder: [] });
    if (hasRows) eventBus.emit(events.ReloadUserShoppingAccounts);
    if (this.keepRows) this.orders.refresh();
    else this.orders.reload();
  }

  private loadPage(page: number) {
    const { isSpellSaleOrder, isStorageOrder } = this.props.params;
    this.props.orderListDataActionStart({
      orderState: this.orderState,
      page,
      size: PAGE_SIZE,
      spellOrder: !!isSpellSaleOrder,
      isStorageOrder: !!isStorageOrder,
      callBack: this.whileMounted(outcome => {
        if (!this.orders.ownsSlice()) return;
        if (page === 0 && this.keepRows) this.list.current?.scrollToOffset({ offset: 0, animated: true });
        // A page may hold no order of the current tab, and then scrolling wouldn't ask for the next one.
        if (this.isToConfirm && outcome === '操作成功') this.orders.loadMore();
      }),
    });
  }
}

export default connector(HKOrderListPage);

const styles = StyleSheet.create({
  red: { color: ColorInfo.bgred },
  tabs: { height: 42, flexDirection: 'row', backgroundColor: ColorInfo.white },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  tabText: { fontSize: 14, color: ColorInfo.black3 },
  underline: { position: 'absolute', bottom: 0, width: '50%', height: 2, backgroundColor: ColorInfo.bgred },
});
