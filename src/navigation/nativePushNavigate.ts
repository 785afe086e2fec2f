import { UrlUtil } from '@/config/UrlUtil';
import { DeviceEvents } from '@/constants/events';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { eventBus } from '@/utils/eventBus';
import { recordOf } from '@/utils/recordOf';
import { currentNavigation } from './currentNavigation';
import { JumpInterceptor } from './JumpInterceptor';
import type { JumpResolution } from './linkRules';
import { outsideNavigation } from './outsideTarget';
import { pathOnHost } from './pathOnHost';
import type { RootOpener } from './rootParams';
import type { Params, Target } from './types';

/** The destination of a push, a shortcut, a link or an advert. */
export interface PushPayload {
  page?: string;
  /** A record or its JSON text. */
  params?: Params | string;
  /** The tab of the member shop. */
  menuType?: string;
  uri?: string;
  IsUniversalLink?: boolean;
  ULink_path?: string;
  ULink_params?: { pagename?: string; pageparams?: Params | string };
  /** Marks a payment result, which opens no page. */
  payResultNotify?: string;
  errCode?: unknown;
  errStr?: unknown;
  /** Shows an incoming message as a dialog instead of a banner. */
  showMessage?: boolean;
}

/** A push and a record of the retailer's servers come from the retailer; links, codes and other apps are outside. */
export type Sender = 'retailer' | 'outside';

/** Opens the payload's destination on top. Does nothing before the tabs have mounted. */
export const nativePushNavigate = async (
  payload: PushPayload | null | undefined,
  sender: Sender,
): Promise<void> => {
  const current = currentNavigation();
  if (!current || !payload) return;
  const navigation = sender === 'retailer' ? current : outsideNavigation(current);
  if (payload.payResultNotify) {
    const { payResultNotify, errCode, errStr } = payload;
    if (payResultNotify === 'GZUN_Alipay')
      eventBus.emit(DeviceEvents.GZUNPay_Alipay, { type: 'GZUNPay_Alipay.Resp', errCode, errStr });
    return;
  }
  // Invalid JSON opens nothing.
  const target = await targetOf(payload, navigation).catch(() => undefined);
  if (target?.routeName && target.routeName !== navigation.routeName) navigation.open(target);
};

const targetOf = async (payload: PushPayload, navigation: RootOpener): Promise<Target | undefined> => {
  const { ULink_path, ULink_params, uri, IsUniversalLink } = payload;
  const { page, params } =
    ULink_path && ULink_params ? { page: ULink_params.pagename, params: ULink_params.pageparams } : payload;
  if (page) return targetOfPage(page, recordOf(params) ?? startParams(page, payload.menuType), navigation);
  return uri ? targetOfLink(uri, navigation, IsUniversalLink) : undefined;
};

const targetOfPage = async (
  routeName: string,
  params: Params | undefined,
  navigation: RootOpener,
): Promise<Target | undefined> => {
  const url = routeName === 'WebViewPage' && params?.['url'];
  if (!url) return { routeName, params };
  const resolution = await resolveLink(String(url), navigation);
  if (resolution === 'notTaken') return { routeName, params };
  return pageOf(resolution, params);
};

const targetOfLink = async (
  uri: string,
  navigation: RootOpener,
  isUniversalLink?: boolean,
): Promise<Target | undefined> => {
  if (uri === 'marvessan://') return undefined;
  // WeChat comes back to the app by this link.
  if (isUniversalLink && pathOnHost(uri, 'image')?.startsWith('/app/wx')) return undefined;
  const link = uri.replace(/^marvessan:/i, 'https:');
  const resolution = await resolveLink(link, navigation);
  if (resolution !== 'notTaken') return pageOf(resolution);
  const isOurs = (['appWeb', 'hkWeb'] as const).some(kind => pathOnHost(link, kind) !== undefined);
  if (!isOurs || !ExtraUtil.isHttpStartUrl(link)) return undefined;
  return { routeName: 'WebViewPage', params: { url: link, title: '', showNavBar: true } };
};

/** Nothing when resolving the link has already acted, by opening the Hong Kong shop for example. */
const pageOf = (resolution?: JumpResolution, params?: object): Target | undefined =>
  resolution?.pageName
    ? { routeName: resolution.pageName, params: resolution.pageParams ?? params }
    : undefined;

const resolveLink = (link: string, navigation: RootOpener) =>
  JumpInterceptor.doJumpInterceptor({ Url: link }, navigation, true).catch(() => 'notTaken' as const);

const startParams = (page: string, menuType?: string): Params | undefined => {
  if (page === 'WineKnowledgeHome')
    return { url: UrlUtil.getWineKnowledgeBaseUrl(), title: '红酒知识', showNavBar: true };
  const isTab = menuType === 'MemberShopIndex' || menuType === 'OverseaShopInex';
  return page === 'MemberShopTabContainer' && isTab ? { initialRouteName: menuType } : undefined;
};
