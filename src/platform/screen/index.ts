import { StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { osIsIos } from '../os';
import type { Screen } from './types';

const insets = initialWindowMetrics?.insets;
const isNotchedIphone = osIsIos && (insets?.top ?? 0) > 20;

export const screen: Screen = {
  isNotchedIphone,
  statusBarHeight: osIsIos
    ? isNotchedIphone
      ? Math.max(44, insets?.top ?? 0)
      : 20
    : (StatusBar.currentHeight ?? 0),
  bottomInset: insets?.bottom ?? 0,
};
