import { type CSSProperties, type SyntheticEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { reach } from '@/platform/backend';
import { Colors } from '@/theme/colors';
import { currentMinute, MOST_TRIES, type PictureProps, type PictureSize } from './Picture.types';

/** A plain <img>: lists show many images, and this costs one render each. */
export const Picture = ({
  source,
  style,
  fit = 'cover',
  placeholderColor = Colors.GrayF5,
  alwaysReload,
  ...events
}: PictureProps) => {
  const [opened] = useState(currentMinute);
  // A failed image is retried on the next render, for example after the connection returns.
  const failures = useRef(0);
  const plain = reach(String(source));
  const anew = alwaysReload && plain.startsWith('http');
  const address = anew ? `${plain}${plain.includes('?') ? '&' : '?'}t=${opened}` : plain;

  const end = ({ currentTarget }: SyntheticEvent<HTMLImageElement>) => {
    // Set on the element: a re-render for each loaded image would drop frames while scrolling.
    currentTarget.style.background = 'none';
    events.onLoadEnd?.();
  };
  return (
    <View style={[styles.frame, style]}>
      {/* The key clears a recycled row at once; otherwise it keeps its old image until the new one loads. */}
      <img
        key={`${address} ${failures.current}`}
        src={address || undefined}
        alt=""
        loading="lazy"
        decoding="async"
        draggable={false}
        style={{ ...filling, objectFit: fit, background: placeholderColor as string }}
        onLoad={event => {
          const { naturalWidth: width, naturalHeight: height } = event.currentTarget;
          events.onLoad?.({ width, height });
          end(event);
        }}
        onError={event => {
          // Hides the browser's broken-image icon.
          event.currentTarget.style.visibility = 'hidden';
          if (failures.current < MOST_TRIES) failures.current++;
          events.onError?.();
          end(event);
        }}
      />
    </View>
  );
};

/** Measures an image without rendering it; rejects when it can't be fetched. */
export const pictureSize = (address: string) =>
  new Promise<PictureSize>((resolve, reject) => {
    const picture = new Image();
    picture.onload = () => resolve({ width: picture.naturalWidth, height: picture.naturalHeight });
    picture.onerror = () => reject(new Error(`No picture at ${address}`));
    picture.src = reach(address);
  });

const filling: CSSProperties = { position: 'absolute', width: '100%', height: '100%' };

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
