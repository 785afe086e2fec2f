import { Dimensions, PixelRatio } from 'react-native';

const { width, height } = Dimensions.get('window');
const uiWidth = 390;
const uiHeight = 844;
const screenWidth = Math.min(width, height);
const screenHeight = Math.max(width, height);
const pixelRatio = PixelRatio.get();
const fontScale = PixelRatio.getFontScale();
const scale = Math.min(screenHeight / uiHeight, screenWidth / uiWidth);

/** Sizes of the 390 × 844 design on the screen that the app started on. */
export const AdapterUtil = {
  uiWidth,
  uiHeight,
  screenWidth,
  screenHeight,
  pixelRatio,
  /** One physical pixel. */
  pixel: 1 / pixelRatio,
  fontScale,
  scale,
  autoWidth: (value: number) => (screenWidth * value) / uiWidth,
  autoheight: (value: number) => (screenHeight * value) / uiHeight,
  /** A font size that ignores the system's font scale. */
  setSpText: (value: number) => Math.round(((value * scale + 0.5) * pixelRatio) / fontScale) / pixelRatio,
  /** In tenths of the screen's width. */
  setRemText: (value: number) => (screenWidth / 10) * value,
};
