import { type ReactNode, useRef, useState } from 'react';
import { Animated, PanResponder, type StyleProp, View, type ViewStyle } from 'react-native';
import { isBrowser, osIsAndroid } from '@/platform/os';
import { browserStyle } from './browserStyle';
import { useLockedPagers } from './pagerLock';

const MAX_SCALE = 2;

interface Props {
  /** For content that has taps of its own: a double tap only zooms out. */
  pinchOnly?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Pinch or double tap to zoom up to 2x, then drag to pan. When not zoomed it leaves swipes to its parent. */
export const ZoomBox = ({ pinchOnly, style, children }: Props) => {
  const [zoomed, setZoomed] = useState(false);
  useLockedPagers(zoomed);
  const size = useRef({ width: 0, height: 0 });
  const [{ scale, x, y, panHandlers }] = useState(() => {
    const scale = new Animated.Value(1);
    const x = new Animated.Value(0);
    const y = new Animated.Value(0);
    const now = { scale: 1, x: 0, y: 0 };
    let start = { ...now, spread: 0, dx: 0, dy: 0 };
    let lastTap = Number.NEGATIVE_INFINITY;

    const place = (to: { scale: number; x: number; y: number }, animated = false) => {
      now.scale = Math.min(Math.max(to.scale, 1), MAX_SCALE);
      const limit = (value: number, room: number) => {
        const most = (room * (now.scale - 1)) / 2;
        return Math.min(Math.max(value, -most), most);
      };
      now.x = limit(to.x, size.current.width);
      now.y = limit(to.y, size.current.height);
      setZoomed(now.scale > 1);
      for (const [value, toValue] of [
        [scale, now.scale],
        [x, now.x],
        [y, now.y],
      ] as const)
        if (animated) Animated.timing(value, { toValue, duration: 200, useNativeDriver: !isBrowser }).start();
        else value.setValue(toValue);
    };

    const { panHandlers } = PanResponder.create({
      // Leaves taps to the children, except on a zoomed picture on Android: pagers and scroll views there, locked
      // ones too, end a drag after 8 points unless it was claimed at its start. Content with taps may fill the
      // screen, so there the page must stay able to scroll.
      onStartShouldSetPanResponderCapture: ({ nativeEvent }) => {
        if (nativeEvent.touches.length > 1) return true;
        const twice = nativeEvent.timestamp - lastTap < 300;
        lastTap = twice ? Number.NEGATIVE_INFINITY : nativeEvent.timestamp;
        if (twice) place({ scale: now.scale > 1 || pinchOnly ? 1 : MAX_SCALE, x: 0, y: 0 }, true);
        return osIsAndroid && !pinchOnly && now.scale > 1;
      },
      onMoveShouldSetPanResponderCapture: ({ nativeEvent }, { dx, dy }) =>
        nativeEvent.touches.length === 2 || (now.scale > 1 && Math.abs(dx) + Math.abs(dy) > 5),
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: ({ nativeEvent }, { dx, dy }) => {
        start = { ...now, spread: spreadOf(nativeEvent.touches), dx, dy };
      },
      onPanResponderMove: ({ nativeEvent }, { dx, dy }) => {
        const spread = spreadOf(nativeEvent.touches);
        // Restart the gesture when the number of fingers changes.
        if (spread > 0 !== start.spread > 0) start = { ...now, spread, dx, dy };
        const scale = spread > 0 ? (start.scale * spread) / start.spread : now.scale;
        place({ scale, x: start.x + dx - start.dx, y: start.y + dy - start.dy });
      },
    });
    return { scale, x, y, panHandlers };
  });

  return (
    <View
      {...panHandlers}
      onLayout={({ nativeEvent }) => (size.current = nativeEvent.layout)}
      style={[{ overflow: 'hidden' }, browserStyle({ touchAction: zoomed ? 'none' : 'pan-x pan-y' }), style]}
    >
      <Animated.View style={{ transform: [{ translateX: x }, { translateY: y }, { scale }] }}>
        {children}
      </Animated.View>
    </View>
  );
};

const spreadOf = ([a, b]: { pageX: number; pageY: number }[]) =>
  a && b ? Math.hypot(a.pageX - b.pageX, a.pageY - b.pageY) : 0;
