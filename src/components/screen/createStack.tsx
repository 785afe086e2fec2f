import { type NavigationProp, type ParamListBase, StackActions } from '@react-navigation/native';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import {
  type ComponentType,
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useMemo,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { browserStyle } from '@/components/ui/browserStyle';
import type { ContainParams } from '@/navigation/rootParams';
import type { CommonParams, PageNavigation, PageProps, Params, Target } from '@/navigation/types';
import { withoutFakeCallbacks } from '@/navigation/withoutFakeCallbacks';
import { isBrowser, osIsIos } from '@/platform/os';
import { hideSplash } from '@/platform/splash';
import { recoverFromCrash } from '@/store/crashRecovery';
import { Colors } from '@/theme/colors';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { reportChunkError } from '@/utils/reportChunkError';
import { ErrorBoundary } from './ErrorBoundary';
import { focusEventsOf } from './focusEvents';
import { goBackOrLeave } from './goBackOrLeave';
import { BackContext, PageContext, useIsFocused } from './PageContext';

export type Chunks<Routes, ScreenProps = unknown> = {
  [Name in keyof Routes]: () => Promise<{ default: ComponentType<PageProps<Routes, Name, ScreenProps>> }>;
};

/** A page that holds a stack of its own loads that stack's first page with a static `preload`. */
interface Preloading {
  preload?: (params?: object) => Promise<boolean>;
}

export interface StackRules<Routes> {
  /** Routes that an iPhone's back swipe doesn't close. */
  gestureOff?: (keyof Routes)[];
  /** Routes that appear and leave without a slide. */
  still?: (keyof Routes)[];
  /** Opening one of these again returns to it, unless the call names a page inside it (`initialRouteName`). */
  single?: (keyof Routes)[];
}

/**
 * A stack whose pages are imported on first use. A page is pushed only after its chunk has loaded, so that
 * it slides in complete and gets its first focus event.
 */
export function createStack<Routes extends object, ScreenProps = unknown>(
  chunks: Chunks<Routes, ScreenProps>,
  { gestureOff = [], still = [], single = [] }: StackRules<Routes> = {},
) {
  type Name = keyof Routes & string;
  const { Navigator, Screen } = createStackNavigator();
  const ScreenPropsContext = createContext<ScreenProps | undefined>(undefined);
  // biome-ignore lint/suspicious/noExplicitAny: each page is checked against its own parameters in `chunks`.
  const ready: Record<string, ComponentType<any> & Preloading> = {};
  const loading = new Map<Name, Promise<boolean>>();
  const opening = new Set<string>();
  /** Opening one of these again is its retry. */
  const crashed = new Set<string>();
  let previousLoad: Promise<unknown> | undefined;

  const load = async (name: Name, params?: object): Promise<boolean> => {
    if (crashed.delete(name)) recoverFromCrash();
    const chunk = loading.get(name) ?? loadChunk(name);
    loading.set(name, chunk);
    return (await chunk) && (ready[name]!.preload?.(params) ?? true);
  };

  const loadChunk = async (name: Name) => {
    if (!Object.hasOwn(chunks, name)) return false;
    try {
      ready[name] = (await chunks[name]()).default;
      return true;
    } catch (error) {
      // The next opening tries again.
      loading.delete(name);
      reportChunkError(error);
      return false;
    }
  };

  /** Pages opened in the same tick are pushed in that order, whichever chunk loads first. */
  const loadInOrder = async (name: Name, params?: object) => {
    const loaded = Promise.all([load(name, params), previousLoad]);
    previousLoad = loaded;
    setTimeout(() => {
      previousLoad = undefined;
    });
    return (await loaded)[0];
  };

  const navigationOf = (
    stack: NavigationProp<ParamListBase>,
    key: string,
    routeName: string,
    addListener: PageNavigation<Routes>['addListener'],
  ): PageNavigation<Routes> => {
    const state = () => stack.getState();
    // Without an explicit source the library closes pages counted from this one instead of from the top.
    const send = (action: { type: string }) =>
      stack.dispatch({ source: undefined, ...action, target: state().key });
    const position = () => state().routes.findIndex(route => route.key === key);

    const close = () => {
      if (position() <= 0) return false;
      send({ ...StackActions.pop(), source: key } as { type: string });
      return true;
    };

    const open = async (
      { routeName: name, params }: Target,
      how: 'push' | 'replace' | 'replaceAtOnce' = 'push',
    ) => {
      // Repeated taps while the chunk loads open the page once.
      const namesInnerPage =
        single.includes(name as Name) && !!(params as ContainParams | undefined)?.initialRouteName;
      const request = namesInnerPage ? name + JSON.stringify(params) : name;
      if (opening.has(request)) return;
      opening.add(request);
      const isLoaded = await loadInOrder(name as Name, params);
      opening.delete(request);
      // Ignore a second replace(): this page is already off the stack.
      if (!isLoaded || (how !== 'push' && position() < 0)) return;
      const openAt = state().routes.findLastIndex(route => route.name === name);
      // A `single` page may still replace itself.
      const renewed = how !== 'push' && openAt === position();
      if (single.includes(name as Name) && openAt >= 0 && !renewed && !namesInnerPage) {
        // Returning to it would also close what has opened above this page.
        if (how !== 'push' && position() < state().routes.length - 1) close();
        else if (openAt < state().routes.length - 1)
          send(StackActions.pop(state().routes.length - 1 - openAt));
        return;
      }
      if (how === 'push') return send(StackActions.push(name, params));
      const atOnce = how === 'replaceAtOnce' && { transitionSpec: { duration: 0 } };
      send({ ...StackActions.replace(name, { ...params, ...atOnce }), source: key } as { type: string });
    };

    return {
      routeName,
      open,
      navigate: (name, ...[params]) => void open({ routeName: name as string, params }),
      replace: (name, ...[params]) => void open({ routeName: name as string, params }, 'replace'),
      goBack() {
        const at = position();
        if (at <= 0) return false;
        send(StackActions.pop(state().routes.length - at));
        return true;
      },
      close,
      isClosed: () => position() < 0,
      pop: (count = 1) => send(StackActions.pop(count)),
      popToTop: () => send(StackActions.popToTop()),
      async reset(targets) {
        const loaded = await Promise.all(
          targets.map(target => load(target.routeName as Name, target.params)),
        );
        if (!loaded.every(Boolean)) return;
        const routes = targets.map(target => ({ name: target.routeName, params: target.params }));
        stack.reset({ index: routes.length - 1, routes });
      },
      setParams: params => stack.setParams(params as Params),
      isFocused: () => stack.isFocused(),
      addListener,
    };
  };

  const Page = ({ navigation, route }: { navigation: NavigationProp<ParamListBase>; route: PageRoute }) => {
    const events = useMemo(() => focusEventsOf(navigation), [navigation]);
    useEffect(() => events.start(), [events]);
    const own = useMemo(
      () => navigationOf(navigation, route.key, route.name, events.addListener),
      [navigation, route.key, route.name, events],
    );
    const params = useMemo(() => withoutFakeCallbacks(route.params), [route.params]);
    const screenProps = useContext(ScreenPropsContext);
    const Component = ready[route.name]!;
    const props = { navigation: own, params, screenProps };
    const goBack = () => goBackOrLeave(props);
    const isFirst = navigation.getState().routes[0]?.key === route.key;
    const closeOnError = () => {
      crashed.add(route.name);
      // The app's first page can't close, and the launch screen would cover its retry button.
      if (isFirst) hideSplash();
      NoticeUtil.showToast({ text: '页面打开失败' });
      goBack();
    };
    return (
      <PageContext value={own}>
        {osIsIos && isGestureOff(route.name) && <OuterGesturesOff navigation={navigation} />}
        <PageView name={route.name} isFirst={isFirst}>
          <ErrorBoundary onError={closeOnError} canRetry={isFirst}>
            <BackContext value={goBack}>
              <Component {...props} />
            </BackContext>
          </ErrorBoundary>
        </PageView>
      </PageContext>
    );
  };

  const isGestureOff = (name: string) => gestureOff.includes(name as Name);

  const optionsOf = ({ route }: { route: PageRoute }): StackNavigationOptions => {
    const duration = (route.params as CommonParams | undefined)?.transitionSpec?.duration;
    const timing = { animation: 'timing', config: { duration } } as const;
    return {
      // Android's own back gesture asks the page first.
      gestureEnabled: osIsIos && !isGestureOff(route.name),
      animation: still.includes(route.name as Name) ? 'none' : 'slide_from_right',
      // Below a page without a slide a detached page loses its height on phones too.
      ...(still.includes(route.name as Name) && { detachPreviousScreen: false }),
      ...(duration !== undefined && { transitionSpec: { open: timing, close: { ...timing, config: {} } } }),
    };
  };

  const Stack = ({
    first,
    firstParams,
    screenProps,
  }: {
    first: Name;
    firstParams?: object;
    screenProps?: ScreenProps;
  }) => (
    <ScreenPropsContext value={screenProps}>
      <Navigator
        initialRouteName={first}
        screenOptions={screenOptions}
        // A screen's `initialParams` would also be merged into every later page of the same route.
        UNSTABLE_router={router => ({
          getInitialState(options) {
            const state = router.getInitialState(options);
            return { ...state, routes: [{ ...state.routes[0]!, params: firstParams }] };
          },
        })}
      >
        {Object.keys(chunks).map(name => (
          <Screen key={name} name={name} component={Page} options={optionsOf} />
        ))}
      </Navigator>
    </ScreenPropsContext>
  );

  return { Stack, load, isLoaded: (name: Name) => name in ready };
}

/** Without this, the card of a page around the stack takes the swipe and closes the whole stack. */
const OuterGesturesOff = ({ navigation }: { navigation: NavigationProp<ParamListBase> }) => {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    const setOuterGestures = (gestureEnabled: boolean) => {
      for (let outer = navigation.getParent(); outer; outer = outer.getParent())
        outer.setOptions({ gestureEnabled });
    };
    setOuterGestures(false);
    return () => setOuterGestures(true);
  }, [navigation, isFocused]);
  return null;
};

