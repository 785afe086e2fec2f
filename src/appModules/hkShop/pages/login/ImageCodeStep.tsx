/*
 * Base class for pages that check a phone number together with an image code. It fetches an image
 * on mount, supplies the next button, and offers registryChecking, which verifies the code and
 * then looks up the number. Subclasses draw the fields and decide what follows. The signature of
 * the current image and the checking state come from the store, the typed values from component
 * state.
 */
import { createRef } from 'react';
import { connect } from 'react-redux';
import type { TextInputHandle } from '@/components/ui/Text';
import { keyboard } from '@/platform/keyboard';
import type { RootState } from '@/store/selectors';
import { LoadDataStateCode, requstFailToastString } from '../../hkKitBarrel';
import { isSuccess } from '../../store/kit/replies';
import { isHadExistActionStartCreate } from '../../store/login/actions';
import { checkImageCodeStartAction, getImageCodeStartAction } from '../../store/verifyCode/actions';
import { FormPage, type FormPageProps } from '../form/FormPage';
import { SubmitButton } from '../form/formParts';

/**
 * codeSign is sent back together with the typed code. isChecking is derived from the store, so the
 * button unlocks when the slice leaves its loading state, with no flag to reset here.
 */
const mapState = ({ hkRootStore: { imageCodeStore } }: RootState) => ({
  codeSign: imageCodeStore.codeSign,
  isChecking: imageCodeStore.checkImageCodeState === LoadDataStateCode.LoadingData,
});
const actions = {
  getImageCodeStart: getImageCodeStartAction,
  checkImageCodeStart: checkImageCodeStartAction,
  isHadExistStart: isHadExistActionStartCreate,
};
/**
 * The props and the connector are exported together, so a subclass that requires these props can
 * be connected with the matching state and actions.
 */
export type ImageCodeStepProps = ReturnType<typeof mapState> & typeof actions;
export const connectImageCodeStep = connect(mapState, actions);

/**
 * The least a subclass's state must contain; the type parameter lets it add fields of its own.
 */
export interface ImageCodeStepState {
  phoneNumber: string;
  validateCode: string;
}

/** The first step of registration and of password recovery: a phone number and an image code. */
export abstract class ImageCodeStep<
  Props extends FormPageProps & ImageCodeStepProps,
  State extends ImageCodeStepState = ImageCodeStepState,
> extends FormPage<Props, State> {
  protected readonly phoneField = createRef<TextInputHandle>();

  /**
   * Called when the next button is pressed. This class does not start registryChecking itself, so
   * the implementation has to do so once its own checks have passed.
   */
  protected abstract onCheckMobilePhone(): void;

  /**
   * isAllowed lets a subclass add a condition of its own. It can only block the button further:
   * passing true does not lift the need for both fields or the wait during a check.
   */
  protected renderNextButton(isAllowed = true) {
    const { isChecking } = this.props;
    const { phoneNumber, validateCode } = this.state;
    return (
      <SubmitButton
        text={isChecking ? '正在验证...' : '下 一 步'}
        disabled={!phoneNumber || !validateCode || isChecking || !isAllowed}
        onPress={() => this.onCheckMobilePhone()}
      />
    );
  }

  /**
   * The image is requested straight away because a check needs the codeSign that belongs to it.
   */
  override doSomeThingBeforeDidMount() {
    this.focusSoon(this.phoneField);
    this.props.getImageCodeStart();
  }

  override doSomeThingBeforeWillUnmount() {
    keyboard.dismiss();
  }

  /** Verifies the image code, then asks whether the number has an account. `sign` authorises the SMS. */
  protected registryChecking(onChecked: (sign: string, isHadExist: boolean) => void) {
    // The props and fields are read once, before any reply. The lookup therefore uses the same
    // number that was verified, even if the field changes in between.
    const { codeSign, checkImageCodeStart, getImageCodeStart, isHadExistStart } = this.props;
    const { phoneNumber, validateCode } = this.state;
    // Runs only after a successful check. The new image and the account lookup are started one
    // after the other without waiting, so the lookup does not depend on the image arriving.
    const onVerified = (sign: string) => {
      // Each image code can be verified only once.
      getImageCodeStart();
      // onChecked runs only for a successful lookup, and a missing isHadExist reaches it as false.
      // A failed lookup ends with a toast, and since the image has been replaced by then, another
      // try needs the new code.
      isHadExistStart({
        params: phoneNumber,
        callBack: this.whileMounted(reply =>
          isSuccess(reply)
            ? onChecked(sign, !!reply.isHadExist)
            : this.toast(requstFailToastString.requstNetError),
        ),
      });
    };
    keyboard.dismiss();
    checkImageCodeStart(
      { code: validateCode, codeSign, phoneNumber },
      this.whileMounted(onVerified),
      message => this.toast(message),
    );
  }
}
