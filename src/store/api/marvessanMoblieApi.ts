/*
 * Talks to the mobile site through a client of its own, with two ways to say who is asking. The
 * recognition records take the name in the body, while vintages and wineries put it in a header
 * that stays on the client for later calls. Replies are passed on as they come, so callers must
 * check the fields of each kind.
 */
import { UrlUtil } from '@/config/UrlUtil';
import type { MrjdArticle } from '@/store/mainPage/records';
import type { VintageInfoRecord, WineryWines } from '@/store/wineInfo/records';
import type { WineLabelRecordPage } from '@/store/wineLabelSearchRecord/records';
import { createClient } from './httpClient';
import type { Id } from './params';
import type { MainlandShopResult } from './records';
import { userNameHeader } from './userNameHeader';

const api = createClient(UrlUtil.getWineKnowledgeBaseUrl());
const user = userNameHeader(api);

/** The mobile site: recognition records, articles, vintages and wineries. Each kind of reply has its own form. */
export const marvessanMoblieApi = {
  forgetUserName: user.forget,

  // Since the name is in the body, one that the header can't carry, such as a Chinese name, is
  // still sent in full.
  getWineLabelSearchRecordListByType: (userName: string, machineCode: string, type: Id, page: number) =>
    api.post<WineLabelRecordPage>('/WineLabel/GetWineLabelSearchRecordListByType', {
      userName,
      machineCode,
      type,
      page,
    }),
  deleteWineLabelSearchRecord: (ids: string) =>
    api.post<{ result: boolean; msg?: string }>('/WineLabel/DeleteSelectWineLabel', { ids }),
  // `Result` and `Msg` are capitalised here, but lower case in the reply to a deletion. Reading
  // the wrong spelling gives undefined, which looks like a refusal.
  updateWineLabelMessageState: (winelabelId: Id, signature: string) =>
    api.post<{ Result: boolean; Msg?: string }>('/WineLabel/UpdateWineLabelMessageState', {
      winelabelId,
      signature,
    }),
  getWineLabelSearchRecordUnReadCount: (userName: string, machineCode: string, type: Id) =>
    api.post<{ UnReadCount: number }>('/WineLabel/GetWineLabelSearchRecordUnReadCount', {
      userName,
      machineCode,
      type,
    }),

  /** `Count` is the number of pages. */
  getmrjdjson: ({ pageIndex }: { pageIndex: number }) =>
    api.post<MainlandShopResult<MrjdArticle[]> & { Count: number }>('/mrjd/getmrjdjson', { page: pageIndex }),
  getHomePageJsonAllCount: () => api.post<MainlandShopResult>('/home/GetHomePageJsonAllCount'),

  getCheckYearWineInfo({ userName, vintageid, wineid }: { userName?: string; vintageid: Id; wineid: Id }) {
    user.remember(userName);
    return api.post<VintageInfoRecord>('/wine/GetWineInfo', { vintageid, wineid });
  },
  // The page is fixed at 1, so callers can't reach a later one.
  getWineryWines({ userName, id }: { userName?: string; id: Id }) {
    user.remember(userName);
    return api.post<WineryWines>('/winery/ajax/wine', { id, page: 1 });
  },
};
