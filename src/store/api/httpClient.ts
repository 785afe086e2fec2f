import { type ApiResponse, type ApisauceInstance, create } from 'apisauce';
import { AppConfig } from '@/config/AppConfig';
import { reach } from '@/platform/backend';
import { NoticeUtil } from '@/utils/NoticeUtil';

/**
 * What every operation answers; it never rejects for the network's sake. `ok` tells of an HTTP success, `data` is
 * the body, and `problem` is "NETWORK_ERROR" only when the request never reached the network.
 */
export type Reply<Body> = ApiResponse<Body>;

/** A client of one server. Its headers can be changed later and then hold for every request that follows. */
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
    // Without "http": a dropped connection has the same problem in Node as in browsers and on phones.
    adapter: ['xhr', 'fetch'],
    transformResponse: parseBody,
  });
  client.addRequestTransform(request => {
    request.baseURL = reach(request.baseURL ?? baseURL);
  });
  return client;
};

/** A client that sends multipart forms. The platform itself writes their type, which names their boundary. */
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

/** Without a network no answer comes that would end the loading indicator; a burst of failures hides it once. */
export const hideLoadingWithoutNetwork = (client: ApisauceInstance) => {
  let timer: ReturnType<typeof setTimeout>;
  client.addMonitor(({ problem }) => {
    if (problem !== 'NETWORK_ERROR') return;
    clearTimeout(timer);
    timer = setTimeout(NoticeUtil.hideLoading, 500);
  });
};
