import { type ReactNode, useDeferredValue } from 'react';

/** Renders its children in a second pass, so that the rest of the screen shows sooner. */
export const Deferred = ({ children }: { children: ReactNode }) => useDeferredValue(true, false) && children;
