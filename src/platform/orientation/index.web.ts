import type { Orientation } from './types';

const turn = (side: 'portrait' | 'landscape') => {
  document.documentElement.dataset['orientation'] = side;
  window.visualViewport?.dispatchEvent(new Event('resize'));
};

/** The page's styles follow. Where there is no room to lie down, the user turns the phone. */
export const orientation: Orientation = {
  lockToPortrait: () => turn('portrait'),
  lockToLandscapeLeft: () => turn('landscape'),
};
