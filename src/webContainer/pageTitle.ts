import { hkDomain, mainDomain } from '@/config/settings';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { isRetailerPage } from '@/utils/isRetailerPage';

const domainNames = [mainDomain, hkDomain].map(domain => domain.split('.')[0]!);

/** The page's own title, unless the page is foreign or has none: browsers then give its address. */
export const pageTitle = (title: string, url: string, given = ''): string =>
  !ExtraUtil.isNullStr(title) &&
  isRetailerPage(url) &&
  !['http', ...domainNames].some(part => title.includes(part))
    ? title
    : given;
