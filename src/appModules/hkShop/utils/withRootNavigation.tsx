import { type ComponentType, useMemo } from 'react';
import type { SubAppScreenProps } from '@/components/screen/createSubAppStack';
import type { RootNavigation } from '@/navigation/rootParams';
import type { HKNavigation } from '../hkParams';

interface Props<Params> {
  navigation: HKNavigation;
  params: Params;
  screenProps: SubAppScreenProps;
}

/**
 * Fits a web page of the main app into the shop. Its links name root routes, some of which mean another screen
 * here, so it opens pages on the root stack and closes itself in the shop's.
 */
export const withRootNavigation = <Params,>(
  Page: ComponentType<{ navigation: RootNavigation; params: Params; screenProps: unknown }>,
) => ({
  default: ({ navigation, params, screenProps: { homeNavigation } }: Props<Params>) => {
    const bridged = useMemo(() => bridge(navigation, homeNavigation), [navigation, homeNavigation]);
    return <Page navigation={bridged} params={params} screenProps={undefined} />;
  },
});

const bridge = (own: HKNavigation, root: RootNavigation): RootNavigation => {
  // Replacing on the root stack closes the whole shop, which is right only for its first page.
  const open: RootNavigation['open'] = (target, how = 'push') =>
    root.open(target, how === 'push' || own.goBack() ? 'push' : how);
  return {
    ...root,
    routeName: own.routeName,
    isFocused: own.isFocused,
    addListener: own.addListener,
    setParams: own.setParams,
    goBack: () => own.goBack() || root.goBack(),
    close: () => own.close() || root.close(),
    open,
    replace: (routeName, ...[params]) => open({ routeName, params }, 'replace'),
  };
};
