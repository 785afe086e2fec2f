import { createContext, useCallback, useContext, useEffect, useState } from 'react';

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
