import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CommonStyle } from '@/theme/CommonStyle';
import { Colors } from '@/theme/colors';
import { useLockedPagers } from './pagerLock';
import { SliderTouch } from './SliderTouch';

interface Props {
  value: number;
  maximum: number;
  step?: number;
  /** Called while dragging. */
  onDrag?: (value: number) => void;
  /** Called on release. */
  onRelease?: (value: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** While dragged, the thumb follows the finger and ignores `value`. */
export const Slider = ({ value, maximum, step = 1, onDrag, onRelease, style }: Props) => {
  const [dragged, setDragged] = useState<number>();
  useLockedPagers(dragged !== undefined);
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
  line: { height: 3, marginHorizontal: THUMB / 2, borderRadius: 2, backgroundColor: CommonStyle.iconGray },
  done: { height: 3, borderRadius: 2, backgroundColor: CommonStyle.themeColor },
  thumb: {
    position: 'absolute',
    top: (3 - THUMB) / 2,
    width: THUMB,
    height: THUMB,
    marginLeft: -THUMB / 2,
    borderRadius: THUMB / 2,
    backgroundColor: Colors.White,
  },
});
