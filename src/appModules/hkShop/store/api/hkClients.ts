import { baseUrls } from '@/config/settings';
import { UrlUtil } from '@/config/UrlUtil';
import { createClient, hideLoadingWithoutNetwork } from '@/store/api/httpClient';
import type { HKApiResponse } from '@/store/api/records';
import type { SignedToken } from '../../utils/hkToken';

export const BaseUrl = {
  hkBaseUrlOnLine: UrlUtil.getHKShopAPIBaseUrl(),
  hkBaseUrlWapOnline: UrlUtil.getHKShopBaseUrl(),
  cnBaseUrlOnline: baseUrls.hkVipLevels,
  configBaseUrlOnline: baseUrls.hkSite,
};

const createHkClient = (headers?: Record<string, string>) => {
  const client = createClient(BaseUrl.hkBaseUrlOnLine, headers);
  client.deleteHeader('HotUpdateVersionCode');
  client.axiosInstance.defaults.timeout = 6000;
  return client;
};

/** For bodies without the usual envelope; `get` and `post` are for the others. */
export const json = createHkClient();
hideLoadingWithoutNetwork(json);

const form = createHkClient({ 'Content-Type': 'application/x-www-form-urlencoded' });

export const get = <Data = unknown>(path: string, query?: object) =>
  json.get<HKApiResponse<Data>>(path, query);

export const post = <Data = unknown>(path: string, body?: object) =>
  json.post<HKApiResponse<Data>>(path, body);

/** The server expects "&" after every field, and null as the text "null". */
export const postForm = <Body>(path: string, fields: Record<string, string | number | null> = {}) =>
  form.post<Body>(
    path,
    Object.entries(fields)
      .map(([name, value]) => url`${name}=${String(value)}&`)
      .join(''),
  );

/** Both clients send these headers with every later request. */
export const setToken = ({ authToken, nonce, signature }: SignedToken) => {
  for (const client of [json, form])
    client.setHeaders({
      'X-Vorn-AuthToken': authToken,
      'X-Vorn-Nonce': nonce,
      'X-Vorn-Signature': signature,
    });
};

/** A template tag that percent-encodes its values, so that typed text can't change the request. */
export const url = (parts: TemplateStringsArray, ...values: (string | number)[]) =>
  parts.reduce((text, part, index) => text + encodeURIComponent(values[index - 1] ?? '') + part);

/** For `url`: a serial number may arrive percent-encoded already, and must not be encoded twice. */
export const decoded = (serialNumber: string) => {
  try {
    return decodeURIComponent(serialNumber);
  } catch {
    return serialNumber;
  }
};

/** Params also hold callbacks and page state; only the named fields go to the server. */
export const pick = <Params extends object>(params: Params, ...names: (keyof Params)[]) =>
  Object.fromEntries(names.map(name => [name, params[name]]));
