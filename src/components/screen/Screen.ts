import { Component } from 'react';
import { onBackButton } from '@/platform/backButton';
import { osIsAndroid } from '@/platform/os';

interface Closable {
  goBack(): boolean;
  isFocused(): boolean;
}

export interface PageLike {
  navigation?: Closable;
  /** May hold the navigations around the page's own; see `outerNavigations`. */
  screenProps?: unknown;
}

/** What a sub-app's stack hands to its pages, so that they can leave it. */
export const outerNavigations = (screenProps: unknown) =>
  (screenProps ?? {}) as { hkNavigation?: Closable; homeNavigation?: Closable };

/** A screen that knows whether it is still there and hears Android's back button. */
export abstract class Screen<Props extends PageLike, State> extends Component<Props, State> {
  /** Ask it before changing the state with something that took its time. */
  mounted = false;
  private backEventListener?: { remove(): void };

  /** True when the press is handled. */
  protected abstract pressBack(): boolean;

  // Before the first render: a page inside another one is newer to the button than the one around it.
  override UNSAFE_componentWillMount() {
    if (osIsAndroid) this.backEventListener = onBackButton(() => this.isOnTop() && this.pressBack());
  }

  override componentDidMount() {
    this.mounted = true;
  }

  override componentWillUnmount() {
    this.mounted = false;
    this.backEventListener?.remove();
  }

  // A covered page stays mounted, and the page above it may not listen at all.
  private isOnTop() {
    return this.mounted && this.props.navigation?.isFocused() !== false;
  }
}
