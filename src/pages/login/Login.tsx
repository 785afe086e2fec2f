import { createRef } from 'react';
import { connect } from 'react-redux';
import { BasePage } from '@/components/screen/BasePage';
import { NavBar } from '@/components/screen/bars/NavBar';
import type { TextInputHandle } from '@/components/ui/Text';
import type { RootPageProps } from '@/navigation/rootParams';
import { keyboard } from '@/platform/keyboard';
import { accountIndexActions } from '@/store/accountIndex/actions';
import { loginActions } from '@/store/login/actions';
import type { LoginSecrets } from '@/store/login/records';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { shopHelper } from '@/utils/shopHelper';
import { completeLogin } from './completeLogin';
import { LoginField, LoginForm } from './LoginForm';

const actions = {
  requestLogin: loginActions.requestLogin,
  accountIndex_requestStart: accountIndexActions.accountIndex_requestStart,
};
type Props = RootPageProps<'Login'> & typeof actions;

/** Login with user name and password. */
class Login extends BasePage<Props> {
  override state = { userName: '', password: '', isLogining: false, agreeXiYi: false };
  private readonly nameField = createRef<TextInputHandle>();

  private goBack = () => {
    keyboard.dismiss();
    this.props.navigation.goBack();
  };

  private logIn = () => {
    const { userName, password, isLogining, agreeXiYi } = this.state;
    if (!agreeXiYi) return NoticeUtil.showToast({ text: '请先勾选使用协议和隐私政策' });
    keyboard.dismiss();
    if (isLogining) return;
    this.setState({ isLogining: true });
    this.props.requestLogin({
      userName,
      password,
      md5Code: shopHelper.getShopApiMd5SignStr(userName + password),
      callBackSuccessFn: this.complete,
      callBackFailFn: this.fail,
    });
  };

  private complete = (secrets: LoginSecrets) =>
    completeLogin(this, secrets, {
      userName: this.state.userName,
      onFailed: () => this.fail('登陆失败,获取登陆状态失败'),
    });

  private fail = (text?: string) => {
    if (!this.mounted) return;
    this.setState({ isLogining: false });
    if (text) NoticeUtil.showToast({ text });
  };

  override render() {
    const { userName, password, isLogining, agreeXiYi } = this.state;
    return (
      <LoginForm
        navigation={this.props.navigation}
        header={<NavBar title="账号密码登录" leftPress={this.goBack} />}
        firstField={this.nameField}
        submitText="登 录"
        isEnableLoginBtn={!ExtraUtil.isNullStr(userName) && !ExtraUtil.isNullStr(password)}
        isLogining={isLogining}
        onSubmit={this.logIn}
        agreeXiYi={agreeXiYi}
        onToggleAgree={() => this.setState({ agreeXiYi: !agreeXiYi })}
        agreementTitle="使用协议"
      >
        <LoginField
          ref={this.nameField}
          label="账号"
          placeholder="请输入手机号/邮箱"
          keyboardType="email-address"
          autoComplete="username"
          value={userName}
          onChangeText={text => this.setState({ userName: ExtraUtil.trim(text, 'g') })}
        />
        <LoginField
          label="密码"
          placeholder="请输入密码"
          secureTextEntry
          autoComplete="current-password"
          maxLength={50}
          value={password}
          onChangeText={text => this.setState({ password: text })}
        />
      </LoginForm>
    );
  }
}

export default connect(null, actions)(Login);
