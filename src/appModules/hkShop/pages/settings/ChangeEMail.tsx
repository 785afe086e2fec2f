import { createRef } from 'react';
import { connect } from 'react-redux';
import type { TextInputHandle } from '@/components/ui/Text';
import { keyboard } from '@/platform/keyboard';
import type { RootState } from '@/store/selectors';
import { ColorInfo, HKPage, LoadingView, userInfoType, validEmailStr } from '../../hkKitBarrel';
import type { HKPageProps } from '../../hkParams';
import { changeUserInfoActionStartCreate } from '../../store/account/actions';
import { isSuccess } from '../../store/kit/replies';
import { changeLocalUserInfoActionCreate } from '../../store/session/actions';
import { selectHKLoginSubject } from '../../utils/hkLogin';
import { FormPage } from '../form/FormPage';
import { FormBody, FormRow, SubmitButton } from '../form/formParts';

const mapState = (state: RootState) => ({ currentEmail: selectHKLoginSubject(state).account?.email });
const actions = {
  changeUserInfoActionStart: changeUserInfoActionStartCreate,
  changeLocalUserInfoAction: changeLocalUserInfoActionCreate,
};
type Props = HKPageProps<'ChangeEMail'> & ReturnType<typeof mapState> & typeof actions;

class ChangeEMail extends FormPage<Props, { email: string }> {
  override state = { email: this.props.currentEmail ?? '' };
  private readonly field = createRef<TextInputHandle>();
  private readonly loadingView = createRef<LoadingView>();

  override render() {
    return (
      <HKPage
        title="修改电子邮箱"
        onBack={this.onBack}
        avoidKeyboard
        overlay={<LoadingView ref={this.loadingView} backgroundColor={ColorInfo.bgLoadingView} />}
      >
        <FormBody>
          <FormRow
            ref={this.field}
            placeholder="请输入电邮地址"
            keyboardType="email-address"
            returnKeyType="done"
            maxLength={50}
            value={this.state.email}
            onChangeText={email => this.setState({ email })}
          />
          <SubmitButton text="确  定" onPress={this.submit} />
        </FormBody>
      </HKPage>
    );
  }

  override doSomeThingBeforeDidMount() {
    this.focusSoon(this.field);
  }

  private submit = () => {
    const { email } = this.state;
    if (!validEmailStr(email)) return this.toast('电子邮箱格式有误！');
    keyboard.dismiss();
    this.loadingView.current?.showLoading();
    this.props.changeUserInfoActionStart({
      params: { param: userInfoType.email, submitData: email },
      callBack: reply => {
        this.loadingView.current?.hindLoading();
        if (!isSuccess(reply)) return this.toast(reply.message);
        this.props.changeLocalUserInfoAction({ type: userInfoType.email, value: email });
        this.toastThen('修改成功', this.onBack);
      },
    });
  };
}

export default connect(mapState, actions)(ChangeEMail);
