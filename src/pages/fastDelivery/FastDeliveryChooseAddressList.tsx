import { ScrollView, StyleSheet, View } from 'react-native';
import { BasePage } from '@/components/screen/BasePage';
import { Page, type PageStatus } from '@/components/screen/Page';
import { EmptyState } from '@/components/screen/PageStates';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import type { ChooseAddressResult, RootPageProps } from '@/navigation/rootParams';
import { AddAddressButton, AddressTexts, Mark } from '@/pages/address/addressParts';
import { type AddressModel, FAST_DELIVERY_ADDRESS } from '@/store/address/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { byDistance, positionOf } from './deliveryAddresses';
import { showNoDelivery } from './fastDeliveryParts';
import { fetchAddresses } from './requests';

const DEFAULT_RANGE_KM = 10;

interface State {
  status: PageStatus;
  within: AddressModel[];
  beyond: AddressModel[];
}

/** The member's addresses, nearest to a shop first. Returns the chosen one with its position. */
export default class FastDeliveryChooseAddressList extends BasePage<
  RootPageProps<'FastDeliveryChooseAddressList'>,
  State
> {
  override state: State = { status: 'loading', within: [], beyond: [] };
  private readonly hasRange = this.props.params.isOrderChooseAddress === true;

  override render() {
    const { status, within, beyond } = this.state;
    return (
      <Page
        title="请选择配送地址"
        status={status}
        onRetry={this.load}
        backgroundColor={CommonStyle.bggray}
        footer={
          <View style={styles.footer}>
            <AddAddressButton
              isRound
              onPress={() => this.props.navigation.replace('AddressAddOrEdit', this.formParams())}
            />
          </View>
        }
      >
        {within.length + beyond.length === 0 ? (
          <EmptyState text={this.hasRange ? '暂无可配送范围内的收货地址' : '暂无收货地址，请先新增地址'} />
        ) : (
          <ScrollView>
            {within.map(this.renderChoice)}
            {beyond.length > 0 && <Text style={styles.caption}>超配送范围地址:</Text>}
            {beyond.map(address => (
              <View key={address.Id} style={styles.row}>
                <AddressTexts address={address} isGrey style={styles.beyond} />
              </View>
            ))}
          </ScrollView>
        )}
      </Page>
    );
  }

  private renderChoice = (address: AddressModel) => {
    const { params, navigation } = this.props;
    const isChosen = String(address.Id) === String(params.addressId);
    const choose = () => {
      const position = positionOf(address);
      if (!position) return showNoDelivery();
      this.returnChoice({ type: 'chooseaddress', addressId: address.Id, position });
    };
    return (
      <View key={address.Id} style={styles.row}>
        <Button guard="main" role="radio" aria-checked={isChosen} style={styles.choice} onPress={choose}>
          <Mark isOn={isChosen} />
          <AddressTexts address={address} style={styles.texts} />
        </Button>
        <Button
          guard="main"
          label="编辑"
          style={styles.edit}
          onPress={() => navigation.navigate('AddressAddOrEdit', this.formParams(address))}
        >
          <Iconfont name="icon-pen-line" size={20} color={CommonStyle.black9} />
        </Button>
      </View>
    );
  };

  override doSomeThingBeforeDidMount() {
    this.load();
  }

  private load = () => {
    const { addressType, shopLatitude, shopLongitude, deliveryMaxDistance } = this.props.params;
    const shop = { latitude: Number(shopLatitude) || 0, longitude: Number(shopLongitude) || 0 };
    const range = 1000 * (Math.trunc(Number(deliveryMaxDistance)) || DEFAULT_RANGE_KM);
    this.setState({ status: 'loading' });
    fetchAddresses(String(addressType ?? FAST_DELIVERY_ADDRESS)).then(
      this.whileMounted(addresses =>
        this.setState({ status: 'ready', ...byDistance(addresses, shop, this.hasRange ? range : undefined) }),
      ),
      this.whileMounted(() => this.setState({ status: 'failed' })),
    );
  };

  private formParams = (address?: AddressModel) => ({
    address,
    addressType: FAST_DELIVERY_ADDRESS,
    callback: this.returnChoice,
  });

  /** Also runs after the form has replaced this page; there is nothing to close then. */
  private returnChoice = (result: ChooseAddressResult) => {
    this.props.params.callback?.(result);
    this.props.navigation.close();
  };
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 1, backgroundColor: CommonStyle.white },
  choice: { flex: 1, flexDirection: 'row', alignItems: 'center', padding: 15, paddingRight: 0 },
  texts: { flex: 1 },
  edit: { padding: 15 },
  caption: { padding: 15, paddingBottom: 8, fontSize: 13, color: CommonStyle.black9 },
  beyond: { flex: 1, padding: 15 },
  footer: { backgroundColor: CommonStyle.white },
});
