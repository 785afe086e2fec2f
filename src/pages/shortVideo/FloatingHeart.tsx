import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import thumb from '@/img/thumbs-up.png';
import { isBrowser } from '@/platform/os';

export interface Heart {
  x: number;
  y: number;
  /** From the like button rather than a double tap. */
  isSingleClick: boolean;
}

/** Pops up where the user liked the video, and fades away. */
export const FloatingHeart = ({
  x,
  y,
  isSingleClick,
  onAnimFinished,
}: Heart & { onAnimFinished(): void }) => {
  const finish = useEffectEvent(onAnimFinished);
  const [progress] = useState(() => new Animated.Value(0));
  const [motion] = useState(() => {
    const over = (...outputRange: number[]) => progress.interpolate({ inputRange: [0, 1, 2], outputRange });
    const degrees = isSingleClick ? -25 : Math.round(50 * Math.random() - 25);
    return { opacity: over(1, 1, 0), transform: [{ scale: over(1.5, 1, 2) }, { rotate: `${degrees}deg` }] };
  });

  useEffect(() => {
    const useNativeDriver = !isBrowser;
    const animation = Animated.sequence([
      Animated.spring(progress, { toValue: 1, bounciness: 5, useNativeDriver }),
      Animated.timing(progress, { toValue: 2, useNativeDriver }),
    ]);
    animation.start(({ finished }) => finished && finish());
    return () => animation.stop();
  }, [progress]);

  return <Animated.Image source={thumb} style={[styles.heart, { left: x - 54, top: y - 100 }, motion]} />;
};

const styles = StyleSheet.create({ heart: { position: 'absolute', width: 78, height: 78 } });
