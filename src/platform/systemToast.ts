// biome-ignore lint/correctness/useReactNativePlatformComponents: on iOS it is there, but never called.
import { Platform, ToastAndroid } from 'react-native';
import type { ShowSystemToast } from './systemToast.types';

export const showSystemToast: ShowSystemToast = (text, duration = 'short') => {
  if (Platform.OS === 'android')
    ToastAndroid.show(text, duration === 'long' ? ToastAndroid.LONG : ToastAndroid.SHORT);
};
