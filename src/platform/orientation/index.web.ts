import type { Orientation } from './types';

const turn = (side: 'portrait' | 'landscape') => {
  document.documentElement.dataset['orientation'] = side;
  window.visualViewport?.dispatchEvent(new Event('resize'));
};

/** The page's CSS follows this. In a window too narrow for landscape, the user turns the phone. */
export const orientation: Orientation = {
  lockToPortrait: () => turn('portrait'),
  lockToLandscapeLeft: () => turn('landscape'),
};
