import { JumpInterceptor } from '@/navigation/JumpInterceptor';
import type { RootNavigation } from '@/navigation/rootParams';
import { ExtraUtil } from '@/utils/ExtraUtil';

/** Opens a link of the product record on the root stack: as the screen it belongs to, or as a web page. */
export const openWebLink = (
  homeNavigation: RootNavigation,
  url?: string | null,
  hideNavBar?: boolean | null,
) => {
  if (ExtraUtil.isNullStr(url)) return;
  const target = { PageName: 'WebViewPage', PageParams: { url, title: '', showNavBar: !hideNavBar } };
  JumpInterceptor.doJumpInterceptor(target, homeNavigation).catch(() => {});
};
