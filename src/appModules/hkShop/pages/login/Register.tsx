import { StyleSheet } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { keyboard } from '@/platform/keyboard';
import { ExtraUtil } from '@/utils/ExtraUtil';
import {
  ColorInfo,
  HKPage,
  requstFailToastString,
  validHKMobilePhone,
  validMobilePhone,
} from '../../hkKitBarrel';
import type { HKPageProps } from '../../hkParams';
import { FormBody, FormRow, Link, LinkRow, Spacer } from '../form/formParts';
import { ImageCodeRow } from './ImageCodeRow';
import {
  connectImageCodeStep,
  ImageCodeStep,
  type ImageCodeStepProps,
  type ImageCodeStepState,
} from './ImageCodeStep';

type Props = HKPageProps<'Register'> & ImageCodeStepProps;

class Register extends ImageCodeStep<Props, ImageCodeStepState & { readedUsageAgreement: boolean }> {
  override state = { phoneNumber: '', validateCode: '', readedUsageAgreement: false };

  override render() {
    const { phoneNumber, validateCode, readedUsageAgreement: isAgreed } = this.state;
    return (
      <HKPage title="新用户注册" onBack={this.onBack} avoidKeyboard>
        <FormBody>
          <FormRow
            ref={this.phoneField}
            label="手机号"
            placeholder="请输入手机号"
            keyboardType="number-pad"
            maxLength={50}
            value={phoneNumber}
            onChangeText={text => this.setState({ phoneNumber: ExtraUtil.trim(text, 'g') })}
          />
          <ImageCodeRow value={validateCode} onChangeText={text => this.setState({ validateCode: text })} />
          <LinkRow>
            <Button
              guard="hk"
              role="checkbox"
              aria-checked={isAgreed}
              style={styles.tick}
              onPress={() => this.setState({ readedUsageAgreement: !isAgreed })}
            >
              <Iconfont
                name={isAgreed ? 'icon-ok' : 'icon-no-select'}
                color={isAgreed ? ColorInfo.bgred : ColorInfo.gray9}
              />
              <Text style={styles.note}>我已阅读并同意</Text>
            </Button>
            <Link
              text="《澄醴阁香港商城用户注册协议》"
              color={ColorInfo.bgred}
              onPress={() => this.open('UsageAgreement')}
            />
          </LinkRow>
          {this.renderNextButton(isAgreed)}
          {!this.props.params.hideLoginBT && (
            <LinkRow>
              <Spacer />
              <Text style={styles.note}>已有账号，</Text>
              <Link
                text="立即登录"
                color={ColorInfo.bgred}
                onPress={() => this.open('Login', { hideRegisteBT: true })}
              />
            </LinkRow>
          )}
        </FormBody>
      </HKPage>
    );
  }

  override doSomeThingBeforeDidMount() {
    super.doSomeThingBeforeDidMount();
    this.closeOnLogin();
  }

  private open(route: 'UsageAgreement' | 'Login', params?: { hideRegisteBT: true }) {
    keyboard.dismiss();
    this.props.navigation.navigate(route, params);
  }

  protected onCheckMobilePhone() {
    const { phoneNumber } = this.state;
    const isChinaMainland = validMobilePhone(phoneNumber);
    if (!isChinaMainland && !validHKMobilePhone(phoneNumber)) return this.toast('请输入正确的手机号');
    this.registryChecking((registerSmsSign, isHadExist) => {
      if (isHadExist) return this.toast(requstFailToastString.phoneNumberIsRegisted);
      this.props.navigation.navigate('RegisteWithCheckPhoneNum', {
        phoneNumber,
        isChinaMainland,
        registerSmsSign,
      });
    });
  }
}

export default connectImageCodeStep(Register);

const styles = StyleSheet.create({
  tick: { flexDirection: 'row', alignItems: 'center', gap: 5, paddingVertical: 12 },
  note: { fontSize: 13, color: ColorInfo.gray9 },
});
