import { StatusBar as System } from 'react-native';
import type { StatusBar } from './types';

export const statusBar: StatusBar = {
  setContent: (style, animated) => System.setBarStyle(style, animated),
  setHidden: hidden => System.setHidden(hidden),
};
