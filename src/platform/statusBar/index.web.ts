import type { StatusBar } from './types';

/** A browser's own bar only takes a colour; the style is set as a data attribute, for tests. */
export const statusBar: StatusBar = {
  setContent: style => void (document.documentElement.dataset['statusBar'] = style),
  setBackground(color) {
    document.querySelector('meta[name=theme-color]')?.setAttribute('content', color);
  },
  setTranslucent() {},
  setHidden() {},
};
