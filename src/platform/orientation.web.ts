import type { Orientation } from './orientation.types';

const turn = (side: 'portrait' | 'landscape') => {
  document.documentElement.dataset['orientation'] = side;
  window.visualViewport?.dispatchEvent(new Event('resize'));
};

/** Where there is room for it the phone lies down; in a phone's own browser the user turns the phone. */
export const orientation: Orientation = {
  lockToPortrait: () => turn('portrait'),
  lockToLandscapeLeft: () => turn(window.innerWidth >= 844 ? 'landscape' : 'portrait'),
};
