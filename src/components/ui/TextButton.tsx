import { type StyleProp, type TextStyle, TouchableOpacity, type ViewStyle } from 'react-native';
import { Text } from './Text';

interface Props {
  text: string;
  /** Of the text. */
  style?: StyleProp<TextStyle>;
  /** Of the area that is pressed. */
  containerStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
  disabled?: boolean;
  activeOpacity?: number;
}

export const TextButton = ({ text, style, containerStyle, activeOpacity = 0.8, ...touch }: Props) => (
  <TouchableOpacity style={containerStyle} activeOpacity={activeOpacity} {...touch}>
    <Text style={style}>{text}</Text>
  </TouchableOpacity>
);
