import type { RootNavigation } from '@/navigation/rootParams';

/** A web page in a tab opens others above the tabs, and goes back within them. */
export const aroundTab = (tabNavigation: RootNavigation, screenProps: unknown) => ({
  navigation: (screenProps as { navigation?: RootNavigation } | undefined)?.navigation ?? tabNavigation,
  headerNavigation: tabNavigation,
});
