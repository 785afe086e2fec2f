import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { pointsMall } from '@/config/settings';
import { UrlUtil } from '@/config/UrlUtil';
import type { PointsMallAdverts } from '@/store/mainPage/records';
import { Hepler } from '@/utils/Hepler';
import { createClient } from './httpClient';

const api = createClient(UrlUtil.getJFShopAppAPIBaseUrl());

/** The points mall. Every request is signed. */
export const jfShopApi = {
  getAppHomeSwiperAdverts: () =>
    api.post<PointsMallAdverts[]>(`/openapi/show?${signedQuery()}`, {
      pageCode: 'marvessan-app.home',
      linkType: 'APP',
      positionCodes: ['app:index:1'],
    }),
};

const signedQuery = () => {
  const { appKey, appSecret } = pointsMall;
  const nonce = Hepler.getRandomString(10);
  const timestamp = Date.now();
  const shopCode = 'wine-app';
  // The signature uses a different order than the query.
  const sign = bytesToHex(sha256(utf8ToBytes(appKey + nonce + shopCode + timestamp + appSecret)));
  return `appKey=${appKey}&nonce=${nonce}&timestamp=${timestamp}&shopCode=${shopCode}&sign=${sign}`;
};
