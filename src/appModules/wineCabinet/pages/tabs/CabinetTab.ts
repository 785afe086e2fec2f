import type { FlashListRef } from '@shopify/flash-list';
import { AndroidBackComponent } from '@/components/screen/AndroidBackComponent';
import type { SubAppScreenProps } from '@/components/screen/createSubAppStack';
import { isBrowser } from '@/platform/os';
import { EventNames } from '../../constants/events';
import type { CabinetNavigation, CabinetParams } from '../../params';

export const TabIndex = { WINES: 0, CHOOSE_WINES: 1, RECORDS: 3, FAVOURITES: 4 } as const;

export interface CabinetTabProps {
  navigation: CabinetNavigation;
  params: CabinetParams['IndexTabContain'] & { isHomeNavigation?: boolean };
  /** `navigation` is missing when the page stands alone in the stack. */
  screenProps: SubAppScreenProps & { navigation?: CabinetNavigation };
}

/** The base of a cabinet's tabs. On each of them the back button returns to the cabinet list. */
export class CabinetTab<Props extends CabinetTabProps, State = object> extends AndroidBackComponent<
  Props,
  State
> {
  protected readonly isTab = !!this.props.screenProps.navigation;

  override onBack() {
    const { navigation: stack, homeNavigation } = this.props.screenProps;
    if (!stack) return super.onBack();
    stack.popToTop();
    // The tabs were the stack's first page.
    if (stack.isFocused()) homeNavigation.popToTop();
  }

  /** Scrolls by half a point whenever the tab comes into view, so that a list that was hidden draws its rows again. */
  protected redrawWhenShown(
    index: number,
    list: () =>
      | Pick<FlashListRef<unknown>, 'scrollToOffset' | 'getAbsoluteLastScrollOffset'>
      | null
      | undefined,
  ) {
    // A browser keeps the rows of a hidden list, and a list that isn't at its top can't be pulled to refresh there.
    if (isBrowser) return;
    this.listen(EventNames.WineCabinetTabChangeRender, ({ tabIndex }) => {
      const shown = tabIndex === index && list();
      if (shown) shown.scrollToOffset({ offset: shown.getAbsoluteLastScrollOffset() + 0.5, animated: true });
    });
  }
}
