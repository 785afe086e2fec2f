import { createRef } from 'react';
import { connect } from 'react-redux';
import { keyboard } from '@/platform/keyboard';
import { ColorInfo, HKPage, LoadingView } from '../../hkKitBarrel';
import type { HKPageProps } from '../../hkParams';
import { changePWByOldPWActionStartCreate } from '../../store/account/actions';
import { isSuccess } from '../../store/kit/replies';
import { FormPage } from '../form/FormPage';
import { eyeOf, FormBody, FormRow, MAX_PASSWORD_LENGTH, SubmitButton } from '../form/formParts';
import { newPasswordProblem } from './newPasswordProblem';

const actions = { changePWByOldPWActionStart: changePWByOldPWActionStartCreate };
type Props = HKPageProps<'ChangePWByOldPW'> & typeof actions;

const fields = [
  ['passwordOld', '请输入原始密码'],
  ['passwordNew', '请输入新密码'],
  ['repasswordNew', '请重复输入新密码'],
] as const;
type State = { showPW: boolean } & Record<(typeof fields)[number][0], string>;

class ChangePWByOldPW extends FormPage<Props, State> {
  override state = { showPW: false, passwordOld: '', passwordNew: '', repasswordNew: '' };
  private readonly loadingView = createRef<LoadingView>();

  override render() {
    const { showPW } = this.state;
    return (
      <HKPage
        title="修改密码"
        onBack={this.onBack}
        headerRight={{
          type: 'RightIconfontButton',
          ...eyeOf(showPW),
          onPress: () => this.setState({ showPW: !showPW }),
        }}
        avoidKeyboard
        overlay={<LoadingView ref={this.loadingView} backgroundColor={ColorInfo.bgLoadingView} />}
      >
        <FormBody>
          {fields.map(([name, placeholder]) => (
            <FormRow
              key={name}
              placeholder={placeholder}
              maxLength={name === 'passwordOld' ? 50 : MAX_PASSWORD_LENGTH}
              secureTextEntry={!showPW}
              value={this.state[name]}
              onChangeText={text => this.setState(state => ({ ...state, [name]: text }))}
            />
          ))}
          <SubmitButton text="确  定" onPress={this.submit} />
        </FormBody>
      </HKPage>
    );
  }

  private submit = () => {
    const { passwordOld, passwordNew, repasswordNew } = this.state;
    const problem = newPasswordProblem(passwordNew, repasswordNew);
    if (problem) return this.toast(problem.text, problem.duration);
    keyboard.dismiss();
    this.loadingView.current?.showLoading();
    this.props.changePWByOldPWActionStart({
      params: { oldPwd: passwordOld, newPwd: passwordNew },
      callBack: reply => {
        this.loadingView.current?.hindLoading();
        if (isSuccess(reply)) this.toastThen('修改成功', this.onBack);
        else this.toast(typeof reply.object === 'string' ? reply.object : reply.message);
      },
    });
  };
}

export default connect(null, actions)(ChangePWByOldPW);
