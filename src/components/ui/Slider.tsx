import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SliderTouch } from './SliderTouch';

interface Props {
  value: number;
  maximum: number;
  step?: number;
  /** Told of each value that the thumb passes. */
  onDrag?: (value: number) => void;
  /** Told where the thumb was let go. */
  onRelease?: (value: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** A thumb on a line from 0 to the maximum. While it is dragged it follows the finger, not the value. */
export const Slider = ({ value, maximum, step = 1, onDrag, onRelease, style }: Props) => {
  const [dragged, setDragged] = useState<number>();
  const at = dragged ?? value;
  const share = `${maximum > 0 ? (Math.min(Math.max(at, 0), maximum) / maximum) * 100 : 0}%` as const;
  return (
    <View style={[styles.slider, style]}>
      <View style={styles.line}>
        <View style={[styles.done, { width: share }]} />
        <View style={[styles.thumb, { left: share }]} />
      </View>
      <SliderTouch
        value={at}
        maximum={maximum}
        step={step}
        onDrag={to => {
          setDragged(to);
          onDrag?.(to);
        }}
        onRelease={to => {
          setDragged(undefined);
          onRelease?.(to);
        }}
      />
    </View>
  );
};

const THUMB = 15;

const styles = StyleSheet.create({
  slider: { height: 30, justifyContent: 'center' },
  line: { height: 3, marginHorizontal: THUMB / 2, borderRadius: 2, backgroundColor: '#989898' },
  done: { height: 3, borderRadius: 2, backgroundColor: '#e74c3c' },
  thumb: {
    position: 'absolute',
    top: (3 - THUMB) / 2,
    width: THUMB,
    height: THUMB,
    marginLeft: -THUMB / 2,
    borderRadius: THUMB / 2,
    backgroundColor: '#fff',
  },
});
