import { isBrowser } from '@/platform/os';

/** Props with which a press leaves the focus in the text field, as on phones. A browser would blur it first. */
export const keepFocus = isBrowser
  ? { onMouseDown: (event: { preventDefault(): void }) => event.preventDefault() }
  : {};
