import { mainDomain, requestSalt } from '@/config/settings';
import { ExtraUtil } from './ExtraUtil';
import { isHostOf } from './isHostOf';
import { md5Signature } from './md5Signature';

const withoutQuery = (url: string) => {
  const query = url.indexOf('?');
  return query > 0 ? url.slice(0, query) : url;
};

/** The path as a server reads it: it may be escaped, even twice, and have empty or relative segments. */
const plainPath = (path: string) => {
  const segments: string[] = [];
  const unescaped = path.replace(/%(?:25)*([2-7][\da-f])/gi, (_, code: string) =>
    String.fromCharCode(Number.parseInt(code, 16)),
  );
  for (const segment of unescaped.toLowerCase().split(/[\\/]+/))
    if (segment === '..') segments.pop();
    else if (segment !== '' && segment !== '.') segments.push(segment);
  return `/${segments.join('/')}`;
};

export const shopHelper = {
  /** Also true when only the fragment names such a page, because the scripts of a site may follow it. */
  isShopLoginAndReg: (url?: string | null): boolean =>
    !ExtraUtil.isNullStr(url) &&
    url.split('#').some(part => /\/account\/(login|codelogin|reg)$/.test(plainPath(withoutQuery(part)))),

  /** Not the carts of the Hong Kong shop and of other sites. */
  isShopCart: (url?: string | null): boolean =>
    !ExtraUtil.isNullStr(url) &&
    withoutQuery(url).toLowerCase().endsWith('/cart') &&
    (isHostOf(url, mainDomain) || !ExtraUtil.isHttpStartUrl(url)),

  /** The `md5Code` that the main shop's servers expect beside the signed values. */
  getShopApiMd5SignStr: (text: string | number): string => md5Signature(text, requestSalt),
};
