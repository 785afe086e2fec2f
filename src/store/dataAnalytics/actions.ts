import type { Id } from '@/store/api/params';
import type { MessageClickRecord, PageOpenRecord } from './records';

export const dataAnalyticsActions = {
  getSession_requestStart: () =>
    ({ type: 'dataAnalytics_getSession_REQUEST_START', params: undefined }) as const,
  bindSessionWithUserName_requestStart: (params: { clientId: string; shopAccountId: Id }) =>
    ({ type: 'dataAnalytics_bindSessionWithUserName_REQUEST_START', params }) as const,
  pageOpenLog_requestStart: (params: PageOpenRecord) =>
    ({ type: 'dataAnalytics_pageOpenLog_REQUEST_START', params }) as const,
  appMessageClick_requestStart: (params: MessageClickRecord) =>
    ({ type: 'dataAnalytics_appMessageClick_REQUEST_START', params }) as const,
};

export type BindSession = ReturnType<typeof dataAnalyticsActions.bindSessionWithUserName_requestStart>;
