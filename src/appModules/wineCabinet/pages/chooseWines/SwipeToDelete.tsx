import { type ReactNode, useRef, useState } from 'react';
import { Animated, PanResponder, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { browserStyle } from '@/components/ui/browserStyle';
import { Text } from '@/components/ui/Text';
import { isBrowser } from '@/platform/os';
import { Colors } from '../../constants/CabinetColors';

const ACTION_WIDTH = 60;

/** A row that slides left and uncovers a delete button. */
export const SwipeToDelete = ({ onDelete, children }: { onDelete: () => void; children: ReactNode }) => {
  const [offset] = useState(() => new Animated.Value(0));
  const [isUncovered, setIsUncovered] = useState(false);
  const rest = useRef(0);
  const settle = (toValue: number) => {
    rest.current = toValue;
    Animated.timing(offset, { toValue, duration: 150, useNativeDriver: !isBrowser }).start(
      ({ finished }) => finished && setIsUncovered(toValue !== 0),
    );
  };
  const [swipe] = useState(() => {
    const offsetAt = (dx: number) => Math.min(Math.max(rest.current + dx, -ACTION_WIDTH), 0);
    return PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => Math.abs(dx) > Math.max(8, Math.abs(dy)),
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => setIsUncovered(true),
      onPanResponderMove: (_, { dx }) => offset.setValue(offsetAt(dx)),
      onPanResponderRelease: (_, { dx }) => settle(offsetAt(dx) < -ACTION_WIDTH / 2 ? -ACTION_WIDTH : 0),
      onPanResponderTerminate: () => settle(0),
    });
  });
  const remove = () => {
    settle(0);
    onDelete();
  };
  return (
    <View style={styles.window}>
      {isUncovered && (
        <Button guard="main" style={styles.action} onPress={remove}>
          <Text style={styles.text}>删除</Text>
        </Button>
      )}
      <Animated.View
        style={[styles.row, swipeArea, { transform: [{ translateX: offset }] }]}
        {...swipe.panHandlers}
      >
        {children}
        {/* A tap closes the row. In a browser this also takes the click that ends a drag. */}
        {isUncovered && (
          <Button label="收起" activeOpacity={1} style={StyleSheet.absoluteFill} onPress={() => settle(0)} />
        )}
      </Animated.View>
    </View>
  );
};

const swipeArea = browserStyle({ touchAction: 'pan-y', userSelect: 'none' });

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  row: { backgroundColor: Colors.black },
  action: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: ACTION_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.gold,
  },
  text: { fontSize: 15, color: Colors.black },
});
