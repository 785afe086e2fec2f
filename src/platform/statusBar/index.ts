import { StatusBar as System } from 'react-native';
import { setScreenStyle } from './StatusBarScreen';
import type { StatusBar } from './types';

export const statusBar: StatusBar = {
  setContent(style, animated) {
    System.setBarStyle(style, animated);
    setScreenStyle({ content: style === 'light-content' ? 'light' : 'dark' });
  },
  setHidden(hidden) {
    System.setHidden(hidden);
    setScreenStyle({ hidden });
  },
};
