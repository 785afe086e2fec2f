import type { Screen } from './types';

/** The browser keeps its bars outside the page, but the home indicator may lie over it. */
const bottomInset = () => {
  if (typeof document === 'undefined') return 0;
  const page = document.documentElement;
  page.style.setProperty('--bottom', 'env(safe-area-inset-bottom, 0px)');
  return Number.parseFloat(getComputedStyle(page).getPropertyValue('--bottom')) || 0;
};

export const screen: Screen = {
  isNotchedIphone: false,
  statusBarHeight: 0,
  bottomInset: bottomInset(),
  landscapeInset: 0,
};
