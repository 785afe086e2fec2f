/*
 * Signs a user in with a phone number and a code sent by SMS. Sending a code takes two steps: the
 * number is looked up first, and only a registered one gets a message. Submitting then runs the
 * login action through hkLoginExchange and, on success, announces the session on the event bus.
 * The page state holds the fields and the busy flag.
 */
import { createRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { LoadingSpinner } from '@/components/ui/LoadingSpinner';
import type { TextInputHandle } from '@/components/ui/Text';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { eventBus } from '@/utils/eventBus';
import {
  ColorInfo,
  codeTypeToMobile,
  getHKImgsFile,
  HKPage,
  imgsName,
  listener_EventEmitter,
  requstFailToastString,
  validHKMobilePhone,
  validMobilePhone,
} from '../../hkKitBarrel';
import type { HKPageProps } from '../../hkParams';
import { isSuccess } from '../../store/kit/replies';
import { isHadExistActionStartCreate, smsLoginActionStartCreate } from '../../store/login/actions';
import { requstLoginCodeByMobileActionStartCreate } from '../../store/verifyCode/actions';
import { FormPage } from '../form/FormPage';
import { FormBody, FormRow, SubmitButton } from '../form/formParts';
import { hkLoginExchange, VERIFICATION_FAILED } from './hkLoginExchange';
import { SmsCodeRow } from './SmsCodeRow';

const actions = {
  isHadExistStart: isHadExistActionStartCreate,
  requstLoginCodeByMobileActionStart: requstLoginCodeByMobileActionStartCreate,
  smsLoginStart: smsLoginActionStartCreate,
};
type Props = HKPageProps<'SmsLogin'> & typeof actions;

class HKSmsLogin extends FormPage<Props, { phoneNumber: string; msgCode: string; isLogining: boolean }> {
  override state = { phoneNumber: '', msgCode: '', isLogining: false };
  private readonly phoneField = createRef<TextInputHandle>();
  private readonly codeField = createRef<TextInputHandle>();
  /**
   * A plain field, not state: nothing on screen depends on it, and it has to take effect at once.
   * A setState might not be applied before a quick second press.
   */
  private isLookingUp = false;

  override render() {
    // Submitting needs a valid mobile number and at least 4 characters of code, and the field
    // accepts up to 10. A code of 3 characters leaves the button disabled.
    const { phoneNumber, msgCode, isLogining } = this.state;
    return (
      <HKPage
        title="短信验证码登录"
        onBack={this.onBack}
        avoidKeyboard
        overlay={isLogining && <LoadingSpinner />}
      >
        <FormBody>
          <View style={styles.band}>
            <Image source={getHKImgsFile(imgsName.redlogo)} style={styles.logo} />
          </View>
          <FormRow
            ref={this.phoneField}
            label="手机号"
            placeholder="请输入手机号"
            keyboardType="number-pad"
            value={phoneNumber}
            onChangeText={text => this.setState({ phoneNumber: ExtraUtil.trim(text, 'g') })}
          />
          <SmsCodeRow
            ref={this.codeField}
            slice="loginCodeByMobileStore"
            sendText="获取验证码"
            maxLength={10}
            value={msgCode}
            onChangeText={text => this.setState({ msgCode: text })}
            onSend={this._sendSmsCode}
          />
          <SubmitButton
            text={isLogining ? '正在登录中...' : '登  录'}
            disabled={!validMobilePhone(phoneNumber) || msgCode.length < 4 || isLogining}
            onPress={this._smsCodelogin}
          />
        </FormBody>
      </HKPage>
    );
  }

  override doSomeThingBeforeDidMount() {
    this.closeOnLogin();
    this.focusSoon(this.phoneField);
  }

  /**
   * Runs the checks that need no network first, and takes the number once at the start so that the
   * lookup and the message refer to the same one.
   */
  private _sendSmsCode = () => {
    const { phoneNumber } = this.state;
    // Tested before the general check so that a Hong Kong number gets its own explanation and not
    // the message about an incorrect number.
    if (validHKMobilePhone(phoneNumber)) return this.toast('香港号码暂不支持手机验证码登录', 1000);
    if (!validMobilePhone(phoneNumber)) return this.toast('请输入正确的手机号');
    // A second code would make the first one worthless.
    if (this.isLookingUp) return;
    // Set before the request starts; setting it afterwards would leave a gap for another press.
    this.isLookingUp = true;
    this.props.isHadExistStart({
      params: phoneNumber,
      callBack: this.whileMounted(reply => {
        // Released before the outcome is examined, so that a failed lookup or an unregistered
        // number does not block the next attempt.
        this.isLookingUp = false;
        // The failure test comes first because isHadExist has a meaning only in a successful
        // reply. A failed lookup is thus reported as a network problem and not as an unregistered
        // number.
        if (!isSuccess(reply)) this.toast(requstFailToastString.requstNetError);
        else if (reply.isHadExist) this.requstCodeByMobile(phoneNumber);
        else this.toast('该号码尚未注册');
      }),
    });
  };

  /**
   * Takes the number as an argument instead of reading state, so the code goes to the number that
   * was looked up even if the field has been edited since.
   */
  private requstCodeByMobile(mobile: string) {
    // Used for both outcomes, so the cursor moves to the code field even when sending failed.
    const report = (text: string) => {
      this.toast(text);
      this.codeField.current?.focus();
    };
    // A missing or empty error message is replaced by a general text, so the toast is not blank.
    this.props.requstLoginCodeByMobileActionStart(
      { mobile, codeType: codeTypeToMobile.login },
      () => report('短信发送成功'),
      message => report(message || '发送验证码失败，请重试'),
    );
  }

  private _smsCodelogin = () => {
    // Ends the busy state on each path, so a failed login leaves the form ready with both fields
    // still filled.
    const finish = (text?: string) => {
      this.setState({ isLogining: false });
      this.toast(text);
    };
    this.setState({ isLogining: true });
    this.props.smsLoginStart({
      params: { username: this.state.phoneNumber, code: this.state.msgCode },
      callBack: hkLoginExchange({
        // The busy state and the toast are dealt with before the session is emitted, because
        // listeners to that event may close the page.
        onSession: session => {
          finish('登录成功');
          eventBus.emit(listener_EventEmitter.setToken, session);
        },
        // The message is shown only when the login step itself failed. A failure in any other step
        // of the exchange shows the fixed verification text: step "login" with message "x" gives
        // "x".
        onFailure: (message, step) => finish(step === 'login' ? message : VERIFICATION_FAILED),
      }),
    });
  };
}

export default connect(null, actions)(HKSmsLogin);

/**
 * Declared below the class, which works because the styles are read during render, after the
 * module has been evaluated. The logo's radius of 40 is half its side, which makes it round.
 */
const styles = StyleSheet.create({
  band: { height: 110, alignItems: 'center', justifyContent: 'center', backgroundColor: ColorInfo.white },
  logo: { width: 80, height: 80, borderRadius: 40 },
});
