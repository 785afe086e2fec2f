import { DeviceEvents } from '@/constants/events';
import { eventBus } from '@/utils/eventBus';
import { JumpInterceptor } from './JumpInterceptor';
import type { RootNavigation } from './rootParams';
import type { CommonParams, Params, Target } from './types';

/** The analytics data of a tap. */
export interface ClickTrace {
  location?: string | number;
  traceRoute?: string;
  remark?: string;
  /** The tag of the page that was tapped, ending in "/". */
  pageCodeTag?: string;
  /** The tags of the pages that led to it. */
  parentPageCodeTag?: string;
}

/** Params that carry whole lists; analytics don't need them. */
const bulkyParams = ['fastDeliveryShop'];
const withoutBulkyParams = (key: string, value: unknown) => (bulkyParams.includes(key) ? undefined : value);

export const NavigationUtil = {
  /** Resets the stack to that one page. */
  reset: (navigation: RootNavigation, target: Target) => navigation.reset([target]),

  /** Resets the stack to the tabs with that page on top. */
  directAndReset: (navigation: RootNavigation, target: Target) =>
    navigation.reset([{ routeName: 'AppMainTabContainer' }, target]),

  replaceWithAnim: (navigation: RootNavigation, target: Target, immediate = false) =>
    navigation.open(target, immediate ? 'replaceAtOnce' : 'replace'),

  /** Reports the tap and opens the route, after a login if it needs one. Screens call it through `pageNavigator`. */
  customNavigateUtil(
    navigation: RootNavigation,
    pageName: string,
    params?: (Params & CommonParams) | null,
    trace: ClickTrace = {},
  ) {
    const { location = '', traceRoute = '', remark = '', pageCodeTag, parentPageCodeTag = '' } = trace;
    const query = params ? `?params=${JSON.stringify(params, withoutBulkyParams)}` : '';
    eventBus.emit(DeviceEvents.AppMessageClick, {
      location,
      traceRoute: `${traceRoute}${pageName}${query}`,
      remark,
    });
    const own = pageCodeTag
      ? { ...params, parentPageCodeTag: `${parentPageCodeTag}${pageCodeTag}` }
      : (params ?? undefined);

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
