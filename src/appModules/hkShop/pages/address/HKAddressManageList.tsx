import { createRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { EmptyState } from '@/components/screen/PageStates';
import type { RootState } from '@/store/selectors';
import { eventBus } from '@/utils/eventBus';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { LoginPrompt } from '../../components/LoginPrompt';
import {
  AndroidBackComponent,
  ColorInfo,
  HKPage,
  LoadDataStateCode,
  LoadDataStateCommontDom,
  LoadingView,
  listener_EventEmitter,
} from '../../hkKitBarrel';
import type { HKPageProps } from '../../hkParams';
import {
  deleteUserAddressActionStartCreate,
  setUserDefaultAddressActionStartCreate,
} from '../../store/address/actions';
import type { HKAddressModel } from '../../store/address/types';
import { isSuccess } from '../../store/kit/replies';
import { requireHKLogin, selectIsHKLoggedIn } from '../../utils/hkLogin';
import { SubmitButton } from '../form/formParts';
import { AddressCard } from './AddressCard';

const mapState = (state: RootState) => ({
  ...state.hkRootStore.addressListStore,
  isLoggedIn: selectIsHKLoggedIn(state),
});
const actions = {
  setUserDefaultAddressActionStart: setUserDefaultAddressActionStartCreate,
  deleteUserAddressActionStart: deleteUserAddressActionStartCreate,
};
type Props = HKPageProps<'AddressManageList'> & ReturnType<typeof mapState> & typeof actions;

const LEAVE_DELAY_MS = 200;
const DELETE_FAILED = '删除失败，请重试';

const reloadAddresses = () => eventBus.emit(listener_EventEmitter.userAddressListChanged);

class HKAddressManageList extends AndroidBackComponent<Props> {
  private readonly loadingView = createRef<LoadingView>();

  override render() {
    return (
      <HKPage
        title="香港收货地址"
        overlay={<LoadingView ref={this.loadingView} />}
        footer={
          <View style={styles.footer}>
            <SubmitButton
              text="新增收货地址"
              style={styles.add}
              onPress={() => this.props.navigation.navigate('AddressAddOrEdit')}
            />
          </View>
        }
      >
        {this.renderList()}
      </HKPage>
    );
  }

  private renderList() {
    const { isLoggedIn, loadDataStateCode, ResultData, navigation, params } = this.props;
    if (!isLoggedIn) return <LoginPrompt navigation={navigation} />;
    if (loadDataStateCode !== LoadDataStateCode.LoadSuccess)
      return <LoadDataStateCommontDom loadDataStateCode={loadDataStateCode} loadData={reloadAddresses} />;
    if (!ResultData.length) return <EmptyState text="暂无收货地址" />;
    const isPicking = typeof params.callBack === 'function';
    return (
      <ScrollView contentContainerStyle={styles.list}>
        {ResultData.map((address, index) => (
          <AddressCard
            key={address.id ?? index}
            address={address}
            onPick={isPicking ? () => this.onCheckAddressItem(address) : undefined}
            onSetDefault={() => requireHKLogin(navigation, () => this._setDefaultAddress(address))}
            onEdit={() => navigation.navigate('AddressAddOrEdit', { address })}
            onDelete={() =>
              NoticeUtil.showDialog({
                title: '确认要删除此收货地址吗？',
                callbackConfirm: () => this.sureDeleteAddress(address.id),
              })
            }
          />
        ))}
      </ScrollView>
    );
  }

  override doSomeThingBeforeDidMount() {
    reloadAddresses();
  }

  private onCheckAddressItem(address: HKAddressModel) {
    this.props.params.callBack?.(address);
    this.after(LEAVE_DELAY_MS, () => this.onBack());
  }

  private _setDefaultAddress({ id, defaultAddress }: HKAddressModel) {
    if (defaultAddress) return;
    this.loadingView.current?.showLoading();
    this.props.setUserDefaultAddressActionStart({
      params: { id },
      callBack: reply => {
        this.loadingView.current?.hindLoading();
        if (isSuccess(reply) && reply.data) reloadAddresses();
        else this.toast(reply.message || '请求设置默认地址失败');
      },
    });
  }

  private sureDeleteAddress(id: number) {
    if (!id) return this.toast(DELETE_FAILED);
    requireHKLogin(this.props.navigation, () => {
      this.loadingView.current?.showLoading();
      this.props.deleteUserAddressActionStart({
        params: { id },
        callBack: reply => {
          this.loadingView.current?.hindLoading();
          if (!isSuccess(reply)) return this.toast(reply.message || DELETE_FAILED);
          reloadAddresses();
          this.toast('删除成功');
        },
      });
    });
  }

  private toast = this.whileMounted((text: string) => NoticeUtil.showToast({ text }));
}

export default connect(mapState, actions)(HKAddressManageList);

const styles = StyleSheet.create({
  list: { paddingBottom: 10 },
  footer: { paddingVertical: 10, backgroundColor: ColorInfo.white },
  add: { marginTop: 0 },
});
