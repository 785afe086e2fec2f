import { outerNavigations, type PageLike, Screen } from './Screen';

/** The base of the main app's screens, which do their work in its hooks. */
export class BasePage<Props extends PageLike = PageLike, State = object> extends Screen<Props, State> {
  /** Runs once before the first render. */
  doSomeThingBeforeWillMount() {}
  /** Runs once after mounting. */
  doSomeThingBeforeDidMount() {}
  doSomeThingBeforeWillUnmount() {}

  /** True when it closed something; otherwise the system does what it does by itself. */
  onAndroidBack(): boolean {
    const { hkNavigation, homeNavigation } = outerNavigations(this.props.screenProps);
    return [this.props.navigation, hkNavigation, homeNavigation].some(stack => stack?.goBack());
  }

  protected override pressBack() {
    return this.onAndroidBack();
  }

  override UNSAFE_componentWillMount() {
    this.doSomeThingBeforeWillMount();
    super.UNSAFE_componentWillMount();
  }

  override componentDidMount() {
    super.componentDidMount();
    this.doSomeThingBeforeDidMount();
  }

  override componentWillUnmount() {
    this.mounted = false;
    this.doSomeThingBeforeWillUnmount();
    super.componentWillUnmount();
  }
}
