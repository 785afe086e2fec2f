import type { ReactNode } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { TabBarProps } from '@/components/ui/TabView';

interface Props extends Pick<TabBarProps, 'scrollValue'> {
  /** The width of one tab. */
  width: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Lies under the active tab and follows the pages while they slide. */
export const TabUnderline = ({ scrollValue, width, style, children }: Props) => {
  const translateX = scrollValue.interpolate({ inputRange: [0, 1], outputRange: [0, width] });
  return (
    <Animated.View style={[styles.slot, { width, transform: [{ translateX }] }, style]}>
      {children}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  slot: { position: 'absolute', left: 0, bottom: 0, height: 2, alignItems: 'center' },
});
