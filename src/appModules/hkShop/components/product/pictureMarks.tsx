import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Picture, pictureSize } from '@/components/ui/Picture';
import { ExtraUtil } from '@/utils/ExtraUtil';
import type { HKSaleProduct } from '../../store/product/types';

/** The badge of a product's activity, while that runs. */
export const ActivityBadge = ({ data, style }: { data: HKSaleProduct; style: StyleProp<ViewStyle> }) =>
  !ExtraUtil.isNullStr(data.activePic) && isActivityRunning(data) ? (
    <Picture source={data.activePic} fit="contain" style={style} />
  ) : null;

const isActivityRunning = ({ activePicStartTime: start, activePicEndTime: end }: HKSaleProduct) =>
  !!start && !!end && new Date(start).getTime() < Date.now() && Date.now() < new Date(end).getTime();

interface CornerProps {
  uri?: string | null;
  maxWidth: number;
  maxHeight: number;
  style: StyleProp<ViewStyle>;
}

/** Shown at its own size, or scaled down to fit. */
export const CornerPicture = ({ uri, maxWidth, maxHeight, style }: CornerProps) => {
  const [size, setSize] = useState<{ uri: string; width: number; height: number }>();
  useEffect(() => {
    if (!uri || !ExtraUtil.isHttpStartUrl(uri)) return;
    // A picture that can't be measured stays hidden.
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
      style={[style, { width: size.width * scale, height: size.height * scale }]}
    />
  );
};
