import { useState } from 'react';
import type { RootNavigation } from '@/navigation/rootParams';
import { type Chunks, createStack, type StackRules } from './createStack';

export interface SubAppScreenProps {
  /** The navigation of the sub-app's own route in the root stack. */
  homeNavigation: RootNavigation;
}

interface EntryParams {
  initialRouteName?: string | null;
  initialRouteParams?: object | null;
}

/**
 * A stack inside a page of another stack. It starts on the page that its params name; a missing or unknown
 * name opens `defaultRoute`. The container passes `preload` on, so that it slides in with its first page:
 *
 *     const { Stack, preload } = createSubAppStack<ShopRoutes>(shopRoutes, 'ShopHome');
 *
 *     export default class ShopContain extends Component<Props> {
 *       static preload = preload;
 *       render() {
 *         return <Stack params={this.props.params} screenProps={{ homeNavigation: this.props.navigation }} />;
 *       }
 *     }
 */
export function createSubAppStack<Routes extends object, ScreenProps = SubAppScreenProps>(
  chunks: Chunks<Routes, ScreenProps>,
  defaultRoute: keyof Routes & string,
  rules?: StackRules<Routes>,
) {
  const stack = createStack<Routes, ScreenProps>(chunks, rules);

  const firstPage = ({ initialRouteName, initialRouteParams }: EntryParams = {}) => {
    const name = initialRouteName || defaultRoute;
    // Params meant for an unknown route mean nothing to the default one.
    if (!Object.hasOwn(chunks, name)) return { name: defaultRoute };
    return { name: name as keyof Routes & string, params: initialRouteParams ?? undefined };
  };

  const preload = (entry?: EntryParams) => {
    const { name, params } = firstPage(entry);
    return stack.load(name, params);
  };

  /** Reads its props once: later params don't rebuild the open pages. */
  const Stack = (props: { params?: EntryParams; screenProps: ScreenProps }) =>
    useState(() => {
      const { name, params } = firstPage(props.params);
      if (!stack.isLoaded(name))
        throw new Error(`${name} isn't loaded: its container needs \`static preload\`.`);
      return <stack.Stack first={name} firstParams={params} screenProps={props.screenProps} />;
    })[0];

  return { Stack, preload };
}
