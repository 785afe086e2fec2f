import { createFormClient, hideLoadingWithoutNetwork, type Reply } from '@/store/api/httpClient';
import type { Id } from '@/store/api/params';
import { eventBus } from '@/utils/eventBus';
import { ResponseCodes } from '../enums';
import { ERROR_CABINET_AUTH_EVENT } from '../events';
import { AesUtil } from '../utils/AesUtil';

export interface CabinetApiResponse<Data = unknown> {
  resultState?: boolean;
  resultData?: Data | null;
  resultCode?: number;
  resultMessage?: string | null;
  /** The failure text of most general-cabinet operations. */
  resultMsg?: string | null;
  /** Beside some paged lists: how many rows there are in all. */
  count?: number | string;
  pageCount?: number;
}

export type CabinetReply<Data = unknown> = Promise<Reply<CabinetApiResponse<Data>>>;

/** These operations concern no cabinet yet, or several. */
const PATHS_WITHOUT_CABINET_TOKEN = [
  '/shopapp/UserBindingCabinet',
  '/shopapp/GetAdvertListByUserName',
  '/shopapp/GetAllCabinetsByShopUserName',
  '/shopapp/GetAllCabinetsAndNoticesByShopUserName',
  '/shopapp/UpdateCabinetBangDingUserNoticeState',
  '/shopapp/RemoveBingdingCabinet',
  '/shopapp/UserBindingCabinetNoScreen',
  '/shopapp/GetCabinetQuantityTopFourWinesPicture',
];

const shouldCheckCabinetToken = (paths: string[], url: string) => !paths.some(path => url.includes(path));

/** A list becomes its items joined by commas, and null the text "null". Undefined fields aren't sent. */
const formText = (fields: object) =>
  Object.entries(fields)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value)}`)
    .join('&');

const FORM = { 'Content-Type': 'application/x-www-form-urlencoded' };
const JSON_TYPE = { 'Content-Type': 'application/json;charset=utf-8' };

/**
 * A client of the cabinet server, with a user and a cabinet of its own. The general cabinet sends `UID` and
 * `cabinetId` even while they are empty.
 */
export const createCabinetClient = (baseUrl: string, { sendsEmptyHeaders = false } = {}) => {
  const current: { userName: string; cabinetId: Id } = { userName: '', cabinetId: '' };
  const client = createFormClient(baseUrl);
  client.deleteHeader('HotUpdateVersionCode');
  hideLoadingWithoutNetwork(client);
  client.addMonitor(({ data }: Reply<CabinetApiResponse>) => {
    if (data?.resultCode === ResponseCodes.ERROR_CABINET_AUTH)
      eventBus.emit(ERROR_CABINET_AUTH_EVENT, { message: data.resultMessage || '当前酒柜已被其他用户绑定' });
  });

  const configFor = (path: string, ownHeaders?: Record<string, string>) => {
    const { userName, cabinetId } = current;
    const headers: Record<string, string> = {
      ...ownHeaders,
      AuthHeaderKey: AesUtil.getApiAuthToken(Date.now()),
    };
    if (userName || sendsEmptyHeaders) headers.UID = userName;
    if (cabinetId !== '' || sendsEmptyHeaders) headers.cabinetId = String(cabinetId);
    if (shouldCheckCabinetToken(PATHS_WITHOUT_CABINET_TOKEN, path))
      headers.CurrUserHeaderKey = AesUtil.getCabinetAuthToken(userName, cabinetId);
    return { headers };
  };

  return {
    current,
    get: <Data>(path: string, query?: object): CabinetReply<Data> =>
      client.get(path, query, configFor(path, FORM)),
    postForm: <Data>(
      path: string,
      fields: object = {},
      headers?: Record<string, string>,
    ): CabinetReply<Data> => client.post(path, formText(fields), configFor(path, { ...FORM, ...headers })),
    postJson: <Data>(path: string, body: object): CabinetReply<Data> =>
      client.post(path, body, configFor(path, JSON_TYPE)),
    /** The platform writes the content type, which names the form's boundary. */
    postMultipart: <Data>(path: string, form: FormData): CabinetReply<Data> =>
      client.post(path, form, configFor(path)),
  };
};
