// biome-ignore lint/correctness/useReactNativePlatformComponents: on iOS it is there, but never called.
import { ToastAndroid } from 'react-native';
import { osIsAndroid } from '../os';
import type { ShowSystemToast } from './types';

export const showSystemToast: ShowSystemToast = (text, duration = 'short') => {
  if (osIsAndroid) ToastAndroid.show(text, duration === 'long' ? ToastAndroid.LONG : ToastAndroid.SHORT);
};
