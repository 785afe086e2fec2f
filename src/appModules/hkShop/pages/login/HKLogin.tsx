/*
 * Signs a user in with an account name and password. The form fields live in state; the submit
 * handler passes them to the login action, with hkLoginExchange as its callback. That yields
 * either a session, which is sent out on the event bus, or a failure, which frees the form again.
 * Links lead on to password recovery, registration and SMS login.
 */
import { createRef } from 'react';
import { connect } from 'react-redux';
import { LoadingSpinner } from '@/components/ui/LoadingSpinner';
import type { TextInputHandle } from '@/components/ui/Text';
import { keyboard } from '@/platform/keyboard';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { eventBus } from '@/utils/eventBus';
import { HKPage, listener_EventEmitter } from '../../hkKitBarrel';
import type { HKPageProps } from '../../hkParams';
import { loginActionStartCreate } from '../../store/login/actions';
import { FormPage } from '../form/FormPage';
import { FormBody, FormRow, Link, LinkRow, PasswordRow, Spacer, SubmitButton } from '../form/formParts';
import { hkLoginExchange } from './hkLoginExchange';

const actions = { loginStart: loginActionStartCreate };
type Props = HKPageProps<'Login'> & typeof actions;

/**
 * isLogining drives three things at once: the spinner overlay, the button text and the disabled
 * button. Clearing it is enough to make the form usable again.
 */
class HKLogin extends FormPage<Props, { userName: string; password: string; isLogining: boolean }> {
  override state = { userName: '', password: '', isLogining: false };
  private readonly accountField = createRef<TextInputHandle>();

  override render() {
    // The account text goes through ExtraUtil.trim on each change, while the password is stored
    // exactly as typed. The button needs both fields filled and no login under way, which also
    // stops a second press from sending a second request.
    const { userName, password, isLogining } = this.state;
    return (
      <HKPage title="登录" onBack={this.onBack} avoidKeyboard overlay={isLogining && <LoadingSpinner />}>
        <FormBody>
          <FormRow
            ref={this.accountField}
            label="账号"
            placeholder="请输入手机号/邮箱"
            value={userName}
            onChangeText={text => this.setState({ userName: ExtraUtil.trim(text, 'g') })}
          />
          <PasswordRow
            label="密码"
            placeholder="请输入密码"
            value={password}
            onChangeText={text => this.setState({ password: text })}
          />
          <LinkRow>
            <Spacer />
            <Link text="忘记密码" onPress={() => this.onPressJumpToPage('LookForPassword')} />
          </LinkRow>
          <SubmitButton
            text={isLogining ? '正在登录中...' : '登 录'}
            disabled={!userName || !password || isLogining}
            onPress={this._login}
          />
          <LinkRow>
            {!this.props.params.hideRegisteBT && (
              <Link
                text="新用户注册"
                onPress={() => this.onPressJumpToPage('Register', { hideLoginBT: true })}
              />
            )}
            <Spacer />
            <Link text="短信验证码登录" onPress={() => this.onPressJumpToPage('SmsLogin')} />
          </LinkRow>
        </FormBody>
      </HKPage>
    );
  }

  /**
   * Closing is tied to the login event and not to this form's own request, so the page need not
   * navigate away itself after a successful submit.
   */
  override doSomeThingBeforeDidMount() {
    this.closeOnLogin();
    this.focusSoon(this.accountField);
  }

  /**
   * The event goes out whenever the page is removed, including after a plain step back, so a
   * listener cannot take it as proof that a login succeeded.
   */
  override doSomeThingBeforeWillUnmount() {
    keyboard.dismiss();
    eventBus.emit('requstLoginSuccess');
  }

  /**
   * The keyboard is dismissed first so that it does not stay up over the next page. Of the three
   * routes, only registration is given params here: they tell it to hide its own login link.
   */
  private onPressJumpToPage(
    route: 'LookForPassword' | 'Register' | 'SmsLogin',
    params?: { hideLoginBT: true },
  ) {
    keyboard.dismiss();
    this.props.navigation.navigate(route, params);
  }

  /**
   * An arrow field, because the button receives it without its instance. The busy flag is set
   * before the action starts, so the button is blocked for the whole exchange.
   */
  private _login = () => {
    const { userName, password } = this.state;
    keyboard.dismiss();
    this.setState({ isLogining: true });
    this.props.loginStart({
      params: { userName, password },
      callBack: hkLoginExchange({
        // The page stays busy until the shop reports the new login state.
        onSession: session => eventBus.emit(listener_EventEmitter.setToken, session),
        onFailure: message => {
          // Only the busy flag changes, so the account and password remain in the fields for
          // another try.
          this.setState({ isLogining: false });
          this.toast(message);
        },
      }),
    });
  };
}

export default connect(null, actions)(HKLogin);
