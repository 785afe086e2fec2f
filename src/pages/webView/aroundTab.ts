import type { RootNavigation } from '@/navigation/rootParams';

/** A web page in a tab opens others above the tabs, and goes back within them. */
export const aroundTab = (tabNavigation: RootNavigation, screenProps: unknown) => ({
  // The tabs hand it to their pages.
  navigation: (screenProps as { navigation?: RootNavigation } | undefined)?.navigation ?? tabNavigation,
  headerNavigation: tabNavigation,
});
