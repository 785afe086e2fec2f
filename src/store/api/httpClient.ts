import { type ApiResponse, type ApisauceInstance, create } from 'apisauce';
import { AppConfig } from '@/config/AppConfig';
import { reach } from '@/platform/backend';
import { NoticeUtil } from '@/utils/NoticeUtil';

/**
 * What every operation resolves to; a network failure never rejects. `ok` means an HTTP success, `data` is
 * the body, and `problem` is "NETWORK_ERROR" only when the request never reached the network.
 */
export type Reply<Body> = ApiResponse<Body>;

/**
 * Whether the server may have done what it was asked although the request failed: there was no response, a
 * server error, or a success without a readable body. Anything else is a refusal.
 */
export const isOutcomeUnknown = ({ status, data }: Reply<unknown>) =>
  !status || status >= 500 || (status < 400 && !data);

/** A client for one server. Headers set later apply to all following requests. */
export const createClient = (baseURL: string, headers?: Record<string, string>): ApisauceInstance => {
  const client = create({
    baseURL,
    headers: {
      'Content-Type': 'application/json;charset=utf-8',
      AppVersionCode: AppConfig.AppVersionCode,
      AppPlatform: AppConfig.AppPlatform,
      HotUpdateVersionCode: String(AppConfig.HotUpdateVersionCode),
      ...headers,
    },
    timeout: 60_000,
    // Without the "http" adapter, a dropped connection reports the same problem in Node as in the app.
    adapter: ['xhr', 'fetch'],
    transformResponse: parseBody,
    // No server sets an XSRF cookie, and looking for one holds every request back until the page is idle.
    withXSRFToken: false,
  });
  client.addRequestTransform(request => {
    request.baseURL = reach(request.baseURL ?? baseURL);
  });
  return client;
};

/** A client for multipart forms. The platform sets the content type, which includes the boundary. */
export const createFormClient = (baseURL: string): ApisauceInstance => {
  const client = createClient(baseURL);
  client.deleteHeader('Content-Type');
  return client;
};

/** Screens never have to expect a null in a list. */
const dropNullEntries = (_key: string, value: unknown) =>
  Array.isArray(value) ? value.filter(entry => entry !== null) : value;

/** A body that isn't JSON counts as none. */
const parseBody = (text: string) => {
  try {
    return JSON.parse(text, dropNullEntries);
  } catch {
    return undefined;
  }
};

/** Hides the loading indicator after a network error, once for a burst of them. */
export const hideLoadingWithoutNetwork = (client: ApisauceInstance) => {
  let timer: ReturnType<typeof setTimeout>;
  client.addMonitor(({ problem }) => {
    if (problem !== 'NETWORK_ERROR') return;
    clearTimeout(timer);
    timer = setTimeout(NoticeUtil.hideLoading, 500);
  });
};
