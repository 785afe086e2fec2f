import { Keyboard as System } from 'react-native';
import type { Keyboard } from './types';

export const keyboard: Keyboard = {
  dismiss: () => System.dismiss(),
  onShow: listener => System.addListener('keyboardDidShow', listener),
  onHide: listener => System.addListener('keyboardDidHide', listener),
};
