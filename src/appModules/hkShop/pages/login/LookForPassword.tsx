import { HKPage, listener_EventEmitter, validHKMobilePhone, validMobilePhone } from '../../hkKitBarrel';
import type { HKPageProps } from '../../hkParams';
import { FormBody, FormRow } from '../form/formParts';
import { ImageCodeRow } from './ImageCodeRow';
import { connectImageCodeStep, ImageCodeStep, type ImageCodeStepProps } from './ImageCodeStep';

class LookForPassword extends ImageCodeStep<HKPageProps<'LookForPassword'> & ImageCodeStepProps> {
  override state = { phoneNumber: '', validateCode: '' };

  override render() {
    return (
      <HKPage title="找回密码" onBack={this.onBack} avoidKeyboard>
        <FormBody>
          <FormRow
            ref={this.phoneField}
            label="手机号"
            placeholder="请输入大陆手机号"
            keyboardType="number-pad"
            maxLength={50}
            value={this.state.phoneNumber}
            onChangeText={phoneNumber => this.setState({ phoneNumber })}
          />
          <ImageCodeRow
            guard="hk"
            value={this.state.validateCode}
            onChangeText={validateCode => this.setState({ validateCode })}
          />
          {this.renderNextButton()}
        </FormBody>
      </HKPage>
    );
  }

  override doSomeThingBeforeDidMount() {
    super.doSomeThingBeforeDidMount();
    this.listen(listener_EventEmitter.changePWSuccess, this.onBack);
  }

  protected onCheckMobilePhone() {
    const { phoneNumber } = this.state;
    if (validHKMobilePhone(phoneNumber)) return this.toast('香港号码暂不支持手机找回，请联系客服', 1500);
    if (!validMobilePhone(phoneNumber)) return this.toast('请输入正确的手机号');
    this.registryChecking((modifyPasswordSign, isHadExist) => {
      if (!isHadExist) return this.toast('该号码尚未注册');
      this.props.navigation.navigate('LookForPWToChangePW', { phoneNumber, modifyPasswordSign });
    });
  }
}

export default connectImageCodeStep(LookForPassword);
