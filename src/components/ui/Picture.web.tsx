import { type CSSProperties, type SyntheticEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { reach } from '@/platform/backend';
import { currentMinute, type PictureProps, type PictureSize } from './Picture.types';

/** The browser's own picture element: a list draws many of these, and it costs one render each. */
export const Picture = ({
  source,
  style,
  fit = 'cover',
  placeholderColor = '#f5f5f5',
  alwaysReload,
  ...events
}: PictureProps) => {
  const [opened] = useState(currentMinute);
  // A picture that failed is tried again with the next drawing, say when a page loads after a lost connection.
  const failures = useRef(0);
  const plain = reach(String(source));
  const anew = alwaysReload && plain.startsWith('http');
  const address = anew ? `${plain}${plain.includes('?') ? '&' : '?'}t=${opened}` : plain;

  const end = ({ currentTarget }: SyntheticEvent<HTMLImageElement>) => {
    // Set by hand, as a render for each loaded picture would show in a fling.
    currentTarget.style.background = 'none';
    events.onLoadEnd?.();
  };
  return (
    <View style={[styles.frame, style]}>
      {/* The key empties a reused row at once; otherwise it shows its old picture until the new one is there. */}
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
          // Else the browser draws a torn picture.
          event.currentTarget.style.visibility = 'hidden';
          if (failures.current < MOST_TRIES) failures.current++;
          events.onError?.();
          end(event);
        }}
      />
    </View>
  );
};

/** The size of a picture that isn't drawn; rejects when it can't be fetched. */
export const pictureSize = (address: string) =>
  new Promise<PictureSize>((resolve, reject) => {
    const picture = new Image();
    picture.onload = () => resolve({ width: picture.naturalWidth, height: picture.naturalHeight });
    picture.onerror = () => reject(new Error(`No picture at ${address}`));
    picture.src = reach(address);
  });

/** A picture that isn't there at all. */
const MOST_TRIES = 3;

const filling: CSSProperties = { position: 'absolute', width: '100%', height: '100%' };

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
