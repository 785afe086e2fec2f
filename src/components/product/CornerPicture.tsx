import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Picture, pictureSize } from '@/components/ui/Picture';
import { ExtraUtil } from '@/utils/ExtraUtil';

interface Props {
  uri?: string | null;
  maxWidth?: number;
  maxHeight: number;
  placeholderColor?: string;
  style: StyleProp<ViewStyle>;
}

/** A label on a product's picture, at its own size or scaled down to fit. Hidden until it is measured. */
export const CornerPicture = ({ uri, maxWidth = Infinity, maxHeight, placeholderColor, style }: Props) => {
  const [size, setSize] = useState<{ uri: string; width: number; height: number }>();
  useEffect(() => {
    if (!uri || !ExtraUtil.isHttpStartUrl(uri)) return;
    pictureSize(uri).then(
      ({ width, height }) => setSize({ uri, width, height }),
      () => {},
    );
  }, [uri]);
  if (!size?.width || size.uri !== uri) return null;
  const scale = Math.min(1, maxHeight / size.height, maxWidth / size.width);
  return (
    <Picture
      source={size.uri}
      fit="contain"
      placeholderColor={placeholderColor}
      style={[style, { width: size.width * scale, height: size.height * scale }]}
    />
  );
};
