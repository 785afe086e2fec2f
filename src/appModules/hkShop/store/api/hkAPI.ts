import type { ApisauceInstance } from 'apisauce';
import { UrlUtil } from '@/config/UrlUtil';
import { createClient, hideLoadingWithoutNetwork } from '@/store/api/httpClient';
import type { HKApiResponse } from '@/store/api/records';
import type { SignedToken } from '../../utils/hkToken';
import type { HomeAd } from '../home/actions';
import type { OrderNumGroup } from '../orderNumGroup/actions';
import type { HKSession, LoginSubject } from '../session/actions';

const clientFor = (headers?: Record<string, string>) => {
  const client = createClient(UrlUtil.getHKShopAPIBaseUrl(), headers);
  client.axiosInstance.defaults.timeout = 6000;
  return client;
};

const tokenOf =
  (client: ApisauceInstance) =>
  ({ authToken, nonce, signature }: SignedToken) =>
    client.setHeaders({
      'X-Vorn-AuthToken': authToken,
      'X-Vorn-Nonce': nonce,
      'X-Vorn-Signature': signature,
    });

const api = clientFor();
hideLoadingWithoutNetwork(api);

/** The servers of the Hong Kong shop. */
export const hkAPI = {
  /** Sent with every later request. */
  setToken: tokenOf(api),

  getLoginSubject: () => api.post<{ result: boolean; subject?: LoginSubject }>('/web/getLoginSubject'),

  getLoginRandomStr: ({ mobile }: { mobile: string }) =>
    api.post<HKApiResponse<string>>(`/getLoginSecret?mobile=${encodeURIComponent(mobile)}`),

  loginWithSecret: ({ sign }: { sign: string }) =>
    api.post<HKApiResponse<HKSession>>(`/SecretLogin?sign=${encodeURIComponent(sign)}`),

  getOrderNumGroup: () => api.get<HKApiResponse<OrderNumGroup>>('/web/account/getOrderNumGroup'),

  requstHomeAdData: () => api.get<HomeAd[]>('/IndexPage/getAllIndexPage'),
};

/** The same servers, for operations that take a form. */
export const hkAPIByForm = {
  setToken: tokenOf(clientFor({ 'Content-Type': 'application/x-www-form-urlencoded' })),
};
