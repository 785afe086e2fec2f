import { createRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { BasePage } from '@/components/screen/BasePage';
import { Page } from '@/components/screen/Page';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text, TextInput, type TextInputHandle } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import type { RootPageProps } from '@/navigation/rootParams';
import { keyboard } from '@/platform/keyboard';
import { addressActions } from '@/store/address/actions';
import { type AddressForm, type AddressModel, FAST_DELIVERY_ADDRESS } from '@/store/address/records';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import type { Id } from '@/store/api/params';
import { requestStart } from '@/store/apiRequest/actions';
import { promisedRequest } from '@/store/apiRequest/promisedRequest';
import { added } from '@/store/kit/added';
import { type Outcome, submitOnce } from '@/store/kit/submitOnce';
import { CommonStyle } from '@/theme/CommonStyle';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { AddressPickerModal } from './AddressPickerModal';
import { BusyCover } from './addressParts';
import { addressProblem } from './addressProblem';

const AUTO_FOCUS_MS = 500;

type Props = RootPageProps<'AddressAddOrEdit'> & typeof addressActions;

/** A copied number may have China's code. */
const mobileNumberOf = (text: string) => text.replace(/\D/g, '').replace(/^86(1\d{10})$/, '$1');

const submitAddress = submitOnce<Id>('收货地址列表');

const readAddresses = async (AddressType?: string) => {
  const { List } = await promisedRequest(requestStart)(mainlandShopApi.getMyAddressList, { AddressType });
  return List ?? [];
};

const isSame = (address: AddressModel, form: AddressForm) =>
  address.ReceiptName === form.receiptName &&
  address.MobileNumber === form.mobileNumber &&
  String(address.DistrictId) === String(form.districtId) &&
  address.StreetAddress === form.streetAddress;

class AddressAddOrEdit extends BasePage<Props> {
  private readonly address = this.props.params.address;
  private readonly type = this.address ? 'edit' : 'add';
  private readonly picker = createRef<AddressPickerModal>();
  private readonly inputs = {
    receiptName: createRef<TextInputHandle>(),
    mobileNumber: createRef<TextInputHandle>(),
    streetAddress: createRef<TextInputHandle>(),
  };
  private cancelAutoFocus?: () => void;

  override state = {
    receiptName: String(this.address?.ReceiptName ?? ''),
    mobileNumber: String(this.address?.MobileNumber ?? ''),
    districtId: (this.address?.DistrictId ?? '') as Id,
    districtText: String(this.address?.DistrictText ?? ''),
    streetAddress: String(this.address?.StreetAddress ?? ''),
    showLoading: false,
  };

  override render() {
    const { receiptName, mobileNumber, districtText, streetAddress, showLoading } = this.state;
    const { inputs } = this;
    const shared = { onFocus: () => this.cancelAutoFocus?.(), placeholderTextColor: CommonStyle.black9 };
    return (
      <Page
        title={this.address ? '编辑收货地址' : '新增收货地址'}
        onBack={this.leave}
        avoidKeyboard
        overlay={this.renderOverlay()}
      >
        <ScrollView keyboardShouldPersistTaps="handled">
          <Field label="收  货  人">
            <TextInput
              {...shared}
              ref={inputs.receiptName}
              style={styles.input}
              placeholder="请填写收货人的姓名"
              clearButtonMode="while-editing"
              returnKeyType="next"
              returnKeyLabel="下一项"
              submitBehavior="submit"
              value={receiptName}
              onChangeText={text => this.setState({ receiptName: text })}
              onSubmitEditing={() => receiptName && inputs.mobileNumber.current?.focus()}
            />
          </Field>
          <Field label="手  机  号">
            <TextInput
              {...shared}
              ref={inputs.mobileNumber}
              style={styles.input}
              placeholder="请填写收货手机号码"
              clearButtonMode="while-editing"
              keyboardType="number-pad"
              value={mobileNumber}
              onChangeText={text => this.setState({ mobileNumber: mobileNumberOf(text) })}
            />
          </Field>
          <Field label="所在地区">
            <Button guard="main" style={styles.region} onPress={this.openPicker}>
              <Text numberOfLines={1} style={[styles.regionText, !districtText && styles.prompt]}>
                {districtText || '省、市、区'}
              </Text>
              <Iconfont name="icon-arrow-right" size={14} color={CommonStyle.graybbb} />
            </Button>
          </Field>
          <Field label="详细地址">
            <TextInput
              {...shared}
              ref={inputs.streetAddress}
              style={[styles.input, styles.street]}
              placeholder="请输入小区、写字楼、楼牌号等"
              multiline
              numberOfLines={3}
              returnKeyType="done"
              returnKeyLabel="完成"
              blurOnSubmit
              value={streetAddress}
              onChangeText={text => this.setState({ streetAddress: text })}
              onBlur={() => this.setState({ streetAddress: this.state.streetAddress.trim() })}
            />
          </Field>
          <TextButton
            text={showLoading ? '保存中...' : '保存收货地址'}
            guard="main"
            style={styles.saveText}
            containerStyle={styles.save}
            onPress={this.save}
          />
        </ScrollView>
      </Page>
    );
  }

