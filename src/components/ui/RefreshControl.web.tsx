import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import {
  ActivityIndicator,
  Animated,
  PanResponder,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { ignoreClick } from '@/platform/host/mouseDrag.web';
import { Colors } from '@/theme/colors';
import { browserStyle } from './browserStyle';
import { isScrolled } from './isScrolled';

interface Props {
  refreshing: boolean;
  onRefresh?: () => void;
  tintColor?: string;
  /** ScrollView passes its style and itself as `children`. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const SPINNER_HEIGHT = 50;
const unselectable = browserStyle({ userSelect: 'none' });

/** Pull to refresh, which react-native-web doesn't implement. */
export const RefreshControl = ({
  refreshing,
  onRefresh,
  tintColor = Colors.PrimaryRed,
  style,
  children,
}: Props) => {
  const [pulled] = useState(() => new Animated.Value(0));
  const [down, setDown] = useState(false);
  const settle = useCallback(
    (toValue: number) =>
      Animated.timing(pulled, { toValue, duration: 200, useNativeDriver: false }).start(
        ({ finished }) => finished && setDown(toValue > 0),
      ),
    [pulled],
  );
  const latest = useRef({ refreshing, onRefresh, down });
  latest.current = { refreshing, onRefresh, down };

  useEffect(() => {
    // At once: a refresh may end before the list has moved down, and must still bring it back.
    if (refreshing) setDown(true);
    if (refreshing || latest.current.down) settle(refreshing ? SPINNER_HEIGHT : 0);
  }, [refreshing, settle]);

  const [pull] = useState(() => {
    let canPull = false;
    const release = (distance: number) => {
      ignoreClick();
      if (distance > SPINNER_HEIGHT) latest.current.onRefresh?.();
      // The list stays pulled down only if the owner sets `refreshing`.
      requestAnimationFrame(() => latest.current.refreshing || settle(0));
    };
    return PanResponder.create({
      onStartShouldSetPanResponderCapture: ({ nativeEvent }) => {
        canPull = !latest.current.refreshing && !isScrolled(nativeEvent.target);
        return false;
      },
      onMoveShouldSetPanResponder: (_, { dx, dy }) => canPull && dy > Math.max(10, Math.abs(dx)),
      // A mouse that passes over text selects it, which would otherwise end the pull.
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => setDown(true),
      onPanResponderMove: (_, { dy }) => pulled.setValue(Math.max(0, dy / 2)),
      onPanResponderRelease: (_, { dy }) => release(dy / 2),
      onPanResponderTerminate: () => release(0),
    });
  });

  return (
    <View style={[style, styles.window, down && unselectable]} {...pull.panHandlers}>
      {(down || refreshing) && <ActivityIndicator color={tintColor} style={styles.spinner} />}
      <Animated.View style={[styles.list, { transform: [{ translateY: pulled }] }]}>{children}</Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  spinner: { position: 'absolute', top: 0, left: 0, right: 0, height: SPINNER_HEIGHT },
  list: { flex: 1 },
});
