import { requestSalt } from '@/config/settings';
import { ExtraUtil } from './ExtraUtil';
import { md5Signature } from './md5Signature';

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
  getShopApiMd5SignStr: (text: string | number): string => md5Signature(text, requestSalt),
};
