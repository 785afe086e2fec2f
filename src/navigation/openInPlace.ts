import { JumpInterceptor } from './JumpInterceptor';
import type { RootNavigation } from './rootParams';
import type { Params } from './types';

/**
 * Puts a destination in the place of the page that asks. One that isn't a page of the app (a link to the
 * browser, say) closes the page all the same. Rejects when the destination leads nowhere.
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
  if (!isReplaced) navigation.goBack();
};
