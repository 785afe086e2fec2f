import { ExtraUtil } from '@/utils/ExtraUtil';
import type { Params } from './types';

/** The page that a link names in its query; an empty name opens nothing. Throws when the parameters are not JSON. */
export const pageInQuery = (link: string): { pageName: string; pageParams?: Params } | undefined => {
  if (!link.includes('pagename') || !link.includes('pageparams')) return undefined;
  const params = ExtraUtil.getParam(link, 'pageparams');
  return {
    pageName: ExtraUtil.getParam(link, 'pagename'),
    pageParams: ExtraUtil.isNullStr(params) ? undefined : JSON.parse(decodeURIComponent(params)),
  };
};
