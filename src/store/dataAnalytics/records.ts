import type { Id } from '@/store/api/params';

/** A page that was opened, for the statistics. */
export interface PageOpenRecord {
  currentUrl: string;
  /** 2 iOS, 3 Android. */
  clientType: number;
  siteId: number;
  sourceUrl?: string | null;
  clientVersion: string;
  ip?: string;
  urlType?: Id;
  shopProductId?: Id;
  shopAccountId: string;
  shopAccountCode?: string;
  pageTitle?: string;
  pageCode?: string;
  pageName?: string;
  areaCode?: string | null;
  outAreaCode?: string | null;
}

/** A tap, with its trace route. */
export interface MessageClickRecord {
  type?: Id;
  shopAccountId: Id;
  client: 1;
  location?: Id | null;
  traceRoute: string;
  remark?: string;
  clientId: string;
  clientSessionId: string;
}
