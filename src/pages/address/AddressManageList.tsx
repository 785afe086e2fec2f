import { StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { BasePage } from '@/components/screen/BasePage';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import type { RootPageProps } from '@/navigation/rootParams';
import { addressActions } from '@/store/address/actions';
import type { AddressModel } from '@/store/address/records';
import { currentStore } from '@/store/currentStore';
import { CommonStyle } from '@/theme/CommonStyle';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { AddressListPage } from './AddressListPage';
import { AddressTexts, BorderedButton, BusyCover, Mark } from './addressParts';

type Props = RootPageProps<'AddressManageList'> & typeof addressActions;

// Not from the props: a response may arrive after the page has closed.
const storedAddresses = () => currentStore().getState().accountIndexStore.MyAddressList;

class AddressManageList extends BasePage<Props> {
  override state = { isBusy: false };

  override render() {
    return (
      <AddressListPage
        title="管理收货地址"
        renderAddress={this.renderAddress}
        onAdd={() => this.props.navigation.navigate('AddressAddOrEdit')}
        overlay={this.state.isBusy && <BusyCover />}
      />
    );
  }

  private renderAddress = (address: AddressModel) => (
    <View key={address.Id} style={styles.card}>
      <AddressTexts address={address} isSpread style={styles.texts} />
      <View style={styles.buttons}>
        <Button
          guard="main"
          role="radio"
          aria-checked={!!address.IsDefaultAddress}
          style={styles.makeDefault}
          onPress={() => this.setDefault(address)}
        >
          <Mark isOn={address.IsDefaultAddress} />
          <Text style={styles.defaultText}>设为默认地址</Text>
        </Button>
        <BorderedButton
          text="编辑"
          onPress={() => this.props.navigation.navigate('AddressAddOrEdit', { address })}
        />
        {!address.IsDefaultAddress && (
          <BorderedButton text="删除" onPress={() => this.confirmDeletion(address)} />
        )}
      </View>
    </View>
  );

  private markDefault(id?: number) {
    this.props.getMyAddressList_change(
      storedAddresses().map(address => ({ ...address, IsDefaultAddress: address.Id === id })),
    );
  }

  private setDefault({ Id }: AddressModel) {
    const previous = storedAddresses().find(address => address.IsDefaultAddress);
    this.markDefault(Id);
    this.setState({ isBusy: true });
    this.props.setDefaultAddress_requestStart({
      addressId: Id,
      callBackSuccessFn: isDone => {
        // Also after a success: a list request that was still pending has restored the old default.
        this.markDefault(isDone ? Id : previous?.Id);
        this.finish(isDone, '默认地址设置失败');
      },
    });
  }

  private confirmDeletion({ Id }: AddressModel) {
    NoticeUtil.showDialog({
      tipTitle: '温馨提示',
      title: '确认要删除此收货地址吗？',
      titleCenter: true,
      callbackConfirm: () => {
        this.setState({ isBusy: true });
        this.props.deleteAddress_requestStart({
          addressId: Id,
          callBackSuccessFn: isDone => {
            if (isDone) this.props.getMyAddressList_change(storedAddresses().filter(each => each.Id !== Id));
            this.finish(isDone, '删除失败');
          },
        });
      },
    });
  }

  private finish = this.whileMounted((isDone: boolean, failure: string) => {
    if (!isDone) NoticeUtil.showToast({ text: failure });
    this.setState({ isBusy: false });
  });
}

export default connect(null, addressActions)(AddressManageList);

const styles = StyleSheet.create({
  card: { marginTop: 10, paddingHorizontal: 15, backgroundColor: CommonStyle.white },
  texts: { paddingVertical: 14, borderBottomWidth: 1, borderBottomColor: CommonStyle.bggray },
  buttons: { flexDirection: 'row', alignItems: 'center' },
  makeDefault: { flex: 1, height: 46, flexDirection: 'row', alignItems: 'center' },
  defaultText: { fontSize: 13, color: CommonStyle.black6 },
});
