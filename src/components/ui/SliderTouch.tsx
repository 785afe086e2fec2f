import { useRef, useState } from 'react';
import { PanResponder, StyleSheet, View } from 'react-native';
import type { SliderTouchProps } from './SliderTouch.types';

export const SliderTouch = (props: SliderTouchProps) => {
  const latest = useRef(props);
  latest.current = props;
  const width = useRef(1);
  const [responder] = useState(() => {
    let start = 0;
    const valueAt = (x: number) => {
      const { maximum, step } = latest.current;
      const share = Math.min(Math.max(x / width.current, 0), 1);
      return Math.min(Math.round((share * maximum) / step) * step, maximum);
    };
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: ({ nativeEvent }) => {
        start = nativeEvent.locationX;
        latest.current.onDrag(valueAt(start));
      },
      onPanResponderMove: (_, { dx }) => latest.current.onDrag(valueAt(start + dx)),
      onPanResponderRelease: (_, { dx }) => latest.current.onRelease(valueAt(start + dx)),
      onPanResponderTerminate: (_, { dx }) => latest.current.onRelease(valueAt(start + dx)),
    });
  });
  return (
    <View
      {...responder.panHandlers}
      onLayout={({ nativeEvent }) => (width.current = nativeEvent.layout.width)}
      style={StyleSheet.absoluteFill}
    />
  );
};
