import { AppConfig } from '@/config/AppConfig';
import { nativeModules } from '@/platform/nativeModules';
import { osIsIos } from '@/platform/os';
import type { Id } from '@/store/api/params';
import type { dataAnalyticsActions } from './actions';
import type { MessageClickRecord, PageOpenRecord } from './records';

type PageOpenInfo = Omit<PageOpenRecord, 'clientType' | 'clientVersion' | 'shopAccountId' | 'siteId'> & {
  siteId?: number;
};

/** A group of bound creators, as far as one operation needs it. */
type Bound<Name extends keyof typeof dataAnalyticsActions> = Pick<typeof dataAnalyticsActions, Name>;

/** The platform's statistics never learn these. */
const privateFields = ['userName', 'productId', 'productName', 'prepayId', 'url', 'title', 'shareTitle'];

const platform = () => nativeModules.UMAnalyticsModule;

/** Reports to the platform's statistics and to the retailer's own. Nobody waits for a report. */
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
