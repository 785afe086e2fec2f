import { createClient } from '@/store/api/httpClient';
import type { HKConfigData, HKVipLevelInfo } from '../config/types';
import { BaseUrl } from './hkClients';

/** A static file; the timestamp bypasses caches. */
const fileReader = <Body>(site: string, path: string) => {
  const client = createClient(site, { Accept: '' });
  for (const name of ['AppVersionCode', 'AppPlatform', 'HotUpdateVersionCode']) client.deleteHeader(name);
  return () => client.get<Body>(path, { v: Date.now() });
};

export const cnApiGetJson = {
  getVipInfo: fileReader<HKVipLevelInfo>(BaseUrl.cnBaseUrlOnline, '/hkVipLevelInfo.json'),
  getConfigData: fileReader<Partial<HKConfigData>>(
    BaseUrl.configBaseUrlOnline,
    '/staticfile/config/hkConfigData.json',
  ),
};
