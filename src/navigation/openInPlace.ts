import { JumpInterceptor } from './JumpInterceptor';
import type { RootNavigation } from './rootParams';
import type { Params } from './types';

/**
 * Replaces the calling page with the destination. A destination outside the app (a browser link, say) still
 * closes the page. Rejects when nothing matches.
 */
export const openInPlace = async (navigation: RootNavigation, pageName: string, params?: Params) => {
  let isReplaced = false;
  const inPlace: RootNavigation = {
    ...navigation,
    open(target) {
      isReplaced = true;
      navigation.open(target, 'replace');
    },
  };
  const target = { PageName: pageName, PageParams: params };
  await JumpInterceptor.doJumpInterceptor(target, inPlace, false, true);
  if (!isReplaced) navigation.close();
};
