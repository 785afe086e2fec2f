import { UrlUtil } from '@/config/UrlUtil';
import type { MessageClickRecord, PageOpenRecord } from '@/store/dataAnalytics/records';
import { setCookie } from '@/utils/device/cookies';
import { KeyValueStore } from '@/utils/device/KeyValueStore';
import { Hepler } from '@/utils/Hepler';
import { createClient } from './httpClient';

const api = createClient(UrlUtil.getDataAnalysisAPIBaseUrl());

/** Generated once per installation; '' until it has been read. */
let visitorId = '';

/** Visit analytics. The responses are ignored. */
export const dataAnalysisApi = {
  /** Reads or generates the visitor id in the background. */
  setDataAnalysisInfo() {
    resolveVisitor().catch(() => {});
  },

  bindSessionWithUserName: ({
    clientId,
    shopAccountId,
  }: {
    clientId: string;
    shopAccountId: number | string;
  }) => api.post('/visitRecord/messageClickInfer', { clientId, shopAccountId }),

  pageOpenLog: (visit: PageOpenRecord) =>
    api.post('/visitRecord/insert', { ...visit, visitorUUID: visitorId }),

  appMessageClick: (click: MessageClickRecord) =>
    api.post('/visitRecord/appMessageClick', {
      ...click,
      location: click.location ? String(click.location) : click.location,
    }),
};

const resolveVisitor = async () => {
  const stored = await KeyValueStore.get<string>('visitorunid');
  visitorId = stored || Hepler.genId();
  if (!stored) KeyValueStore.save('visitorunid', visitorId).catch(console.warn);
  api.setHeader('visitorunid', visitorId);
  setCookie(visitorId, 'LOG_SESSION');
};
