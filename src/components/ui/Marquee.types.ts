import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

export interface MarqueeProps {
  text: string;
  /** Points per second. */
  speed?: number;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}
