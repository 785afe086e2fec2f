import { StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { osIsIos } from '../os';
import type { Screen } from './types';

const CLASSIC_IOS_STATUS_BAR = 20;
const { top = 0, bottom = 0 } = initialWindowMetrics?.insets ?? {};

const isNotchedIphone = osIsIos && top > CLASSIC_IOS_STATUS_BAR;

export const screen: Screen = {
  isNotchedIphone,
  statusBarHeight: Math.max(top, osIsIos ? CLASSIC_IOS_STATUS_BAR : (StatusBar.currentHeight ?? 0)),
  bottomInset: bottom,
  landscapeInset: osIsIos && !isNotchedIphone ? 0 : Math.max(top, bottom),
};
