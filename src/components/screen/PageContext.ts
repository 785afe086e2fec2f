import { createContext, useCallback, useContext, useSyncExternalStore } from 'react';
import type { PageNavigation } from '@/navigation/types';

/** The navigation of the nearest screen, in a stack or in a tab. */
export const PageContext = createContext<
  Pick<PageNavigation<object>, 'goBack' | 'isFocused' | 'addListener'> | undefined
>(undefined);

/** What the back arrow of the nearest screen does by default; see `goBackOrLeave`. */
export const BackContext = createContext<() => void>(() => {});

/** False while another screen or tab covers this one. Always true in an overlay. */
export const useIsFocused = () => {
  const navigation = useContext(PageContext);
  const subscribe = useCallback(
    (onChange: () => void) => {
      const removers = [
        navigation?.addListener('focus', onChange),
        navigation?.addListener('blur', onChange),
      ];
      return () => {
        for (const remove of removers) remove?.();
      };
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
};
