import { StatusBar, type TurboModule, TurboModuleRegistry } from 'react-native';
import type { EdgeInsets, Metrics } from 'react-native-safe-area-context';
import { osIsIos } from '../os';
import type { Screen } from './types';

const CLASSIC_IOS_STATUS_BAR = 20;
const LAYOUT_TIMEOUT = 1000;

interface SafeAreaModule extends TurboModule {
  getConstants(): { initialWindowMetrics?: Metrics | null };
}

const safeArea = TurboModuleRegistry.get<SafeAreaModule>('RNCSafeAreaContext');
let insets: EdgeInsets | undefined;

/**
 * The library itself reads them only once, while the scripts load. In the lower half of a split screen an Android
 * window has no status bar, but it may grow later.
 */
const readInsets = () => {
  if (!insets?.top) insets = safeArea?.getConstants().initialWindowMetrics?.insets ?? insets;
  return insets;
};

/** Resolves after the window's first layout, before which there are no insets. */
export const firstLayout = async () => {
  const start = Date.now();
  while (!readInsets() && Date.now() - start < LAYOUT_TIMEOUT) await new Promise(requestAnimationFrame);
};

const inset = (side: 'top' | 'bottom') => readInsets()?.[side] ?? 0;

export const screen: Screen = {
  get isNotchedIphone() {
    return osIsIos && inset('top') > CLASSIC_IOS_STATUS_BAR;
  },
  get statusBarHeight() {
    return Math.max(inset('top'), osIsIos ? CLASSIC_IOS_STATUS_BAR : (StatusBar.currentHeight ?? 0));
  },
  get bottomInset() {
    return inset('bottom');
  },
  get landscapeInset() {
    return osIsIos && !screen.isNotchedIphone ? 0 : Math.max(inset('top'), inset('bottom'));
  },
};
