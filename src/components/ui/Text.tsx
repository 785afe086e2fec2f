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
  <PlainTextInput
    allowFontScaling={false}
    // For the key above an iPhone's number pads, which React Native labels in English. Every field needs one: iPhones
    // reuse native fields, and one without a label would show an empty key after one with a label.
    inputAccessoryViewButtonLabel={props.returnKeyLabel ?? '完成'}
    {...props}
    style={[styles.input, style]}
  />
);
export type TextInputHandle = PlainTextInput;

/**
 * Props that call `enter` when the customer starts to use a field. Android also focuses a field by itself when the page
 * above it closes. So there a tap counts, or a typed character: screen readers and keyboards don't tap.
 */
export const whenEntered = (enter: () => void) =>
  Platform.OS === 'android' ? { onPress: enter, onChange: enter } : { onFocus: enter };

const styles = StyleSheet.create({
  text: {
    color: Colors.Black3,
    // Or an Android phone with another system font or weight draws wider text than React Native has measured, and
    // the last characters are missing (react-native#57950).
    fontFamily: Platform.OS === 'android' ? 'sans-serif' : undefined,
    includeFontPadding: false,
    // A browser would take this as vertical-align and drop nested text below the baseline.
    textAlignVertical: Platform.OS === 'web' ? undefined : 'center',
  },
  input: { paddingVertical: 0 },
});
