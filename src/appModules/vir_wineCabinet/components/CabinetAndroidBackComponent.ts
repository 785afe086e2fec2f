import { AndroidBackComponent } from '@/components/screen/AndroidBackComponent';
import { goBackOrLeave } from '@/components/screen/goBackOrLeave';
import type { ScreenProps } from '@/components/screen/Screen';

/** The base of the general cabinet's pages. Only the first page leaves the stack, whatever its params say. */
export class CabinetAndroidBackComponent<
  Props extends ScreenProps,
  State = object,
> extends AndroidBackComponent<Props, State> {
  override onBack() {
    const { navigation, screenProps } = this.props;
    goBackOrLeave({ navigation, screenProps });
  }

  /** `onBack` as a handler. */
  protected readonly goBack = () => this.onBack();
}
