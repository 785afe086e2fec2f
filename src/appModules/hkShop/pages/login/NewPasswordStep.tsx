import { createRef } from 'react';
import { StyleSheet } from 'react-native';
import { LoadingSpinner } from '@/components/ui/LoadingSpinner';
import { Text, type TextInputHandle } from '@/components/ui/Text';
import { ColorInfo, HKPage } from '../../hkKitBarrel';
import type { requstCodeByMobileActionStartCreate } from '../../store/verifyCode/actions';
import { FormPage, type FormPageProps } from '../form/FormPage';
import { FormBody, PasswordRow, SubmitButton } from '../form/formParts';
import { SmsCodeRow } from './SmsCodeRow';

interface StepProps extends FormPageProps {
  params: FormPageProps['params'] & { phoneNumber: string };
  requstCodeByMobileActionStart: typeof requstCodeByMobileActionStartCreate;
}

const CODE_LENGTH = 4;
const MIN_PASSWORD_LENGTH = 6;

/** The second step of registration and of password recovery: an SMS code and the new password. */
export abstract class NewPasswordStep<Props extends StepProps> extends FormPage<
  Props,
  { msgCode: string; password: string; isCodeSent: boolean; isBusy: boolean; isDone: boolean }
> {
  override state = { msgCode: '', password: '', isCodeSent: false, isBusy: false, isDone: false };
  protected readonly phoneNumber = String(this.props.params.phoneNumber ?? '');
  private readonly codeField = createRef<TextInputHandle>();

  protected abstract readonly texts: { title: string; placeholder: string; submit: string };
  /** Undefined for a Hong Kong number, which gets no SMS. */
  protected abstract readonly smsParams?: { sign: string; codeType: string };
  protected abstract submit(): void;

  override render() {
    const { phoneNumber, texts, smsParams } = this;
    const { msgCode, password, isCodeSent, isBusy, isDone } = this.state;
    const isComplete =
      password.length >= MIN_PASSWORD_LENGTH && (!smsParams || msgCode.length === CODE_LENGTH);
    return (
      <HKPage
        title={texts.title}
        onBack={this.onBack}
        status={phoneNumber ? 'ready' : 'failed'}
        avoidKeyboard
        overlay={isBusy && <LoadingSpinner />}
      >
        <FormBody>
          <Text style={styles.hint}>
            {smsParams
              ? `短信验证码${isCodeSent ? '已' : '将'}发送至 ${phoneNumber.replace(/^(.{3})(.{4})/, '$1 $2 ')}`
              : `请为用户名 ${phoneNumber.replace(/^.{4}/, '$& ')} 设置新密码`}
          </Text>
          {smsParams && (
            <SmsCodeRow
              ref={this.codeField}
              slice="codeByMobileStore"
              sendText="重新获取"
              maxLength={CODE_LENGTH}
              value={msgCode}
              onChangeText={text => this.setState({ msgCode: text })}
              onSend={this.requstCodeByMobile}
            />
          )}
          <PasswordRow
            label="新密码"
            placeholder={texts.placeholder}
            value={password}
            onChangeText={text => this.setState({ password: text })}
          />
          <SubmitButton
            text={isBusy && !isDone ? '正在验证...' : texts.submit}
            disabled={!isComplete || isBusy || isDone}
            onPress={() => this.submit()}
          />
        </FormBody>
      </HKPage>
    );
  }

  override doSomeThingBeforeDidMount() {
    this.focusSoon(this.codeField);
    this.requstCodeByMobile();
  }

  private requstCodeByMobile = () => {
    if (!this.smsParams || !this.phoneNumber) return;
    const report = (text: string) => {
      this.toast(text);
      this.codeField.current?.focus();
    };
    this.props.requstCodeByMobileActionStart(
      this.smsParams,
      () => {
        this.setState({ isCodeSent: true });
        report('短信发送成功');
      },
      message => report(message || '发送验证码失败，请重试'),
    );
  };
}

const styles = StyleSheet.create({
  hint: { paddingHorizontal: 15, paddingTop: 5, paddingBottom: 15, fontSize: 14, color: ColorInfo.gray6 },
});
