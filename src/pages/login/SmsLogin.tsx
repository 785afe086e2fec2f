import { createRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { BasePage } from '@/components/screen/BasePage';
import { NavBar } from '@/components/screen/bars/NavBar';
import type { TextInputHandle } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import logo from '@/img/icon.png';
import type { RootPageProps } from '@/navigation/rootParams';
import { keyboard } from '@/platform/keyboard';
import { accountIndexActions } from '@/store/accountIndex/actions';
import { loginActions, type SmsCodeSent } from '@/store/login/actions';
import type { LoginSecrets } from '@/store/login/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { RegUtil } from '@/utils/RegUtil';
import { shopHelper } from '@/utils/shopHelper';
import { completeLogin, forwardedParams } from './completeLogin';
import { LoginField, LoginForm } from './LoginForm';

const { requestSendSmsCode, requestSmsCodeLogin, requestRegister } = loginActions;
const actions = {
  requestSendSmsCode,
  requestSmsCodeLogin,
  requestRegister,
  accountIndex_requestStart: accountIndexActions.accountIndex_requestStart,
};
type Props = RootPageProps<'SmsLogin'> & typeof actions;

interface State {
  mobilePhone: string;
  smsValue: string;
  isCanSendSmsCode: boolean;
  smsSendBtnText: string;
  /** Login or registration, as the server said when it sent the last code. */
  type: SmsCodeSent['type'];
  isLogining: boolean;
  agreeXiYi: boolean;
}

const RESEND_MS = 60_000;

const toast = (text?: string) => text && NoticeUtil.showToast({ text });

/** A suggested or copied number may have China's code, and invisible marks on iPhones. */
const localNumber = (text: string) =>
  ExtraUtil.trim(text, 'g').replace(/^[^\d+]*(?:\+?86)?(1\d{10})\D*$/, '$1');

/** Login with an SMS code. An unknown number is registered automatically. */
class SmsLogin extends BasePage<Props, State> {
  override state: State = {
    mobilePhone: '',
    smsValue: '',
    isCanSendSmsCode: true,
    smsSendBtnText: '获取验证码',
    type: 'login',
    isLogining: false,
    agreeXiYi: false,
  };
  private readonly numberField = createRef<TextInputHandle>();
  private readonly codeField = createRef<TextInputHandle>();
  private endCountDown?: () => void;

  private goBack = () => {
    const { navigation, params } = this.props;
    keyboard.dismiss();
    this.stopCountDown();
    params.callbackFn?.();
    navigation.goBack();
  };

  private toPasswordLogin = () => {
    const { navigation, params } = this.props;
    keyboard.dismiss();
    navigation.replace('Login', forwardedParams(params));
  };

  private sendCode = () => {
    const { mobilePhone, isCanSendSmsCode } = this.state;
    if (!isCanSendSmsCode || !this.validateNumber()) return;
    // A second code would make the first one worthless.
    this.setState({ isCanSendSmsCode: false });
    this.props.requestSendSmsCode({
      mobile: mobilePhone,
      md5Code: shopHelper.getShopApiMd5SignStr(mobilePhone),
      callBackSuccessFn: sent => {
        if (!this.mounted) return;
        this.setState(({ type }) => ({ type: sent?.type ?? type }));
        this.startCountDown();
        this.codeField.current?.focus();
        toast('短信验证码已发送');
      },
      callBackFailFn: text => {
        if (!this.mounted) return;
        toast(text);
        this.setState({ isCanSendSmsCode: true, smsSendBtnText: '获取验证码' });
      },
    });
  };

  private validateNumber() {
    const { mobilePhone } = this.state;
    if (RegUtil.checkMobile(mobilePhone)) return true;
    toast(mobilePhone ? '手机号格式不对' : '手机号不能为空');
    this.numberField.current?.focus();
    return false;
  }

  /** Follows the clock: phones stop an app's timers while its user reads the message in another. */
  private startCountDown() {
    const end = Date.now() + RESEND_MS;
    const show = () => {
      const left = end - Date.now();
      // More than the whole wait: the clock has been set back.
      const seconds = left > RESEND_MS ? 0 : Math.max(0, Math.round(left / 1000));
      this.setState({
        isCanSendSmsCode: seconds === 0,
        smsSendBtnText: seconds === 0 ? '重新获取' : `重新获取${seconds}s`,
      });
      if (seconds === 0) this.stopCountDown();
    };
    const timer = setInterval(show, 1000);
    this.endCountDown = this.keep(() => clearInterval(timer));
    show();
  }

  private stopCountDown = () => this.endCountDown?.();

  private confirm = () => {
    const { mobilePhone, smsValue, type, isLogining, agreeXiYi } = this.state;
    if (!this.validateNumber()) return;
    if (!agreeXiYi) return toast('请先勾选使用协议和隐私政策');
    keyboard.dismiss();
    if (isLogining) return;
    const isRegistration = type === 'register';
    if (!isRegistration && type !== 'login') return;
    const request = {
      md5Code: shopHelper.getShopApiMd5SignStr(mobilePhone),
      smsCode: smsValue,
      callBackSuccessFn: (secrets: LoginSecrets) =>
        completeLogin(this, secrets, {
          userName: mobilePhone,
          isRegistration,
          onAccount: this.stopCountDown,
          onFailed: () => this.fail(`${isRegistration ? '注册' : '登陆'}失败,获取登陆状态失败`),
        }),
      callBackFailFn: this.fail,
    };
    this.setState({ isLogining: true });
    if (isRegistration) this.props.requestRegister({ userName: mobilePhone, ...request });
    else this.props.requestSmsCodeLogin({ mobile: mobilePhone, ...request });
  };

  private fail = (text?: string) => {
    if (!this.mounted) return;
    this.setState({ isLogining: false });
    toast(text);
  };

  override render() {
    const { mobilePhone, smsValue, isCanSendSmsCode, smsSendBtnText, isLogining, agreeXiYi } = this.state;
    return (
      <LoginForm
        navigation={this.props.navigation}
        header={
          <NavBar
            title="登录/注册"
            leftPress={this.goBack}
            rightViewWidth={102}
            customRightView={() => (
              <TextButton
                text="账号密码登录"
                style={styles.otherLoginText}
                containerStyle={styles.otherLogin}
                onPress={this.toPasswordLogin}
              />
            )}
          />
        }
        firstField={this.numberField}
        submitText="确 定"
        isEnableLoginBtn={!ExtraUtil.isNullStr(mobilePhone) && !ExtraUtil.isNullStr(smsValue)}
        isLogining={isLogining}
        onSubmit={this.confirm}
        agreeXiYi={agreeXiYi}
        onToggleAgree={() => this.setState({ agreeXiYi: !agreeXiYi })}
        agreementTitle="澄醴阁用户注册协议"
      >
        <View style={styles.band}>
          <Image source={logo} style={styles.logo} />
        </View>
        <LoginField
          ref={this.numberField}
          label="手机号"
          placeholder="请输入手机号"
          keyboardType="number-pad"
          autoComplete="tel"
          value={mobilePhone}
          onChangeText={text => this.setState({ mobilePhone: localNumber(text) })}
        />
        <LoginField
          ref={this.codeField}
          label="验证码"
          placeholder="请输入短信验证码"
          keyboardType="number-pad"
          autoComplete="one-time-code"
          maxLength={10}
          value={smsValue}
          onChangeText={text => this.setState({ smsValue: text })}
        >
          <View style={styles.divider} />
          <TextButton
            text={smsSendBtnText}
            style={[styles.sendText, isCanSendSmsCode && styles.canSend]}
            containerStyle={styles.send}
            guard="main"
            onPress={this.sendCode}
          />
        </LoginField>
      </LoginForm>
    );
  }
}

export default connect(null, actions)(SmsLogin);

const styles = StyleSheet.create({
  otherLogin: { width: 102, height: '100%', alignItems: 'center', justifyContent: 'center' },
  otherLoginText: { fontSize: 14, color: CommonStyle.shopBlue },
  band: { height: 150, alignItems: 'center', justifyContent: 'center' },
  logo: { width: 80, height: 80, borderRadius: 40 },
  divider: { width: StyleSheet.hairlineWidth, height: 20, backgroundColor: CommonStyle.graybbb },
  send: { width: 110, height: '100%', alignItems: 'center', justifyContent: 'center' },
  sendText: { fontSize: 15, color: CommonStyle.black9 },
  canSend: { color: CommonStyle.bgred },
});
