import { useEffect, useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { endsSwipe, pressStart } from '@/components/ui/pagerSwipe';

const DOUBLE_TAP_MS = 300;

/** Fills its parent. A single tap is reported only once no second one can follow. */
export const TapArea = (props: { label: string; onTap(): void; onDoubleTap(x: number, y: number): void }) => {
  const lastTapTime = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const start = useRef<ReturnType<typeof pressStart>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const onRelease = (event: GestureResponderEvent) => {
    if (endsSwipe(start.current, event)) return;
    const { nativeEvent } = event;
    const now = Date.now();
    clearTimeout(timer.current);
    if (now - lastTapTime.current < DOUBLE_TAP_MS)
      props.onDoubleTap(nativeEvent.locationX, nativeEvent.locationY);
    else timer.current = setTimeout(props.onTap, DOUBLE_TAP_MS);
    lastTapTime.current = now;
  };

  return (
    <View
      accessible
      role="button"
      aria-label={props.label}
      style={StyleSheet.absoluteFill}
      onStartShouldSetResponder={() => true}
      onResponderGrant={event => (start.current = pressStart(event))}
      onResponderRelease={onRelease}
    />
  );
};
