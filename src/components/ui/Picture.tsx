import { Image as LibraryImage } from 'expo-image';
import { useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { reach } from '@/platform/backend';
import { Colors } from '@/theme/colors';
import { currentMinute, MOST_TRIES, type PictureProps, type PictureSize } from './Picture.types';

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
  // An iPhone wouldn't load a failed image again, for example after the connection returns.
  const failures = useRef(0);
  const measured = useRef<string | null>(undefined);
  const cacheKey = alwaysReload ? `${source} ${opened}` : undefined;
  return (
    // The placeholder's colour isn't set on the image: an iPhone reloads an image whenever its properties change.
    <View style={[styles.frame, ended !== source && { backgroundColor: placeholderColor }, style]}>
      <LibraryImage
        key={failures.current}
        source={typeof source === 'number' ? source : { uri: reach(source), cacheKey }}
        contentFit={fit}
        cachePolicy={alwaysReload ? 'memory' : 'disk'}
        recyclingKey={String(source)}
        style={StyleSheet.absoluteFill}
        onLoad={({ source: { url, width, height } }) => {
          // Android loads a resized image anew and reports its scaled size, whose rounding could resize it for ever.
          if (measured.current !== url) events.onLoad?.({ width, height });
          measured.current = url;
        }}
        onError={() => {
          if (failures.current < MOST_TRIES) failures.current++;
          events.onError?.();
        }}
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
