import { StyleSheet, View } from 'react-native';
import { BackTopList } from '@/components/screen/BackTopList';
import { BasePage } from '@/components/screen/BasePage';
import { Page, type PageStatus } from '@/components/screen/Page';
import { PagedLoader } from '@/components/screen/PagedLoader';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { DeviceEvents } from '@/constants/events';
import { pageNavigator } from '@/navigation/pageNavigator';
import type { ChooseAddressResult, RootPageProps } from '@/navigation/rootParams';
import { FAST_DELIVERY_ADDRESS } from '@/store/address/records';
import type { Id } from '@/store/api/params';
import { currentStore } from '@/store/currentStore';
import type { DeliveryPosition, FastDeliveryShopModel } from '@/store/fastDelivery/records';
import { selectIsLoggedIn } from '@/store/selectors';
import { CommonStyle } from '@/theme/CommonStyle';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { positionOf } from './deliveryAddresses';
import { FastDeliveryProductStrip } from './FastDeliveryProductStrip';
import { FastDeliveryBar, ShopHeading, showNoDelivery } from './fastDeliveryParts';
import { fetchAddresses, fetchShops } from './requests';

interface State {
  /** 'empty' while there is no position. */
  status: PageStatus;
  /** The member has addresses, but none with a position. */
  hasNoDelivery?: boolean;
  addressId: Id;
  position?: DeliveryPosition;
}

/** The shops that deliver to one of the member's addresses. */
export default class FastDeliveryIndex extends BasePage<RootPageProps<'FastDeliveryIndex'>, State> {
  override state: State = { status: 'loading', addressId: -1 };
  private readonly nav = pageNavigator(
    this.props.navigation,
    'FastDeliveryIndex/',
    this.props.params.parentPageCodeTag,
  );
  private readonly shops = new PagedLoader(async pageIndex => ({
    items: this.state.position && (await fetchShops(this.state.position, pageIndex)),
  }));

  override render() {
    const { status, hasNoDelivery, position } = this.state;
    const bar = (
      <FastDeliveryBar>
        <Button guard="main" style={styles.address} onPress={() => this.nav.requireLogin(this.openChooser)}>
          <Iconfont name="icon-location" size={15} color={CommonStyle.white} />
          <Text numberOfLines={1} style={styles.addressText}>
            {ExtraUtil.getRightAddress(position?.address) || '请选择配送地址'}
          </Text>
          <Iconfont name="icon-arrow-down-small" size={16} color={CommonStyle.white} />
        </Button>
      </FastDeliveryBar>
    );
    return (
      <Page
        bar={bar}
        status={status}
        emptyText={hasNoDelivery ? '您的收货地址暂不支持配送，请在上方更换' : '请先在上方选择配送地址'}
        onRetry={this.takeFirstAddress}
        backgroundColor={CommonStyle.bggray}
      >
        <BackTopList
          loader={this.shops}
          emptyText="该位置附近暂无店铺，请更换位置试下。"
          renderItem={this.renderShop}
        />
      </Page>
    );
  }

  private renderShop = ({ item: { Products, ...shop } }: { item: FastDeliveryShopModel }) => {
    const saleChannel = {
      ...shop,
      DeliveryTime: shop.DeliveryTime || '30分钟',
      DeliveryName: shop.DeliveryName || '达达快送',
    };
    const open = () => this.nav.navigate('FastDeliveryShop', { saleChannel });
    return (
      <View style={styles.card}>
        <Button guard="main" onPress={open}>
          <ShopHeading shop={saleChannel}>
            {!shop.OnSale && <Text style={styles.closed}>休息中</Text>}
          </ShopHeading>
        </Button>
        <FastDeliveryProductStrip key={shop.SaleChannelId} products={Products} goFastDeliveryShop={open} />
      </View>
    );
  };

  override doSomeThingBeforeDidMount() {
    this.listen(DeviceEvents.loginStateChange, this.takeFirstAddress);
    this.takeFirstAddress();
  }

  /** Never replaces a position: the member may have chosen one meanwhile. */
  private takeFirstAddress = () => {
    if (this.state.position) return;
    if (!selectIsLoggedIn(currentStore().getState()))
      return this.setState({ status: 'empty', hasNoDelivery: false });
    this.setState({ status: 'loading' });
    fetchAddresses(FAST_DELIVERY_ADDRESS).then(
      addresses => {
        if (!this.mounted || this.state.position) return;
        const first = addresses.find(positionOf);
        if (first) this.moveTo(first.Id, positionOf(first));
        else this.setState({ status: 'empty', hasNoDelivery: addresses.length > 0 });
      },
      () => this.mounted && !this.state.position && this.setState({ status: 'failed' }),
    );
  };

  private moveTo(addressId: Id, position?: DeliveryPosition) {
    this.setState({ status: 'ready', addressId, position }, this.shops.reload);
  }

  private openChooser = () => {
    const { addressId, position } = this.state;
    this.props.navigation.navigate('FastDeliveryChooseAddressList', {
      isOrderChooseAddress: false,
      addressId,
      addressType: FAST_DELIVERY_ADDRESS,
      shopLatitude: position?.latitude ?? 0,
      shopLongitude: position?.longitude ?? 0,
      callback: this.onAddressChosen,
    });
  };

  private onAddressChosen = this.whileMounted(({ addressId, position }: ChooseAddressResult) => {
    if (position) this.moveTo(addressId, position);
    else if (this.state.position) this.takeSavedAddress(addressId);
    else this.takeFirstAddress();
  });

  /** The address form's result has no position. */
  private takeSavedAddress(addressId: Id) {
    fetchAddresses(FAST_DELIVERY_ADDRESS).then(
      this.whileMounted(addresses => {
        const saved = addresses.find(({ Id }) => String(Id) === String(addressId));
        const position = saved && positionOf(saved);
        if (position) this.moveTo(addressId, position);
        else showNoDelivery();
      }),
      this.whileMounted(() => NoticeUtil.showToast({ text: '地址加载失败，请重新选择' })),
    );
  }
}

const styles = StyleSheet.create({
  address: { flexShrink: 1, height: 45, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 14 },
  addressText: { flexShrink: 1, marginHorizontal: 3, fontSize: 13, color: CommonStyle.white },
  card: {
    marginTop: 10,
    marginHorizontal: 10,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: CommonStyle.white,
  },
  closed: {
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 3,
    overflow: 'hidden',
    fontSize: 11,
    color: CommonStyle.white,
    backgroundColor: CommonStyle.graybbb,
  },
});
