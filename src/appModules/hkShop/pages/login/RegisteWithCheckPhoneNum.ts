import { connect } from 'react-redux';
import { keyboard } from '@/platform/keyboard';
import { eventBus } from '@/utils/eventBus';
import { checkPWStr, codeTypeToMobile, listener_EventEmitter } from '../../hkKitBarrel';
import type { HKPageProps } from '../../hkParams';
import { isSuccess } from '../../store/kit/replies';
import { loginActionStartCreate, registerByMobileActionStartCreate } from '../../store/login/actions';
import { requstCodeByMobileActionStartCreate } from '../../store/verifyCode/actions';
import { hkLoginExchange } from './hkLoginExchange';
import { NewPasswordStep } from './NewPasswordStep';

const actions = {
  requstCodeByMobileActionStart: requstCodeByMobileActionStartCreate,
  registerStart: registerByMobileActionStartCreate,
  loginActionStart: loginActionStartCreate,
};

class RegisteWithCheckPhoneNum extends NewPasswordStep<
  HKPageProps<'RegisteWithCheckPhoneNum'> & typeof actions
> {
  protected readonly texts = {
    title: '新用户注册',
    placeholder: '请输入密码，至少六位',
    submit: '确 认 注 册',
  };
  protected readonly smsParams = this.props.params.isChinaMainland
    ? { sign: this.props.params.registerSmsSign, codeType: codeTypeToMobile.register }
    : undefined;

  protected submit() {
    const { msgCode, password } = this.state;
    if (!checkPWStr(password)) return this.toast('密码中不可包含非常用字符和汉字', 1000);
    this.setState({ isBusy: true });
    keyboard.dismiss();
    this.props.registerStart({
      params: { mobile: this.phoneNumber, code: msgCode, password, isChinaMainland: !!this.smsParams },
      callBack: reply => {
        if (isSuccess(reply)) return this.registeSuccessToLoagin(password);
        this.setState({ isBusy: false });
        this.toast(reply.message || '请求注册失败');
      },
    });
  }

  private registeSuccessToLoagin(password: string) {
    const finish = (text: string, announce?: () => void) => {
      this.setState({ isBusy: false });
      this.toastThen(text, () => {
        this.onBack();
        announce?.();
      });
    };
    this.setState({ isDone: true });
    this.props.loginActionStart({
      params: { userName: this.phoneNumber, password },
      callBack: hkLoginExchange({
        onSession: session =>
          finish('注册成功', () => eventBus.emit(listener_EventEmitter.setToken, session)),
        onFailure: () => finish('注册成功，请返回登录'),
      }),
    });
  }
}

export default connect(null, actions)(RegisteWithCheckPhoneNum);
