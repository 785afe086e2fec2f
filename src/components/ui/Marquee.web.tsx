import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from './Button';
import type { MarqueeProps } from './Marquee.types';
import { Text } from './Text';

/** An endlessly scrolling line of text, animated by the browser off the JS thread. */
export const Marquee = ({ text, speed = 70, onPress, style, textStyle }: MarqueeProps) => {
  const strip = useRef<View>(null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new text has a new width.
  useLayoutEffect(() => {
    // In a browser a View's ref is its DOM element.
    const element = strip.current as unknown as HTMLElement;
    const width = element.offsetWidth / 2;
    const run = element.animate([{ transform: 'none' }, { transform: `translateX(${-width}px)` }], {
      duration: (width / speed) * 1000,
      iterations: Number.POSITIVE_INFINITY,
    });
    return () => run.cancel();
  }, [speed, text]);

  return (
    <Button activeOpacity={1} onPress={onPress} style={[styles.window, style]}>
      <View ref={strip} style={styles.strip}>
        <Text style={[styles.text, textStyle]}>{text}</Text>
        <Text style={[styles.text, textStyle]}>{text}</Text>
      </View>
    </Button>
  );
};

const styles = StyleSheet.create({
  window: { overflow: 'hidden', justifyContent: 'center' },
  strip: { flexDirection: 'row', alignSelf: 'flex-start', alignItems: 'center' },
  text: { paddingRight: 60, flexShrink: 0 },
});
