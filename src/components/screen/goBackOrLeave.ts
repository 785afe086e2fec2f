import type { CommonParams } from '@/navigation/types';
import { outerNavigations, type ScreenProps } from './Screen';

/** Closes a page. From a nested stack's first page, or one opened from outside, it leaves that stack. */
export const goBackOrLeave = ({
  navigation,
  params,
  screenProps,
}: ScreenProps & { params?: CommonParams }) => {
  // A page below may have closed this one already, which is no reason to leave the stack.
  if (navigation?.isClosed?.()) return false;
  const { hkNavigation, homeNavigation } = outerNavigations(screenProps);
  if (params?.isHomeNavigation && homeNavigation) return homeNavigation.close();
  return navigation?.goBack() || [hkNavigation, homeNavigation].some(stack => stack?.close());
};
