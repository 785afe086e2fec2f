import type { StatusBar } from './types';

/** A browser has no such bar; the style is set as a data attribute, for tests. */
export const statusBar: StatusBar = {
  setContent: style => void (document.documentElement.dataset['statusBar'] = style),
  setHidden() {},
};
