/*
 * Sends requests to the wine services through one shared client. Each request method first hands
 * the user name to `user`, which keeps it as a header on that client. A later call without a name
 * therefore goes out with the header left by the one before, until `forgetUserName` removes it.
 */
import { wineDatabaseToken } from '@/config/settings';
import { UrlUtil } from '@/config/UrlUtil';
import type { HomeTileAdvertModel } from '@/store/mainPage/records';
import type { PlusProductAds, WineDatabaseReply } from '@/store/wineInfo/records';
import { createClient, hideLoadingWithoutNetwork } from './httpClient';
import type { Id } from './params';
import { userNameHeader } from './userNameHeader';

const api = createClient(UrlUtil.getAPI2BaseUrl());
hideLoadingWithoutNetwork(api);
const user = userNameHeader(api);

/** The wine database and the daily videos. */
export const marvessanApi2 = {
  forgetUserName: user.forget,

  getLearnWineAdverts(params?: { userName?: string }) {
    user.remember(params?.userName);
    return api.post<HomeTileAdvertModel[]>('/marvessanOpenWebService.asmx/GetTopDayDayVideo');
  },

  getDataBase({ userName, id }: { userName?: string; id: Id }) {
    user.remember(userName);
    return api.get<WineDatabaseReply>('/marvessanOpenWebService.asmx/Wine', { id, token: wineDatabaseToken });
  },

  // The name travels only in the header, so it is left out of the query. `baseURL` replaces the
  // client's own for this call alone.
  getPlusProductAdInfo({ userName, wineId, price, areaId, chateauId }: PlusProductQuery) {
    user.remember(userName);
    return api.get<PlusProductAds>(
      '/WebServices/AdInfo_WebService.asmx/GetPlusProductAdInfo',
      { wineId, price, areaId, chateauId },
      { baseURL: UrlUtil.getAPIBaseUrl() },
    );
  },
};

interface PlusProductQuery {
  userName?: string;
  wineId: Id;
  price?: Id;
  areaId?: Id;
  chateauId?: Id;
}
