import type { StatusBar } from './types';

/** A browser's own bar only takes a colour; the rest is noted on the page, where a journey can look it up. */
export const statusBar: StatusBar = {
  setContent: style => void (document.documentElement.dataset['statusBar'] = style),
  setBackground(color) {
    document.querySelector('meta[name=theme-color]')?.setAttribute('content', color);
  },
  setTranslucent() {},
  setHidden() {},
};
