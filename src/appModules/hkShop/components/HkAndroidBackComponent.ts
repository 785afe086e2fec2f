import { AndroidBackComponent } from '@/components/screen/AndroidBackComponent';
import { goBackOrLeave } from '@/components/screen/goBackOrLeave';
import type { CommonParams } from '@/navigation/types';
import type { FromSplash, HKNavigation } from '../hkParams';

interface PageProps {
  navigation: HKNavigation;
  params?: CommonParams & FromSplash;
  screenProps?: unknown;
}

/** A page of the shop that honours `isFromSplash`, and goes back within its stack even with `isHomeNavigation`. */
export class HkAndroidBackComponent<
  Props extends PageProps = PageProps,
  State = object,
> extends AndroidBackComponent<Props, State> {
  override onBack(): void {
    const { navigation, params, screenProps } = this.props;
    if (params?.isFromSplash) navigation.replace('HKIndexTabContain');
    else goBackOrLeave({ navigation, screenProps });
  }
}
