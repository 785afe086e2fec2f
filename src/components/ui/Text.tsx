import {
  Text as PlainText,
  TextInput as PlainTextInput,
  Platform,
  StyleSheet,
  type TextInputProps,
  type TextProps,
} from 'react-native';
import { Colors } from '@/theme/colors';

/** `Text` with the app's default style. */
export const Text = ({ style, ...props }: TextProps) => (
  <PlainText allowFontScaling={false} {...props} style={[styles.text, style]} />
);

export const TextInput = ({ style, ...props }: TextInputProps & { ref?: React.Ref<PlainTextInput> }) => (
  <PlainTextInput allowFontScaling={false} {...props} style={[styles.input, style]} />
);
export type TextInputHandle = PlainTextInput;

const styles = StyleSheet.create({
  text: {
    color: Colors.Black3,
    includeFontPadding: false,
    // A browser would take this as vertical-align and drop nested text below the baseline.
    textAlignVertical: Platform.OS === 'web' ? undefined : 'center',
  },
  input: { paddingVertical: 0 },
});
