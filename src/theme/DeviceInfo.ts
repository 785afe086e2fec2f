import { Dimensions } from 'react-native';
import { osIsAndroid, osIsIos } from '@/platform/os';

const { width, height } = Dimensions.get('window');

/** The window as it was when the app started. */
export const DeviceInfo = {
  deviceWidth: width,
  deviceHeight: osIsAndroid ? height - 24 : height,
  /** This size alone; the bars take the whole iPhone X family from `screen`. */
  isIphoneX: width === 375 && height === 812,
  deviceOS: osIsIos ? 'ios' : 'android',
} as const;
