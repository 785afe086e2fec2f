import type { RootNavigation } from '@/navigation/rootParams';
import type { Id } from '@/store/api/params';
import { currentStore } from '@/store/currentStore';
import type { RootState } from '@/store/selectors';

/** The container that was in front last. */
let last: RootNavigation | undefined;

const kept = new Set<RootNavigation>();

/** Keeps a container open for work that doesn't depend on the current cabinet, until the returned function is called. */
export const keepOpen = (navigation: RootNavigation) => {
  kept.add(navigation);
  return () => void kept.delete(navigation);
};

/**
 * A push message or a link can open the cabinets again above their own pages. When the customer comes back after another
 * cabinet was opened there, this closes the older container: its pages would go on with that cabinet. Until then they
 * stay, to tell how a request has ended.
 */
export const closeAfterOther = (
  navigation: RootNavigation,
  selectId: (state: RootState) => Id | undefined,
) => {
  const currentId = () => selectId(currentStore().getState());
  let ownId: Id | undefined;
  const removeBlur = navigation.addListener('blur', () => {
    ownId = currentId() ?? ownId;
  });
  const removeFocus = navigation.addListener('focus', () => {
    // A logout forgets the current cabinet, but the pages stay.
    const id = currentId() ?? ownId;
    if (last !== navigation && ownId && ownId !== id && !kept.has(navigation)) navigation.close();
    last = navigation;
  });
  return () => {
    removeBlur();
    removeFocus();
  };
};
