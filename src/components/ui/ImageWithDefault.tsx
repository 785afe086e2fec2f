import { useEffect, useState } from 'react';
import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';
import { ColorInfo } from '@/theme/hkColors';
import { Picture, pictureSize } from './Picture';

export const DefaultType = {
  img_wine: 'DefaultType_img_wine',
  ActivityIndicator: 'DefaultType_ActivityIndicator',
} as const;

interface Props {
  uri: string;
  /** The fixed side in points. */
  size: number;
  /** The fixed side is the height; otherwise it is the width. */
  adaptiveWidth?: boolean;
  loadingType?: (typeof DefaultType)[keyof typeof DefaultType];
  ActivityIndicatorColor?: string;
  /** Renders nothing if the image fails to load. */
  errorForNull?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * A remote image with one fixed side; the other follows its aspect ratio. Shows a spinner until that is
 * known.
 */
export const ImageWithDefault = ({ uri, size, adaptiveWidth, errorForNull, style, ...spinner }: Props) => {
  const [ratio, setRatio] = useState<number>();
  const [failed, setFailed] = useState(false);

  useEffect(() => {
    let current = true;
    setRatio(undefined);
    setFailed(false);
    pictureSize(uri).then(
      ({ width, height }) => current && setRatio(width / height),
      () => current && setFailed(true),
    );
    return () => {
      current = false;
    };
  }, [uri]);

  if (failed && errorForNull) return null;
  if (!ratio) {
    const grey = spinner.loadingType === DefaultType.ActivityIndicator ? ColorInfo.gray9 : undefined;
    return <ActivityIndicator size="large" color={spinner.ActivityIndicatorColor ?? grey} />;
  }
  const box = adaptiveWidth ? { width: size * ratio, height: size } : { width: size, height: size / ratio };
  return <Picture source={uri} fit="contain" style={[box, style]} onError={() => setFailed(true)} />;
};
