import { Platform, StatusBar as System } from 'react-native';
import type { StatusBar } from './statusBar.types';

export const statusBar: StatusBar = {
  setContent: (style, animated) => System.setBarStyle(style, animated),
  setBackground: (color, animated) => {
    if (Platform.OS === 'android') System.setBackgroundColor(color, animated);
  },
  setTranslucent: translucent => {
    if (Platform.OS === 'android') System.setTranslucent(translucent);
  },
  setHidden: hidden => System.setHidden(hidden),
};
