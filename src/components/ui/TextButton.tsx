import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Button, type ButtonProps } from './Button';
import { Text } from './Text';

interface Props extends Omit<ButtonProps, 'style' | 'children'> {
  text: string;
  /** The text's style. */
  style?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

export const TextButton = ({ text, style, containerStyle, ...button }: Props) => (
  <Button style={containerStyle} {...button}>
    <Text style={style}>{text}</Text>
  </Button>
);
