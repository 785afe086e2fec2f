import { UrlUtil } from '@/config/UrlUtil';
import type { RootNavigation, RootTarget } from '@/navigation/rootParams';
import { currentStore } from '@/store/currentStore';
import { selectIsLoggedIn, selectLoginRoute } from '@/store/selectors';

export const accountWebPage = (path: string, title: string): RootTarget => ({
  routeName: 'WebViewPage',
  params: { url: `${UrlUtil.getAppBaseUrl()}${path}`, title, showNavBar: true },
});

/** A guest gets the login instead, and returns to the calling page after it. */
export const openForMember = (navigation: RootNavigation, { routeName, params }: RootTarget) => {
  const state = currentStore().getState();
  if (selectIsLoggedIn(state)) navigation.open({ routeName, params: { ...params, needLogin: true } });
  else navigation.navigate(selectLoginRoute(state));
};