const DOUBLE_TAP_MS = 300;

/**
 * Blocks taps while a page slides in: the second tap of a double tap would press whatever arrives under the
 * finger. In a browser it also hides the page while another covers it.
 */
const PageView = ({ name, isFirst, children }: { name: string; isFirst: boolean; children: ReactNode }) => {
  const [isReady, setIsReady] = useState(isFirst);
  useEffect(() => {
    const timer = setTimeout(() => setIsReady(true), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  const isCovered = useIsCovered();
  return (
    <View
      // Otherwise phones would move the page's views when `pointerEvents` changes: a field would lose the focus, an
      // Android dialog close, and an iPhone's camera stop.
      collapsable={false}
      style={[styles.page, isCovered && notDrawn]}
      // Set late, because tests press as soon as they find the page.
      testID={isReady ? `page:${name}` : 'arriving'}
      pointerEvents={isReady ? 'auto' : 'box-only'}
    >
      {children}
    </View>
  );
};

const LONGEST_SLIDE_MS = 1000;

/** True once another page has finished sliding over this one. */
const useIsCovered = () => {
  const isFocused = useIsFocused();
  const [hasSlideEnded, setHasSlideEnded] = useState(false);
  useEffect(() => {
    if (isFocused || !isBrowser) return setHasSlideEnded(false);
    const timer = setTimeout(() => setHasSlideEnded(true), LONGEST_SLIDE_MS);
    return () => clearTimeout(timer);
  }, [isFocused]);
  return hasSlideEnded && !isFocused;
};

// A browser would go on drawing a covered page in every frame. This keeps the page's layout and scroll offsets.
const notDrawn = browserStyle({ contentVisibility: 'hidden' });

const screenOptions: StackNavigationOptions = {
  headerShown: false,
  cardStyle: { flex: 1, backgroundColor: Colors.White },
  // In a browser a detached page has no height, and a list in it would render every row.
  detachPreviousScreen: !isBrowser,
};

interface PageRoute {
  key: string;
  name: string;
  params?: object;
}

const styles = StyleSheet.create({ page: { flex: 1 } });
