import { Dimensions } from 'react-native';
import { osIsAndroid, osIsIos } from '@/platform/os';

const { width, height } = Dimensions.get('window');

/** The window as it was when the app started; the cabinet pages size their layouts by it. */
export const DeviceInfo = {
  IS_IOS: osIsIos,
  IS_ANDROID: osIsAndroid,
  WINDOW_WIDTH: width,
  WINDOW_HEIGHT: height,
} as const;
