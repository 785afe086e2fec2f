import { useLayoutEffect, useRef } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { MarqueeProps } from './Marquee.types';
import { Text } from './Text';

/** One line that runs to the left without end. The browser moves it by itself, so it costs the app nothing. */
export const Marquee = ({ text, speed = 70, onPress, style, textStyle }: MarqueeProps) => {
  const strip = useRef<View>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new text has a new width.
  useLayoutEffect(() => {
    // In a browser a view is its element.
    const element = strip.current as unknown as HTMLElement;
    const width = element.offsetWidth / 2;
    const run = element.animate([{ transform: 'none' }, { transform: `translateX(${-width}px)` }], {
      duration: (width / speed) * 1000,
      iterations: Number.POSITIVE_INFINITY,
    });
    return () => run.cancel();
  }, [speed, text]);

  return (
    <Pressable onPress={onPress} style={[styles.window, style]}>
      <View ref={strip} style={styles.strip}>
        <Text style={[styles.text, textStyle]}>{text}</Text>
        <Text style={[styles.text, textStyle]}>{text}</Text>
      </View>
    </Pressable>
  );
};

const styles = StyleSheet.create({
  window: { overflow: 'hidden', justifyContent: 'center' },
  strip: { flexDirection: 'row', alignSelf: 'flex-start', alignItems: 'center' },
  text: { paddingRight: 60, flexShrink: 0 },
});
