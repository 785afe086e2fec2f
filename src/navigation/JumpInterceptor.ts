import { UrlUtil } from '@/config/UrlUtil';
import { linking } from '@/platform/linking';
import { leavingApp } from '@/utils/device/leavingApp';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { recordOf } from '@/utils/recordOf';
import { type JumpResolution, type JumpTarget, type LinkAction, linkRules } from './linkRules';
import { nativeHKPushNavigate } from './nativeHKPushNavigate';
import type { RootNavigation } from './rootParams';

const NOT_TAKEN = '不拦截';

const actions: Record<LinkAction, (link: string, navigation?: RootNavigation) => void> = {
  nothing() {},
  openBrowser(link) {
    leavingApp();
    linking.openURL(link).catch(console.error);
  },
  openHKShop: (link, navigation) => nativeHKPushNavigate({ LinkURL: link }, false, navigation),
  openMiniProgram: link => weChatLinks().then(links => links.openMiniProgram(link), console.error),
  shareMiniProgram: link => weChatLinks().then(links => links.shareMiniProgram(link), console.error),
};

const weChatLinks = () => import('./weChatLinks');

/**
 * Opens the page of the app that a target names or its link belongs to. It rejects with "不拦截" when there
 * is none: the caller then shows the link as a web page, or gives up. With `resolveOnly` it answers the
 * page of a link in place of opening it; a page named outright is opened all the same. The target is the
 * caller's own record, and its address is completed in place.
 */
async function doJumpInterceptor(
  target?: JumpTarget | null,
  navigation?: RootNavigation,
  resolveOnly = false,
  useReplace = false,
): Promise<JumpResolution | undefined> {
  const open = (routeName: string, params?: object) =>
    navigation?.open({ routeName, params }, useReplace ? 'replace' : 'push');

  if (!target) return undefined;
  const { PageName } = target;
  const params = PageName ? recordOf(target.PageParams) : undefined;
  if (PageName && PageName !== 'WebViewPage') {
    open(PageName, params);
    return undefined;
  }
  if (PageName) {
    if (!params) return undefined;
    target.Url = params['url'] as string | undefined;
  }
  const link = target.Url;
  if (!link) throw NOT_TAKEN;

  for (const rule of linkRules) {
    const found = rule(link, target);
    if (!found) continue;
    if (found.action) {
      actions[found.action](link, navigation);
      return resolveOnly && found.action === 'openHKShop' ? {} : undefined;
    }
    if (resolveOnly)
      return { pageName: found.pageName, pageParams: found.resolvedParams ?? found.pageParams };
    open(found.pageName, found.pageParams);
    return undefined;
  }

  if (!PageName || !params) throw NOT_TAKEN;
  if (!ExtraUtil.isHttpStartUrl(link)) params['url'] = `${UrlUtil.getAppBaseUrl()}${link}`;
  open(PageName, params);
  return undefined;
}

export const JumpInterceptor = { doJumpInterceptor };
