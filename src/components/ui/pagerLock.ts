import { createContext, useCallback, useContext, useEffect, useMemo, useState } from 'react';
import { isBrowser, osIsAndroid } from '@/platform/os';

/** A pager passes this to its pages. */
export const PagerLock = createContext<(isLocked: boolean) => void>(() => {});

/** Locks the pagers around a component, which would turn their pages while it is dragged. */
export const useLockedPagers = (isLocked: boolean) => {
  const lock = useContext(PagerLock);
  useEffect(() => {
    if (!isLocked) return;
    lock(true);
    return () => lock(false);
  }, [lock, isLocked]);
};

/**
 * For a row that scrolls sideways on a pager's page. Android's pager takes every such drag for itself and turns
 * the page, unless it is locked while the row is touched.
 */
export const useOwnDrags = () => {
  const lock = useContext(PagerLock);
  return useMemo(() => {
    if (isBrowser || !osIsAndroid) return;
    const hold = () => lock(true);
    const release = () => lock(false);
    return {
      onTouchStart: hold,
      onTouchEnd: release,
      onTouchCancel: release,
      // The row's own scrolling cancels the touch, but a pager without a next page would still hand the drag on to
      // the pager around it.
      onScrollBeginDrag: hold,
      onScrollEndDrag: release,
    };
  }, [lock]);
};

/** For a pager: whether its pages lock it, and the function that they lock it by. */
export const usePagerLock = () => {
  const lockOuter = useContext(PagerLock);
  const [isLocked, setIsLocked] = useState(false);
  const lock = useCallback(
    (locked: boolean) => {
      setIsLocked(locked);
      lockOuter(locked);
    },
    [lockOuter],
  );
  return [isLocked, lock] as const;
};
