import { UrlUtil } from '@/config/UrlUtil';
import { DeviceEvents } from '@/constants/events';
import { currentStore } from '@/store/currentStore';
import { selectIsLoggedIn, selectLoginRoute } from '@/store/selectors';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { eventBus } from '@/utils/eventBus';
import { JumpInterceptor } from './JumpInterceptor';
import type { JumpTarget } from './linkRules';
import { type ClickTrace, NavigationUtil } from './NavigationUtil';
import type { RootNavigation, RootParams, RootRoute } from './rootParams';
import type { CommonParams, Params, Target } from './types';

/** Opens a root route; the route's params are required when it has required ones. */
export type CustomNavigate = <Name extends RootRoute>(
  routeName: Name,
  ...args: object extends RootParams[Name]
    ? [params?: RootParams[Name] & CommonParams, trace?: ClickTrace]
    : [params: RootParams[Name] & CommonParams, trace?: ClickTrace]
) => void;

interface LinkOptions {
  /** The web page's title, when no link rule matches. */
  title?: string;
  /** Put in front of a link that is only a path. Defaults to the shop's web host. */
  baseUrl?: string;
  trace?: ClickTrace;
}

export type PageNavigator = ReturnType<typeof pageNavigator>;
/** For parts that only open pages, and that a sub-app shows too. */
export type PageOpener = Pick<PageNavigator, 'navigate' | 'open'>;

/**
 * How a screen and its parts open root routes: with the screen's analytics tag, and after a login where one is
 * needed. Nothing here is guarded against double taps; `Button` does that. The caller's params are never changed.
 */
export const pageNavigator = (navigation: RootNavigation, pageCodeTag: string, parentPageCodeTag = '') => {
  const isLoggedIn = () => selectIsLoggedIn(currentStore().getState());

  /** For route names that come from a server; an unknown one opens nothing. */
  const open = ({ routeName, params }: Target, trace?: ClickTrace) => {
    const given = params as Params | null | undefined;
    NavigationUtil.customNavigateUtil(
      navigation,
      routeName,
      given?.needLogin ? { ...given, loginState: isLoggedIn() } : given,
      {
        ...trace,
        traceRoute: `${parentPageCodeTag}${pageCodeTag}${trace?.traceRoute ?? ''}`,
        pageCodeTag,
        parentPageCodeTag,
      },
    );
  };

  const navigate: CustomNavigate = (routeName, ...[params, trace]) => open({ routeName, params }, trace);

  /** Opens the screen that a link or a server record belongs to; any other link opens as a web page. */
  const openLink = async (link: JumpTarget | string | null | undefined, options: LinkOptions = {}) => {
    const { title = '', baseUrl = UrlUtil.getAppBaseUrl(), trace } = options;
    const target = typeof link === 'string' ? { Url: link } : { ...link };
    try {
      await JumpInterceptor.doJumpInterceptor(target, navigation);
    } catch {
      const { Url } = target;
      if (ExtraUtil.isNullStr(Url)) return;
      const url = ExtraUtil.isHttpStartUrl(Url) ? Url : `${baseUrl}${Url}`;
      navigate('WebViewPage', { url, title, showNavBar: true }, trace);
    }
  };

  /** Runs `next` now for a member, and for a guest once they have logged in. */
  const requireLogin = (next: () => void) => {
    if (isLoggedIn()) return next();
    navigation.navigate(selectLoginRoute(currentStore().getState()), { paramCallBackSuccessFn: next });
  };

  /** Reports a tap that opens no page. */
  const track = ({ traceRoute = '', remark, location }: ClickTrace) =>
    eventBus.emit(DeviceEvents.AppMessageClick, {
      remark,
      location,
      traceRoute: `${parentPageCodeTag}${pageCodeTag}${traceRoute}`,
    });

  return { navigate, open, openLink, requireLogin, track };
};