  private renderOverlay = () => (
    <>
      <AddressPickerModal
        ref={this.picker}
        type={this.type}
        districtId={this.state.districtId}
        actions={this.props}
        callBackSetSelectAddressFn={this.onRegionChosen}
      />
      {this.state.showLoading && <BusyCover isDimmed />}
    </>
  );

  override doSomeThingBeforeDidMount() {
    if (!this.address)
      this.cancelAutoFocus = this.after(AUTO_FOCUS_MS, () => this.inputs.receiptName.current?.focus());
  }

  private leave = () => {
    keyboard.dismiss();
    this.props.navigation.goBack();
  };

  private openPicker = () => {
    this.cancelAutoFocus?.();
    keyboard.dismiss();
    this.picker.current?._showModalBtnClick();
  };

  private onRegionChosen = (districtId: Id, districtText: string) => {
    this.setState({ districtId, districtText });
    if (!this.state.streetAddress) this.inputs.streetAddress.current?.focus();
  };

  private save = async () => {
    const { receiptName, mobileNumber, districtId, streetAddress, showLoading } = this.state;
    if (showLoading) return;
    const form = { receiptName, mobileNumber, districtId, streetAddress: streetAddress.trim() };
    const problem = addressProblem(form);
    if (problem) {
      NoticeUtil.showToast({ text: problem.text });
      if (problem.field === 'districtId') this.openPicker();
      else this.inputs[problem.field].current?.focus();
      return;
    }
    keyboard.dismiss();
    this.setState({ showLoading: true });
    const address = {
      ...form,
      Id: this.address?.Id ?? 0,
      AddressType: this.props.params.addressType ?? '',
    };
    const send = () => this.send(address);
    this.onSaved(
      this.address
        ? await send()
        : await submitAddress({
            send,
            read: () => readAddresses(address.AddressType),
            find: (before, now) => added(before, now, 'Id').find(saved => isSame(saved, address))?.Id,
            text: `上次填写的收货地址已经保存：${receiptName}，${address.streetAddress}`,
          }),
    );
  };

  private send = (address: AddressForm) =>
    new Promise<Outcome<Id>>(resolve =>
      this.props.saveAddress_requestStart({
        type: this.type,
        address,
        callBackSuccessFn: (isDone, addressId, isUnknown) =>
          resolve(isDone ? { result: addressId } : { error: '地址保存失败', isUnknown }),
      }),
    );

  private onSaved({ result: addressId, error }: { result?: Id; error?: string }) {
    const { params, navigation } = this.props;
    // A page that is sliding out is still mounted, and its callback would close the page below.
    if (this.mounted && !navigation.isClosed?.()) {
      if (addressId !== undefined) {
        params.callback?.({ type: 'chooseaddress', addressId });
        navigation.close();
      } else if (error) NoticeUtil.showToast({ text: error });
    }
    if (this.mounted) this.setState({ showLoading: false });
    // Without an error it may exist: the customer was told to look at the list.
    if (!error && params.addressType !== FAST_DELIVERY_ADDRESS)
      this.props.getMyAddressList_requestStart(undefined);
  }
}

export default connect(null, addressActions)(AddressAddOrEdit);

const Field = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.field}>
    <Text style={styles.label}>
      {label}
      <Text style={styles.required}> *</Text>
    </Text>
    {children}
  </View>
);

const ROW = 52;

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    marginHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: CommonStyle.grayEEE,
  },
  label: { width: 76, marginRight: 14, fontSize: 14, lineHeight: ROW, textAlign: 'right' },
  required: { color: CommonStyle.bgred },
  input: { flex: 1, minWidth: 0, height: ROW, padding: 0, fontSize: 14 },
  street: { height: 92, paddingTop: 16, paddingBottom: 16, lineHeight: 20, textAlignVertical: 'top' },
  region: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  regionText: { flex: 1, fontSize: 14 },
  prompt: { color: CommonStyle.black9 },
  save: {
    width: '85%',
    height: 45,
    marginVertical: 36,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: CommonStyle.bgred,
  },
  saveText: { fontSize: 16, color: CommonStyle.white },
});
