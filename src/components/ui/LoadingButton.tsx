import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  type ViewStyle,
} from 'react-native';
import { Colors } from '@/theme/colors';
import { Text } from './Text';

interface Props {
  text: string;
  /** A spinner stands in the place of the text; presses still come. */
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  onPress?: () => void;
}

export const LoadingButton = ({ text, isLoading, style, textStyle, onPress }: Props) => (
  <TouchableOpacity
    style={[styles.button, style]}
    activeOpacity={0.6}
    role="button"
    aria-label={text}
    onPress={onPress}
  >
    {isLoading ? (
      <ActivityIndicator size="small" color={Colors.White} />
    ) : (
      <Text style={[styles.text, textStyle]}>{text}</Text>
    )}
  </TouchableOpacity>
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
