import { Component } from 'react';
import { onBackButton } from '@/platform/backButton';
import { osIsAndroid } from '@/platform/os';
import { type EventListener, type EventName, eventBus } from '@/utils/eventBus';

interface ScreenNavigation {
  goBack(): boolean;
  close(): boolean;
  isClosed?(): boolean;
  isFocused(): boolean;
  addListener(event: 'focus' | 'blur', listener: () => void): () => void;
}

export interface ScreenProps {
  navigation?: ScreenNavigation;
  /** May hold the navigations around the screen's own; see `outerNavigations`. */
  screenProps?: unknown;
}

/** What a sub-app's stack passes to its screens, so that they can leave it. */
export const outerNavigations = (screenProps: unknown) =>
  (screenProps ?? {}) as { hkNavigation?: ScreenNavigation; homeNavigation?: ScreenNavigation };

// The lifecycle methods return this text, so that an override which forgets `super` doesn't compile and shows it.
const hooksOnly = 'Override the doSomeThingBefore… hooks instead';

/**
 * The base of `BasePage` and `AndroidBackComponent`. Screens override the three hooks instead of React's
 * lifecycle methods. Listeners and timers started through this class are released on unmount.
 */
export abstract class Screen<Props extends ScreenProps, State> extends Component<Props, State> {
  mounted = false;
  private readonly cleanups = new Set<() => void>();

  /** Runs once before the first render. Don't dispatch here. */
  doSomeThingBeforeWillMount() {}
  /** Runs once after mounting. */
  doSomeThingBeforeDidMount() {}
  doSomeThingBeforeWillUnmount() {}

  /** Returns true when the press is handled. */
  protected abstract handleBackButton(): boolean;

  /** Releases a subscription on unmount. Returns a function that releases it sooner. */
  protected keep(subscription: (() => void) | { remove(): void }) {
    const release = () => {
      if (!this.cleanups.delete(release)) return;
      if (typeof subscription === 'function') subscription();
      else subscription.remove();
    };
    this.cleanups.add(release);
    return release;
  }

  protected listen<Name extends EventName>(event: Name, listener: EventListener<Name>) {
    return this.keep(eventBus.on(event, listener));
  }

  /** Also fires when the screen first shows. */
  protected onFocus(listener: () => void) {
    if (this.props.navigation) this.keep(this.props.navigation.addListener('focus', listener));
  }

  protected onBlur(listener: () => void) {
    if (this.props.navigation) this.keep(this.props.navigation.addListener('blur', listener));
  }

  /** A timeout that never fires after unmount. Returns its cancel function. */
  protected after(delayMs: number, callback: () => void) {
    const timer = setTimeout(() => {
      cancel();
      if (this.mounted) callback();
    }, delayMs);
    const cancel = this.keep(() => clearTimeout(timer));
    return cancel;
  }

  /** Wraps a request's callback, so that a response after unmount shows no toast and opens no page. */
  protected whileMounted<Args extends unknown[]>(callback: (...args: Args) => void) {
    return (...args: Args) => {
      if (this.mounted) callback(...args);
    };
  }

  // The newest listener gets the back button first. Children mount before their parent, so subscribing in
  // componentDidMount would put a screen ahead of the screens nested in it.
  override UNSAFE_componentWillMount(): typeof hooksOnly {
    this.doSomeThingBeforeWillMount();
    if (osIsAndroid) this.keep(onBackButton(() => this.isOnTop() && this.handleBackButton()));
    return hooksOnly;
  }

  override componentDidMount(): typeof hooksOnly {
    this.mounted = true;
    this.doSomeThingBeforeDidMount();
    return hooksOnly;
  }

  override componentWillUnmount(): typeof hooksOnly {
    this.mounted = false;
    this.doSomeThingBeforeWillUnmount();
    for (const release of [...this.cleanups]) release();
    return hooksOnly;
  }

  // A covered screen stays mounted, and the one above it may not listen at all.
  private isOnTop() {
    return this.mounted && this.props.navigation?.isFocused() !== false;
  }
}
