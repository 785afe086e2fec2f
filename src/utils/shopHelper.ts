import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { requestSalt } from '@/config/settings';
import { ExtraUtil } from './ExtraUtil';

const endsWithPath = (url: string | null | undefined, paths: string[]) => {
  if (ExtraUtil.isNullStr(url)) return false;
  const query = url.indexOf('?');
  const address = (query > 0 ? url.slice(0, query) : url).toLowerCase();
  return paths.some(path => address.endsWith(path));
};

export const shopHelper = {
  isShopLoginAndReg: (url?: string | null) =>
    endsWithPath(url, ['/account/login', '/account/codelogin', '/account/reg']),

  isShopCart: (url?: string | null) => endsWithPath(url, ['/cart']),

  /** The `md5Code` that the main shop's servers expect beside the signed values. */
  getShopApiMd5SignStr: (text: string | number): string =>
    bytesToHex(md5(utf8ToBytes(`${text}${requestSalt}`))).toUpperCase(),
};
