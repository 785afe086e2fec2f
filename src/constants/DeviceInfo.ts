import { osIsAndroid, osIsIos } from '@/platform/os';
import { AdapterUtil } from '@/theme/AdapterUtil';

/** The window in portrait, by which the cabinet pages size their layouts. */
export const DeviceInfo = {
  IS_IOS: osIsIos,
  IS_ANDROID: osIsAndroid,
  WINDOW_WIDTH: AdapterUtil.screenWidth,
  WINDOW_HEIGHT: AdapterUtil.screenHeight,
} as const;
