import type { CommonParams } from '@/navigation/types';
import { goBackOrLeave } from './goBackOrLeave';
import { Screen, type ScreenProps } from './Screen';

interface SubAppPage extends ScreenProps {
  params?: CommonParams;
}

/** The base of the sub-apps' screens. While one is on top, the back button never closes the app by itself. */
export class AndroidBackComponent<Props extends SubAppPage = SubAppPage, State = object> extends Screen<
  Props,
  State
> {
  /** What the back button does here. */
  onBack(): void {
    goBackOrLeave(this.props);
  }

  protected override handleBackButton() {
    this.onBack();
    return true;
  }
}
