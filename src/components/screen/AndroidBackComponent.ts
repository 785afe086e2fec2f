import type { CommonParams } from '@/navigation/types';
import { outerNavigations, Screen, type ScreenProps } from './Screen';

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
    const { navigation, params, screenProps } = this.props;
    const { homeNavigation } = outerNavigations(screenProps);
    if (params?.isHomeNavigation && homeNavigation) homeNavigation.goBack();
    else if (!navigation?.goBack()) homeNavigation?.goBack();
  }

  protected override handleBackButton() {
    this.onBack();
    return true;
  }
}
