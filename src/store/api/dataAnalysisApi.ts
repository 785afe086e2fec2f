import { UrlUtil } from '@/config/UrlUtil';
import type { MessageClickRecord, PageOpenRecord } from '@/store/dataAnalytics/records';
import { setCookie } from '@/utils/device/cookies';
import { KeyValueStore } from '@/utils/device/KeyValueStore';
import { Hepler } from '@/utils/Hepler';
import { createClient } from './httpClient';

const api = createClient(UrlUtil.getDataAnalysisAPIBaseUrl());

/** Made once for each installation; '' until it is known. */
let visitorId = '';

/** The statistics of visits. Nobody reads their replies. */
export const dataAnalysisApi = {
  /** Finds out who this visitor is; nobody waits for it. */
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
