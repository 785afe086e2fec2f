import { outerNavigations, Screen, type ScreenProps } from './Screen';

/** The base of the main app's screens. */
export class BasePage<Props extends ScreenProps = ScreenProps, State = object> extends Screen<Props, State> {
  /** Returns true when it closed something; otherwise the system handles the press. */
  onAndroidBack(): boolean {
    const { hkNavigation, homeNavigation } = outerNavigations(this.props.screenProps);
    return [this.props.navigation, hkNavigation, homeNavigation].some(stack => stack?.goBack());
  }

  protected override handleBackButton() {
    return this.onAndroidBack();
  }
}
