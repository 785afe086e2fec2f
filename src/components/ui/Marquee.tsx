import { useEffect, useState } from 'react';
import { Animated, Easing, ScrollView, StyleSheet } from 'react-native';
import { Button } from './Button';
import type { MarqueeProps } from './Marquee.types';
import { Text } from './Text';

/** An endlessly scrolling line of text. */
export const Marquee = ({ text, speed = 70, onPress, style, textStyle }: MarqueeProps) => {
  const [width, setWidth] = useState(0);
  const [run] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!width) return;
    run.setValue(0);
    const round = Animated.timing(run, {
      toValue: -width,
      duration: (width / speed) * 1000,
      easing: Easing.linear,
      useNativeDriver: true,
      isInteraction: false,
    });
    const loop = Animated.loop(round);
    loop.start();
    return () => loop.stop();
  }, [run, speed, width]);

  return (
    <Button activeOpacity={1} onPress={onPress} style={[styles.window, style]}>
      {/* Only inside a ScrollView does the text get its full width. */}
      <ScrollView horizontal scrollEnabled={false} contentContainerStyle={styles.strip}>
        <Animated.View style={[styles.strip, { transform: [{ translateX: run }] }]}>
          <Text
            numberOfLines={1}
            style={[styles.text, textStyle]}
            onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
          >
            {text}
          </Text>
          <Text numberOfLines={1} style={[styles.text, textStyle]}>
            {text}
          </Text>
        </Animated.View>
      </ScrollView>
    </Button>
  );
};

const styles = StyleSheet.create({
  window: { overflow: 'hidden', justifyContent: 'center' },
  strip: { flexDirection: 'row', alignItems: 'center' },
  text: { paddingRight: 60 },
});
