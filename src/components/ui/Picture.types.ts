import type { ColorValue, StyleProp, ViewStyle } from 'react-native';

export interface PictureSize {
  width: number;
  height: number;
}

/** Within the same minute a picture is fetched anew only once: pages drawn again and rows scrolled back don't blink. */
export const currentMinute = () => Math.floor(Date.now() / 60_000);

export interface PictureProps {
  /** An address, or an imported picture: phones know those by a number. */
  source: string | number;
  /** Gives the size, which loading never changes. */
  style?: StyleProp<ViewStyle>;
  fit?: 'cover' | 'contain' | 'fill';
  /** Fills the place until the picture is there. */
  placeholderColor?: ColorValue;
  /** Fetches the picture anew instead of taking it from a lasting cache. */
  alwaysReload?: boolean;
  /** Told of the picture's own size. */
  onLoad?: (size: PictureSize) => void;
  onError?: () => void;
  /** After success and failure alike. */
  onLoadEnd?: () => void;
}
