import { StatusBar as System } from 'react-native';
import { osIsAndroid } from '../os';
import type { StatusBar } from './types';

export const statusBar: StatusBar = {
  setContent: (style, animated) => System.setBarStyle(style, animated),
  setBackground: (color, animated) => {
    if (osIsAndroid) System.setBackgroundColor(color, animated);
  },
  setTranslucent: translucent => {
    if (osIsAndroid) System.setTranslucent(translucent);
  },
  setHidden: hidden => System.setHidden(hidden),
};
