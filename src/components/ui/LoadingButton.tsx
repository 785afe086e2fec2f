import { ActivityIndicator, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Colors } from '@/theme/colors';
import { Button } from './Button';
import { Text } from './Text';

interface Props {
  text: string;
  /** Shows a spinner instead of the text; presses still fire. */
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  onPress?: () => void;
}

export const LoadingButton = ({ text, isLoading, style, textStyle, onPress }: Props) => (
  <Button style={[styles.button, style]} activeOpacity={0.6} label={text} onPress={onPress}>
    {isLoading ? (
      <ActivityIndicator size="small" color={Colors.White} />
    ) : (
      <Text style={[styles.text, textStyle]}>{text}</Text>
    )}
  </Button>
);

const styles = StyleSheet.create({
  button: {
    width: '70%',
    // 15 % of the width.
    aspectRatio: 20 / 3,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: Colors.PrimaryRed,
  },
  text: { fontSize: 18, color: Colors.White },
});
