import { StyleSheet, View } from 'react-native';
import { BasePage } from '@/components/screen/BasePage';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import type { ChooseAddressResult, RootPageProps } from '@/navigation/rootParams';
import type { AddressModel } from '@/store/address/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { AddressListPage } from './AddressListPage';
import { AddressTexts, BorderedButton, Mark } from './addressParts';

/** Picks the delivery address of an order, and returns it to the web page that asked. */
export default class OrderChooseAddressList extends BasePage<RootPageProps<'OrderChooseAddressList'>> {
  override state = { addressId: this.props.params.addressId ?? '' };

  override render() {
    return (
      <AddressListPage
        title="请选择收货地址"
        addressType={this.props.params.addressType ?? ''}
        renderAddress={this.renderAddress}
        onAdd={() => this.openForm()}
      />
    );
  }

  private renderAddress = (address: AddressModel) => {
    const isChosen = String(address.Id) === String(this.state.addressId);
    return (
      <View key={address.Id} style={styles.row}>
        <Button
          guard="main"
          role="radio"
          aria-checked={isChosen}
          style={styles.choice}
          onPress={() => this.returnChoice({ type: 'chooseaddress', addressId: address.Id })}
        >
          <Mark isOn={isChosen} />
          <AddressTexts address={address} style={styles.texts} />
        </Button>
        {!!address.IsDefaultAddress && <Text style={styles.isDefault}>默认</Text>}
        <BorderedButton text="编辑" onPress={() => this.openForm(address)} />
      </View>
    );
  };

  /** A saved address becomes the choice, and the form closes together with this page. */
  private openForm(address?: AddressModel) {
    this.props.navigation.navigate('AddressAddOrEdit', { address, callback: this.returnChoice });
  }

  private returnChoice = (result: ChooseAddressResult) => {
    this.setState({ addressId: result.addressId });
    this.props.params.callback?.(result);
    this.props.navigation.close();
  };
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 1,
    paddingRight: 15,
    backgroundColor: CommonStyle.white,
  },
  choice: { flex: 1, flexDirection: 'row', alignItems: 'center', padding: 15, paddingRight: 8 },
  texts: { flex: 1 },
  isDefault: { fontSize: 13, color: CommonStyle.bgred },
});
