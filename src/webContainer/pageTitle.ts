import { mainDomain } from '@/config/settings';
import { isRetailerPage } from '@/navigation/isRetailerPage';
import { ExtraUtil } from '@/utils/ExtraUtil';

// The Hong Kong domain begins with the same name.
const [retailer] = mainDomain.split('.') as [string];

/** The page's own title, unless the page is foreign or has none: browsers then give its address. */
export const pageTitle = (title: string, url: string, given = ''): string =>
  !ExtraUtil.isNullStr(title) && isRetailerPage(url) && !title.includes('http') && !title.includes(retailer)
    ? title
    : given;
