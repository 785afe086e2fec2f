import { AppConfig } from '@/config/AppConfig';
import { nativeModules } from '@/platform/nativeModules';
import { osIsIos } from '@/platform/os';
import type { Id } from '@/store/api/params';
import type { dataAnalyticsActions } from './actions';
import type { MessageClickRecord, PageOpenRecord } from './records';

type PageOpenInfo = Omit<PageOpenRecord, 'clientType' | 'clientVersion' | 'shopAccountId' | 'siteId'> & {
  siteId?: number;
};

/** The bound creators that one operation needs. */
type Bound<Name extends keyof typeof dataAnalyticsActions> = Pick<typeof dataAnalyticsActions, Name>;

/** Never sent to the third-party analytics. */
const privateFields = ['userName', 'productId', 'productName', 'prepayId', 'url', 'title', 'shareTitle'];

const platform = () => nativeModules.UMAnalyticsModule;

/** Reports to the third-party analytics and the retailer's own, without waiting. */
export const AnalyticsUtil = {
  onPageBegin(page: string) {
    if (osIsIos) platform()?.onPageBegin?.(page);
    else platform()?.onPageStart?.(page);
  },
  onPageEnd: (page: string) => platform()?.onPageEnd(page),

  onEventWithMap(_: unknown, eventId: string, attributes: Record<string, unknown> = {}) {
    const reported = { ...attributes };
    for (const field of privateFields) if (reported[field]) reported[field] = '';
    if (JSON.stringify(reported) === '{}') platform()?.onEvent(eventId);
    else platform()?.onEventWithMap(eventId, reported);
  },

  profileSignInWithPUID: (accountId: string) => platform()?.profileSignInWithPUID(accountId),
  profileSignOff: () => platform()?.profileSignOff(),

  /** The visits of guests aren't logged. */
  onPageOpenLog(actions?: Bound<'pageOpenLog_requestStart'>, info?: PageOpenInfo, accountId?: Id | null) {
    if (!actions || !info || !accountId) return;
    actions.pageOpenLog_requestStart({
      ...info,
      clientType: osIsIos ? 2 : 3,
      siteId: info.siteId || 2,
      clientVersion: `${osIsIos ? 'IOS' : 'Android'}/${AppConfig.AppVersionCode}`,
      shopAccountId: String(accountId),
    });
  },

  onAppMessageClick(
    actions: Bound<'appMessageClick_requestStart'> | undefined,
    type: MessageClickRecord['type'],
    traceRoute: string | undefined,
    shopAccountId: Id,
    location: MessageClickRecord['location'],
    remark: string | undefined,
    clientId: string,
    clientSessionId: string,
  ) {
    if (!actions || !traceRoute) return;
    actions.appMessageClick_requestStart({
      type,
      shopAccountId,
      client: 1,
      location,
      // Pages join tags that may be missing.
      traceRoute: traceRoute.replaceAll('undefined', ''),
      remark,
      clientId,
      clientSessionId,
    });
  },
};
