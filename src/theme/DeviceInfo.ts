import { Dimensions } from 'react-native';
import { osIsAndroid, osIsIos } from '@/platform/os';

const { width, height } = Dimensions.get('window');

/** The window as it was when the app started. */
export const DeviceInfo = {
  deviceWidth: width,
  deviceHeight: osIsAndroid ? height - 24 : height,
  /** Only this exact size; the bars use `screen.isNotchedIphone` for the whole family. */
  isIphoneX: width === 375 && height === 812,
  deviceOS: osIsIos ? 'ios' : 'android',
} as const;
