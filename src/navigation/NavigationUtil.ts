import { DeviceEvents } from '@/constants/events';
import { eventBus } from '@/utils/eventBus';
import { JumpInterceptor } from './JumpInterceptor';
import type { RootNavigation } from './rootParams';
import type { CommonParams, Params, Target } from './types';

/** What analytics learn of a tap. */
export interface ClickTrace {
  location?: string | number;
  traceRoute?: string;
  remark?: string;
  /** The tag of the page that was tapped, ending in "/". */
  pageCodeTag?: string;
  /** The tags of the pages that led to it. */
  parentPageCodeTag?: string;
}

/** How a page lets its parts open something; it puts its own tag in front of their trace. */
export type CustomNavigate = (routeName: string, params?: Params, trace?: ClickTrace) => void;

export const NavigationUtil = {
  /** Leaves that one page. */
  reset: (navigation: RootNavigation, target: Target) => navigation.reset([target]),

  /** Leaves the tabs and that page above them. */
  directAndReset: (navigation: RootNavigation, target: Target) =>
    navigation.reset([{ routeName: 'AppMainTabContainer' }, target]),

  replaceWithAnim: (navigation: RootNavigation, target: Target, immediate = false) =>
    navigation.open(target, immediate ? 'replaceAtOnce' : 'replace'),

  /**
   * Opens a destination that a server or a widget names: after the login, when it asks for one. The
   * parameters are the caller's own record, and the page's analytics tag is written into it.
   */
  customNavigateUtil(
    navigation: RootNavigation,
    pageName: string,
    params?: (Params & CommonParams) | null,
    trace: ClickTrace = {},
  ) {
    const { location = '', traceRoute = '', remark = '', pageCodeTag, parentPageCodeTag = '' } = trace;
    const asked = params ? `?params=${JSON.stringify(params)}` : '';
    eventBus.emit(DeviceEvents.AppMessageClick, {
      location,
      traceRoute: `${traceRoute}${pageName}${asked}`,
      remark,
    });
    const own = params ?? (pageCodeTag ? {} : undefined);
    if (own && pageCodeTag) own.parentPageCodeTag = `${parentPageCodeTag}${pageCodeTag}`;

    if (own?.needLogin && !own.loginState) {
      navigation.open({
        routeName: 'OneKeyLogin',
        params: own.noDirectEnter ? undefined : { pageName, params: own },
      });
      return;
    }
    JumpInterceptor.doJumpInterceptor({ PageName: pageName, PageParams: own }, navigation).catch(() => {});
  },
};
