import { Image as LibraryImage } from 'expo-image';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { reach } from '@/platform/backend';
import { Colors } from '@/theme/colors';
import { currentMinute, type PictureProps, type PictureSize } from './Picture.types';

export const Picture = ({
  source,
  style,
  fit = 'cover',
  placeholderColor = Colors.GrayF5,
  alwaysReload,
  ...events
}: PictureProps) => {
  const [ended, setEnded] = useState<string | number>();
  const [opened] = useState(currentMinute);
  const cacheKey = alwaysReload ? `${source} ${opened}` : undefined;
  return (
    <View style={[styles.frame, style]}>
      <LibraryImage
        source={typeof source === 'number' ? source : { uri: reach(source), cacheKey }}
        contentFit={fit}
        cachePolicy={alwaysReload ? 'memory' : 'disk'}
        recyclingKey={String(source)}
        style={[StyleSheet.absoluteFill, ended !== source && { backgroundColor: placeholderColor }]}
        onLoad={({ source: { width, height } }) => events.onLoad?.({ width, height })}
        onError={events.onError}
        onLoadEnd={() => {
          setEnded(source);
          events.onLoadEnd?.();
        }}
      />
    </View>
  );
};

/** Measures an image without rendering it; rejects when it can't be fetched. */
export const pictureSize = (address: string): Promise<PictureSize> => Image.getSize(reach(address));

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
