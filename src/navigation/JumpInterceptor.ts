import { UrlUtil } from '@/config/UrlUtil';
import { linking } from '@/platform/linking';
import { reportError } from '@/platform/reportError';
import { leavingApp } from '@/utils/device/leavingApp';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { recordOf } from '@/utils/recordOf';
import { type JumpResolution, type JumpTarget, type LinkAction, linkRules } from './linkRules';
import { hasHKPage, nativeHKPushNavigate } from './nativeHKPushNavigate';
import type { RootOpener } from './rootParams';

const NOT_INTERCEPTED = '不拦截';

const actions: Record<LinkAction, (link: string, navigation?: RootOpener) => void> = {
  nothing() {},
  openBrowser(link) {
    leavingApp();
    linking.openURL(link).catch(reportError);
  },
  openHKShop: (link, navigation) => nativeHKPushNavigate({ LinkURL: link }, false, navigation),
  openMiniProgram: link => weChatLinks().then(links => links.openMiniProgram(link), reportError),
  shareMiniProgram: link => weChatLinks().then(links => links.shareMiniProgram(link), reportError),
};

const weChatLinks = () => import('./weChatLinks');

/**
 * Opens the screen that a target names or that its link belongs to. Rejects with "不拦截" when there is none;
 * the caller then shows a web page or gives up. With `resolveOnly` it returns a link's screen instead of
 * opening it; an explicitly named page is still opened.
 */
async function doJumpInterceptor(
  target?: JumpTarget | null,
  navigation?: RootOpener,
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
  if (PageName && !params) return undefined;
  const link = params ? (params.url as string | undefined) : target.Url;
  if (!link) throw NOT_INTERCEPTED;

  for (const rule of linkRules) {
    const found = rule(link, target);
    if (!found) continue;
    // A Hong Kong link without a page in the app. It's a web page, whatever a later rule may say.
    if (found.action === 'openHKShop' && !hasHKPage(link)) break;
    if (found.action) {
      actions[found.action](link, navigation);
      return resolveOnly && found.action === 'openHKShop' ? {} : undefined;
    }
    if (resolveOnly)
      return { pageName: found.pageName, pageParams: found.resolvedParams ?? found.pageParams };
    open(found.pageName, found.pageParams);
    return undefined;
  }

  if (!PageName || !params) throw NOT_INTERCEPTED;
  open(PageName, {
    ...params,
    url: ExtraUtil.isHttpStartUrl(link) ? link : `${UrlUtil.getAppBaseUrl()}${link}`,
  });
  return undefined;
}

export const JumpInterceptor = { doJumpInterceptor };
