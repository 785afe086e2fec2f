import { createRef, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text, TextInput, type TextInputHandle } from '@/components/ui/Text';
import { keyboard } from '@/platform/keyboard';
import type { HKApiResponse } from '@/store/api/records';
import { added } from '@/store/kit/added';
import { type Outcome, submitOnce } from '@/store/kit/submitOnce';
import { eventBus } from '@/utils/eventBus';
import { ColorInfo, HKPage, listener_EventEmitter } from '../../hkKitBarrel';
import type { HKPageProps } from '../../hkParams';
import {
  addNewUserAddressActionStartCreate,
  editUserAddressActionStartCreate,
  requstAddressListActionStartCreate,
} from '../../store/address/actions';
import type { HKAddressFields, HKAddressModel } from '../../store/address/types';
import { callFlow } from '../../store/kit/callFlow';
import type { WithCallBack } from '../../store/kit/creators';
import { isSuccess, mayHaveHappened } from '../../store/kit/replies';
import { hkCustomer, isHKLoggedIn, requireHKLogin } from '../../utils/hkLogin';
import { FormPage } from '../form/FormPage';
import { FormBody, FormRow, SubmitButton } from '../form/formParts';
import { cleanPhone, detailOf, REGION } from './addressText';

const actions = { editUserAddressActionStart: editUserAddressActionStartCreate };
type Props = HKPageProps<'AddressAddOrEdit'> & typeof actions;

const submitAddress = submitOnce<true>('“香港收货地址”', hkCustomer);

const sendAddress = async (params: HKAddressFields): Promise<Outcome<true>> => {
  const reply = await callFlow(addNewUserAddressActionStartCreate, { params });
  return isSuccess(reply)
    ? { result: true }
    : { error: String(reply.data), isUnknown: mayHaveHappened(reply) };
};

const readAddresses = async () => {
  const reply = await callFlow<WithCallBack<HKApiResponse<HKAddressModel[]>>>(
    requstAddressListActionStartCreate,
    {},
  );
  if (!isSuccess(reply)) throw reply;
  return reply.object ?? [];
};

const isSame = (address: HKAddressModel, { accountName, mobilePhone, postalAddress }: HKAddressFields) =>
  address.accountName === accountName &&
  address.mobilePhone === mobilePhone &&
  address.postalAddress === postalAddress;

interface State {
  accountName: string;
  mobilePhone: string;
  /** Without the region. */
  postalAddress: string;
  showLoading: boolean;
}

class HKAddressAddOrEdit extends FormPage<Props, State> {
  private readonly address = this.props.params.address;
  override state = {
    accountName: String(this.address?.accountName ?? ''),
    mobilePhone: String(this.address?.mobilePhone ?? ''),
    postalAddress: detailOf(this.address?.postalAddress),
    showLoading: false,
  };
  private readonly nameField = createRef<TextInputHandle>();
  private readonly phoneField = createRef<TextInputHandle>();
  private readonly detailField = createRef<TextInputHandle>();

  override render() {
    const { accountName, mobilePhone, postalAddress, showLoading } = this.state;
    return (
      <HKPage title={this.address ? '编辑收货地址' : '新增收货地址'} onBack={this.onBack} avoidKeyboard>
        <FormBody>
          <FormRow
            ref={this.nameField}
            label="收  货  人"
            labelWidth={LABEL_WIDTH}
            placeholder="请输入收货人姓名"
            returnKeyType="done"
            value={accountName}
            onChangeText={text => this.setState({ accountName: text })}
          />
          <FormRow
            ref={this.phoneField}
            label="手机号码"
            labelWidth={LABEL_WIDTH}
            placeholder="请输入手机号码"
            keyboardType="number-pad"
            value={mobilePhone}
            onChangeText={text => this.setState({ mobilePhone: cleanPhone(text) })}
          />
          <View style={styles.detail}>
            <Text style={[styles.text, styles.label]}>详细地址</Text>
            <View style={styles.lines}>
              <Text style={styles.text}>{REGION}</Text>
              <TextInput
                ref={this.detailField}
                style={[styles.text, styles.input]}
                aria-label="详细地址"
                placeholder="请输入详细地址"
                placeholderTextColor={ColorInfo.grayb}
                multiline
                numberOfLines={4}
                value={postalAddress}
                onChangeText={text => this.setState({ postalAddress: text })}
              />
            </View>
            {postalAddress !== '' && (
              <Button style={styles.clear} label="清除" onPress={() => this.setState({ postalAddress: '' })}>
                <Iconfont name="icon-error" size={18} color={ColorInfo.grayC8} />
              </Button>
            )}
          </View>
          <SubmitButton
            text="保存收货地址"
            isLoading={showLoading}
            disabled={showLoading}
            onPress={this._submitSaveAddress}
          />
        </FormBody>
      </HKPage>
    );
  }

  override doSomeThingBeforeDidMount() {
    if (!this.address) this.focusSoon(this.nameField);
  }

  private _submitSaveAddress = () => {
    const { accountName, mobilePhone, postalAddress } = this.state;
    if (!accountName.trim()) return this.showMissingField(this.nameField, '收货人姓名不能为空');
    if (!mobilePhone) return this.showMissingField(this.phoneField, '手机号码不能为空');
    if (!postalAddress.trim()) return this.showMissingField(this.detailField, '详细地址不能为空');
    keyboard.dismiss();
    requireHKLogin(this.props.navigation, this.save);
  };

  private showMissingField(field: RefObject<TextInputHandle | null>, text: string) {
    this.toast(text);
    field.current?.focus();
  }

  private save = async () => {
    const { accountName, mobilePhone, postalAddress } = this.state;
    const params = {
      appellation: '先生',
      accountName,
      mobilePhone,
      localArea: '',
      postalAddress: REGION + postalAddress,
    };
    this.setState({ showLoading: true });
    if (this.address)
      this.props.editUserAddressActionStart({
        params: { ...params, id: this.address.id },
        callBack: reply => this.onReply(isSuccess(reply), reply.message),
      });
    else {
      const { result, error } = await submitAddress({
        send: () => sendAddress(params),
        read: readAddresses,
        find: (before, now) => added(before, now, 'id').some(saved => isSame(saved, params)) || undefined,
        text: `上次填写的收货地址已经保存：${accountName}，${postalAddress}`,
      });
      if (result || error) return this.onReply(!!result, error);
      this.setState({ showLoading: false });
      // It may exist: the customer was told to look at the list.
      eventBus.emit(listener_EventEmitter.userAddressListChanged);
      // The login has expired.
      if (this.mounted && !isHKLoggedIn()) this.props.navigation.navigate('Login');
    }
  };

  private onReply(isSaved: boolean, message?: string) {
    this.setState({ showLoading: false });
    if (!isSaved) return this.toast(message);
    eventBus.emit(listener_EventEmitter.userAddressListChanged);
    this.onBack();
  }
}

export default connect(null, actions)(HKAddressAddOrEdit);

const LABEL_WIDTH = 64;

const styles = StyleSheet.create({
  detail: { flexDirection: 'row', paddingLeft: 15, paddingVertical: 15, backgroundColor: ColorInfo.white },
  text: { fontSize: 15, lineHeight: 20 },
  label: { minWidth: LABEL_WIDTH, marginRight: 15 },
  lines: { flex: 1 },
  input: { height: 80, marginTop: 8, padding: 0, textAlignVertical: 'top' },
  clear: { alignSelf: 'flex-start', marginTop: 19, padding: 10 },
});
