import type { ColorValue, StyleProp, ViewStyle } from 'react-native';

export interface PictureSize {
  width: number;
  height: number;
}

/** Bypasses the cache at most once a minute, so that re-renders and recycled rows don't flicker. */
export const currentMinute = () => Math.floor(Date.now() / 60_000);

/** How often a failed image is tried again, each time on the next render. */
export const MOST_TRIES = 3;

export interface PictureProps {
  /** A URL or an imported image (an asset number on phones). */
  source: string | number;
  /** Sets the size, which loading never changes. */
  style?: StyleProp<ViewStyle>;
  fit?: 'cover' | 'contain' | 'fill';
  /** Shown until the image has loaded. */
  placeholderColor?: ColorValue;
  /** Bypasses the disk cache. */
  alwaysReload?: boolean;
  /** Called with the image's natural size. */
  onLoad?: (size: PictureSize) => void;
  onError?: () => void;
  /** Called after both success and failure. */
  onLoadEnd?: () => void;
}
