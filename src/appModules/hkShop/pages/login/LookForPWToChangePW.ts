import { connect } from 'react-redux';
import { keyboard } from '@/platform/keyboard';
import { eventBus } from '@/utils/eventBus';
import { checkPWStr, codeTypeToMobile, listener_EventEmitter } from '../../hkKitBarrel';
import type { HKPageProps } from '../../hkParams';
import { lookForPWByMobileActionStartCreate } from '../../store/login/actions';
import { requstCodeByMobileActionStartCreate } from '../../store/verifyCode/actions';
import { NewPasswordStep } from './NewPasswordStep';

const actions = {
  requstCodeByMobileActionStart: requstCodeByMobileActionStartCreate,
  lookForPWStart: lookForPWByMobileActionStartCreate,
};

class LookForPWToChangePW extends NewPasswordStep<HKPageProps<'LookForPWToChangePW'> & typeof actions> {
  protected readonly texts = {
    title: '修改密码',
    placeholder: '请输入新密码，至少六位',
    submit: '确 认 修 改',
  };
  protected readonly smsParams = {
    sign: this.props.params.modifyPasswordSign,
    codeType: codeTypeToMobile.findPassword,
  };

  protected submit() {
    const { msgCode, password } = this.state;
    if (!checkPWStr(password)) return this.toast('新密码中不可包含非常用字符和汉字', 1000);
    this.setState({ isBusy: true });
    keyboard.dismiss();
    this.props.lookForPWStart({
      params: { userName: this.phoneNumber, code: msgCode, pwd: password },
      callBack: this.whileMounted(({ operator, errorMsg }) => {
        this.setState({ isBusy: false, isDone: !!operator });
        if (!operator) return this.toast(errorMsg || '修改密码失败,请重试');
        this.toastThen('修改成功，请重新登录', () => {
          this.onBack();
          eventBus.emit(listener_EventEmitter.changePWSuccess);
        });
      }),
    });
  }
}

export default connect(null, actions)(LookForPWToChangePW);
