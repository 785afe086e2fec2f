import { type ReactNode, useDeferredValue } from 'react';

/** Draws its children right after what is drawn with it, which so shows sooner. */
export const Deferred = ({ children }: { children: ReactNode }) => useDeferredValue(true, false) && children;
