import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { isBrowser } from '@/platform/os';
import { Colors } from '@/theme/colors';
import { Text } from './Text';

interface ToastStyles {
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export interface ToastHandle {
  /**
   * Replaces the current toast. With duration Infinity it stays until replaced. The callback runs when the
   * toast hides or is replaced.
   */
  show(text: string, duration?: number, callback?: () => void, overrides?: ToastStyles): void;
}

/** Lets touches through to the page. */
export const Toast = ({
  ref,
  position = 'center',
}: {
  ref?: Ref<ToastHandle>;
  position?: 'center' | 'bottom';
}) => {
  const [notice, setNotice] = useState<{ text: string } & ToastStyles>();
  const [opacity] = useState(() => new Animated.Value(0));
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const gone = useRef<() => void>(undefined);

  const fade = (toValue: number, done?: () => void) =>
    Animated.timing(opacity, { toValue, duration: 200, useNativeDriver: !isBrowser }).start(
      ({ finished }) => finished && done?.(),
    );
  const hide = () =>
    fade(0, () => {
      setNotice(undefined);
      const callback = gone.current;
      gone.current = undefined;
      callback?.();
    });

  useImperativeHandle(ref, () => ({
    show(text, duration = 2000, callback, overrides) {
      const replaced = gone.current;
      gone.current = callback;
      clearTimeout(timer.current);
      if (duration !== Number.POSITIVE_INFINITY) timer.current = setTimeout(hide, duration);
      setNotice({ text, ...overrides });
      fade(1);
      replaced?.();
    },
  }));
  useEffect(
    () => () => {
      clearTimeout(timer.current);
      opacity.stopAnimation();
    },
    [opacity],
  );

  if (!notice) return null;
  return (
    <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles[position]]}>
      <Animated.View style={[styles.box, notice.style, { opacity }]}>
        <Text style={[styles.text, notice.textStyle]}>{notice.text}</Text>
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  center: { alignItems: 'center', justifyContent: 'center' },
  bottom: { alignItems: 'center', justifyContent: 'flex-end', paddingBottom: 100 },
  box: {
    maxWidth: '80%',
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 6,
    backgroundColor: Colors.MASK_75,
  },
  text: { color: Colors.White, fontSize: 14, lineHeight: 20, textAlign: 'center' },
});
