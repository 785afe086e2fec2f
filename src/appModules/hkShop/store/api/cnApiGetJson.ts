import { UrlUtil } from '@/config/UrlUtil';
import { createClient } from '@/store/api/httpClient';
import type { HKConfigData } from '../config/actions';

const api = createClient(UrlUtil.getHKShopBaseUrl(), { Accept: '' });

/** Files of the web sites; the time makes each read a fresh one. */
export const cnApiGetJson = {
  getConfigData: () =>
    api.get<Partial<HKConfigData>>('/staticfile/config/hkConfigData.json', { v: Date.now() }),
};
